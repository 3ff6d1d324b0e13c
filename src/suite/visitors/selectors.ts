import { createAppSelector, type RootState } from '@/store/store';
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import { parseDateToTimestamp } from '@/utils/dates';
import type { Visit, VisitRequest } from './types';

const compareDates = (first: string, second: string) => parseDateToTimestamp(first) - parseDateToTimestamp(second);

/** The latest first; of two at the same time the one that was registered first. */
const getSortedVisits = (visits: readonly Visit[]): Visit[] =>
  [...visits].sort(
    (first, second) => compareDates(second.date, first.date) || compareDates(first.createDate, second.createDate),
  );

const getSortedVisitRequests = (visitRequests: readonly VisitRequest[]): VisitRequest[] =>
  [...visitRequests].sort((first, second) => compareDates(second.createDate, first.createDate));

export const getVisitsAllByOrganizationId = createSelectorByOrganizationId(
  ({ visitsReducers }) => visitsReducers.visits,
  getSortedVisits,
);

export const getVisitRequestsAllByOrganizationId = createSelectorByOrganizationId(
  ({ visitRequestsReducers }) => visitRequestsReducers.visitRequests,
  getSortedVisitRequests,
);

/** What the signed-in person hosts. */
export const getVisitsByOrganizationId = createAppSelector(
  [getVisitsAllByOrganizationId, getUserRef],
  (visits, userRef) => visits.filter(({ userRefHost }) => userRefHost === userRef),
);

/** Who waits for an answer of the signed-in person. */
export const getVisitRequestsByOrganizationId = createAppSelector(
  [getVisitRequestsAllByOrganizationId, getUserRef],
  (visitRequests, userRef) => visitRequests.filter(({ userRefHost }) => userRefHost === userRef),
);

export const getVisitRequestNotificationsCount = ({ notificationsReducers }: RootState, organizationId: string) =>
  notificationsReducers.notifications.filter(
    ({ organizationRef, type }) => organizationRef === organizationId && type === 'NOTIFICATION_TYPE_VISIT_REQUEST',
  ).length;

export const getVisitById = ({ visitsReducers }: RootState, visitId: string): Visit | undefined =>
  visitsReducers.visits.find(({ id }) => id === visitId);

export const getVisitRequestById = (
  { visitRequestsReducers }: RootState,
  visitRequestId: string,
): VisitRequest | undefined => visitRequestsReducers.visitRequests.find(({ id }) => id === visitRequestId);
