import { EXCEPTION_EVENT_USER_IS_MISSING } from '../../store/error-types';
import type { FeedRequest } from '../../store/feed';
import { dispatching, plain } from '../../store/request';

/** Cancels a ticket, and answers what is refunded. */
export const fetchEventUserDelete = dispatching('FETCH_EVENT_USER_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/event_users/v1.0/:eventUserId',
  gone: { [EXCEPTION_EVENT_USER_IS_MISSING]: ({ eventUserId }) => ({ type: 'EVENT_USER_DELETE', eventUserId }) },
});

/** What a ticket's code says. */
export const fetchEventUserLink = plain({
  path: '/event_users/v1.0/:eventUserId/link',
  answer: ({ dynamicLink }: { dynamicLink?: { shortLink?: string } }) => dynamicLink?.shortLink,
});

export const fetchOrganizationEventsGet = dispatching('FETCH_ORGANIZATION_EVENTS_GET_SUCCESS', {
  path: '/organizations/v1.3/:organizationId/events',
  query: ({ offset, refreshSearchToken, searchToken }: FeedRequest) => ({ offset, refreshSearchToken, searchToken }),
  meta: ({ organizationId }) => ({ organizationRef: organizationId }),
});
