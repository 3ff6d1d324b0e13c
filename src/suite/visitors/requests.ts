import { defineMessage } from 'react-intl';
import { agreesWith, toMade } from '@/store/creations/made';
import { ending } from '@/store/ending';
import { EXCEPTION_VISIT_REQUEST_NOT_FOUND } from '@/store/error-types';
import { dispatching } from '@/store/request';
import { updating } from '@/store/updating';
import { isSameEmail } from '@/utils/checks';

interface Page {
  limit?: number;
  offset?: number;
  organizationId: string;
  searchQueryNext?: string;
}

const pageQuery = ({ limit, offset, organizationId }: Page) => ({ limit, offset, organizationRef: organizationId });
const pageMeta = ({ organizationId, searchQueryNext }: Page) => ({ organizationId, searchQueryNext });

/** What the signed-in person hosts; `userRef` says only whose visits the answer replaces. */
export const fetchVisitsGet = dispatching('FETCH_VISITS_GET_SUCCESS', {
  path: '/visits/v1.0',
  list: 'visits',
  query: ({ organizationId }) => ({ organizationRef: organizationId }),
});

/** Everybody's visits, for administrators. */
export const fetchVisitsAllGet = dispatching('FETCH_VISITS_ALL_GET_SUCCESS', {
  path: '/visits/v1.0/all',
  list: 'visits',
  query: pageQuery,
  meta: pageMeta,
});

export const fetchVisitGet = dispatching('FETCH_VISIT_GET_SUCCESS', {
  path: '/visits/v1.0/:visitId',
  gone: ({ visitId: id }) => ({ type: 'RECORD_REMOVE', id, list: 'visits' }),
});

export const fetchVisitCreate = dispatching('FETCH_VISIT_CREATE_SUCCESS', {
  method: 'POST',
  path: '/visits/v1.0',
  body: ({ visit }) => ({ visit }),
  creates: {
    name: 'visit',
    label: defineMessage({ defaultMessage: 'Visit' }),
    find:
      ({ visit: draft }) =>
      async (dispatch, getState) => {
        const { userRef = '' } = getState().settingsReducers;
        const { visits } = await dispatch(fetchVisitsGet({ organizationId: draft.organizationRef, userRef }));
        const invited = visits.filter(({ visitorEmail }) => isSameEmail(visitorEmail, draft.visitorEmail));
        return toMade(invited.filter(agreesWith(draft, 'visitorName')), (visit) => ({ visit }));
      },
  },
});

const sendVisit = dispatching('FETCH_VISIT_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/visits/v1.0/:visitId',
  body: ({ visit }) => ({ visit }),
});

export const fetchVisitUpdate = updating('visit', fetchVisitGet, sendVisit);

export const fetchVisitCancel = dispatching('FETCH_VISIT_CANCEL_SUCCESS', {
  method: 'DELETE',
  path: '/visits/v1.0/:visitId',
  answer: 'ignored',
});

export const fetchVisitRequestsGet = dispatching('FETCH_VISIT_REQUESTS_GET_SUCCESS', {
  path: '/visit_requests/v1.0',
  list: 'visitRequests',
  query: ({ organizationId }) => ({ organizationRef: organizationId }),
});

export const fetchVisitRequestsAllGet = dispatching('FETCH_VISIT_REQUESTS_ALL_GET_SUCCESS', {
  path: '/visit_requests/v1.0/all',
  list: 'visitRequests',
  query: pageQuery,
  meta: pageMeta,
});

/** A request that somebody has answered meanwhile leaves the store. */
const removeRequest = ({ visitRequestId }: { visitRequestId: string }) =>
  ({ type: 'VISIT_REQUEST_REMOVE', visitRequestId }) as const;
const gone = { [EXCEPTION_VISIT_REQUEST_NOT_FOUND]: removeRequest };

export const fetchVisitRequestGet = dispatching('FETCH_VISIT_REQUEST_GET_SUCCESS', {
  path: '/visit_requests/v1.0/:visitRequestId',
  gone: removeRequest,
});

export const fetchVisitRequestApprove = ending(
  dispatching('FETCH_VISIT_REQUEST_APPROVE_SUCCESS', {
    method: 'POST',
    path: '/visit_requests/v1.0/:visitRequestId/approve',
    gone,
  }),
);

export const fetchVisitRequestReject = ending(
  dispatching('FETCH_VISIT_REQUEST_REJECT_SUCCESS', {
    method: 'POST',
    path: '/visit_requests/v1.0/:visitRequestId/reject',
    answer: 'ignored',
    gone,
  }),
);
