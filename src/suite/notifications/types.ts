/*
 * Describes a notification and the payloads of the success actions that fetch or dismiss
 * notifications. The selectors group by `type` and filter by `organizationRef`, which is why both
 * are required while the other references, apart from the network's, are optional.
 */
import type { Fetched } from '@/store/actions';

export type NotificationType =
  | 'NOTIFICATION_TYPE_BENEFIT'
  | 'NOTIFICATION_TYPE_EVENT'
  | 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST'
  | 'NOTIFICATION_TYPE_SERVICE'
  | 'NOTIFICATION_TYPE_STREAM_ACTIVITY'
  | 'NOTIFICATION_TYPE_TICKET'
  | 'NOTIFICATION_TYPE_VISIT_REQUEST';

/** Something that the signed-in person hasn't seen or answered yet. The reference of its type names it. */
export interface Notification {
  /**
   * The compiler doesn't tie the optional references to `type`, so code that reads one must allow
   * for undefined even after checking the type.
   */
  activityRef?: string;
  benefitRef?: string;
  eventRef?: string;
  membershipRequestRef?: string;
  networkRef: string;
  organizationRef: string;
  serviceRef?: string;
  ticketRef?: string;
  type: NotificationType;
  visitRequestRef?: string;
}

export interface NotificationActions {
  /**
   * Plural names dismiss a whole group and carry only the network or organization; their singular
   * counterparts carry the id of the one item as well or instead.
   */
  FETCH_NOTIFICATIONS_BENEFITS_DISMISS_SUCCESS: Fetched<{ networkId: string }>;
  FETCH_NOTIFICATIONS_BENEFIT_DISMISS_SUCCESS: Fetched<{ benefitId: string; networkId: string }>;
  FETCH_NOTIFICATIONS_EVENTS_DISMISS_SUCCESS: Fetched<{ networkId: string }>;
  FETCH_NOTIFICATIONS_EVENT_DISMISS_SUCCESS: Fetched<{ eventId: string; networkId: string }>;
  FETCH_NOTIFICATIONS_GET_SUCCESS: Fetched<{ networkRef?: string }, { notifications: Notification[] }>;
  FETCH_NOTIFICATIONS_PRODUCT_UPDATE_DISMISS_SUCCESS: Fetched<void>;
  FETCH_NOTIFICATIONS_SERVICES_DISMISS_SUCCESS: Fetched<{ networkId: string }>;
  FETCH_NOTIFICATIONS_SERVICE_DISMISS_SUCCESS: Fetched<{ networkId: string; serviceId: string }>;
  FETCH_NOTIFICATIONS_STREAM_ACTIVITIES_DISMISS_SUCCESS: Fetched<{ organizationId: string }>;
  FETCH_NOTIFICATIONS_STREAM_ACTIVITY_DISMISS_SUCCESS: Fetched<{ activityId: string }>;
  FETCH_NOTIFICATIONS_TICKET_DISMISS_SUCCESS: Fetched<{ ticketId: string }>;
}
