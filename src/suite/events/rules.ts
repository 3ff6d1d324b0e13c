import { hasMembershipVisibilityAccess } from '@/suite/organizations/rules';
import type { RoleType } from '@/suite/organizations/types';
import type { Event, EventUser } from './types';

type Places = Pick<Event, 'attendeesCount' | 'hasLimitedAttendees' | 'maxAttendees'>;

/** From here on people are told to hurry. */
const FEW_PLACES = 2;

/** For how many more people there is room. */
const getFreePlaces = ({ attendeesCount = 0, hasLimitedAttendees, maxAttendees }: Places) =>
  hasLimitedAttendees ? (maxAttendees ?? 0) - attendeesCount : Number.POSITIVE_INFINITY;

export const isEventSoldOut = (event: Places) => getFreePlaces(event) <= 0;

/** Also true once none are left. */
export const areFewTicketsLeft = (event: Places) => getFreePlaces(event) <= FEW_PLACES;

/** Whether somebody with this role sees an event on the pages of a location. */
export function hasEventAccess(event: Event, roleType: RoleType | undefined, organizationId: string): boolean {
  if (roleType === 'ADMIN_ROLE_TYPE') return true;
  if (!hasMembershipVisibilityAccess(roleType, event.visibilityType)) return false;
  return !event.isPrivate || Boolean(event.organizationIds?.includes(organizationId));
}

export const isHost = ({ role }: EventUser) => role === 'EVENT_ROLE_TYPE_HOST';

/** A payment on a gateway's page that was begun and can still be made. */
export const isPaymentOpen = ({ paymentRequestId, paymentUrl }: EventUser) => Boolean(paymentRequestId && paymentUrl);
