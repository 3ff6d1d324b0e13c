import type { FeedRequest } from '../../store/feed';
import { dispatching } from '../../store/request';

export const fetchOrganizationActivitiesGet = dispatching('FETCH_ORGANIZATION_ACTIVITIES_GET_SUCCESS', {
  path: '/organizations/v1.3/:organizationId/activities',
  query: ({
    hashtag,
    offset,
    refreshSearchToken,
    searchToken,
  }: FeedRequest & { hashtag?: string; userRef?: string }) => ({
    hashtag,
    offset,
    refreshSearchToken,
    searchToken,
  }),
  meta: ({ hashtag, organizationId, userRef }) => ({ hashtag, organizationRef: organizationId, userRef }),
});
