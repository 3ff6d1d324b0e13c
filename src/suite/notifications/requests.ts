/*
 * Fetches the notifications list, for one network if `networkRef` is given.
 */
import { dispatching } from '@/store/request';

export const fetchNotificationsGet = dispatching('FETCH_NOTIFICATIONS_GET_SUCCESS', {
  path: '/notifications/v1.0',
  list: 'notifications',
  query: ({ networkRef }) => ({ networkRef }),
});
