/*
 * Holds the list of notifications and keeps it in step with what is dismissed, decided or fetched
 * elsewhere. Dismissals and decisions go through without, which drops the entries that match a
 * description. Fetches of requests and tickets go through exchange, which drops the matching
 * entries and appends the new ones. The full fetch replaces the list. Handlers find their criteria
 * in the action's meta, or on the action itself for the two removals.
 */
import { keepEqual } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import { getKeys } from '@/utils/keys';
import type { Notification } from './types';

/** Notifications have no ids: they are told apart by their type and what they are about. */
function without(notifications: Notification[], about: Partial<Notification>): Notification[] {
  // Only the fields named in the description are compared, so a shorter description matches more
  // notifications.
  const fields = getKeys(about);
  // An entry stays if at least one field differs, and goes only if all of them match. For type
  // TICKET and ticketRef '1', ticket '2' stays because its reference differs, and benefit '1'
  // stays because its type does. An empty description would match everything and clear the list.
  const kept = notifications.filter((notification) => fields.some((field) => notification[field] !== about[field]));
  // Returns the same array when nothing was dropped, so an action that matches nothing doesn't
  // look like a change to those who compare by reference.
  return kept.length < notifications.length ? kept : notifications;
}

/**
 * Undefined means that the answer said nothing about notifications, so the held ones stay. An
 * empty array is different: it removes the matching entries and adds none. The rest keep their
 * order, with the incoming ones after them.
 */
const exchange = (held: Notification[], about: Partial<Notification>, incoming: Notification[] | undefined) =>
  incoming ? keepEqual(held, [...without(held, about), ...incoming]) : held;

export const notificationsReducers = entitySlice<{ notifications: Notification[] }>('notifications', {
  // This fetch is the full list, so entries missing from it are gone afterwards.
  FETCH_NOTIFICATIONS_GET_SUCCESS: (held, { payload }) => keepEqual(held, payload.notifications),

  // The reference alone decides. The request also carries a networkId, but entries for the same
  // benefit in another network are dropped too.
  FETCH_NOTIFICATIONS_BENEFIT_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_BENEFIT', benefitRef: meta.benefitId }),
  // No benefitRef here, so all the network's benefit entries go, while its events and services
  // stay because of the type.
  FETCH_NOTIFICATIONS_BENEFITS_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_BENEFIT', networkRef: meta.networkId }),
  FETCH_NOTIFICATIONS_EVENT_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_EVENT', eventRef: meta.eventId }),
  FETCH_NOTIFICATIONS_EVENTS_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_EVENT', networkRef: meta.networkId }),
  FETCH_NOTIFICATIONS_SERVICE_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_SERVICE', serviceRef: meta.serviceId }),
  FETCH_NOTIFICATIONS_SERVICES_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_SERVICE', networkRef: meta.networkId }),
  FETCH_NOTIFICATIONS_STREAM_ACTIVITY_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_STREAM_ACTIVITY', activityRef: meta.activityId }),
  // Matches on organizationRef, in line with the request, which is made for an organization and
  // not a network.
  FETCH_NOTIFICATIONS_STREAM_ACTIVITIES_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_STREAM_ACTIVITY', organizationRef: meta.organizationId }),
  FETCH_NOTIFICATIONS_TICKET_DISMISS_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_TICKET', ticketRef: meta.ticketId }),

  // A decided request needs no more attention, so approving, rejecting and removing it drop the
  // same entries.
  FETCH_MEMBERSHIP_REQUEST_APPROVE_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST', membershipRequestRef: meta.membershipRequestId }),
  FETCH_MEMBERSHIP_REQUEST_REJECT_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST', membershipRequestRef: meta.membershipRequestId }),
  // The id is on the action itself, not in meta as with the fetch actions.
  MEMBERSHIP_REQUEST_REMOVE: (held, { membershipRequestId }) =>
    without(held, { type: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST', membershipRequestRef: membershipRequestId }),
  FETCH_VISIT_REQUEST_APPROVE_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_VISIT_REQUEST', visitRequestRef: meta.visitRequestId }),
  FETCH_VISIT_REQUEST_REJECT_SUCCESS: (held, { meta }) =>
    without(held, { type: 'NOTIFICATION_TYPE_VISIT_REQUEST', visitRequestRef: meta.visitRequestId }),
  VISIT_REQUEST_REMOVE: (held, { visitRequestId }) =>
    without(held, { type: 'NOTIFICATION_TYPE_VISIT_REQUEST', visitRequestRef: visitRequestId }),

  // Refreshes the entry of one request. The single notification is wrapped in an array for
  // exchange; without one, the value stays falsy and the held list is left alone.
  FETCH_MEMBERSHIP_REQUEST_GET_SUCCESS: (held, { meta, payload: { notification } }) =>
    exchange(
      held,
      { type: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST', membershipRequestRef: meta.membershipRequestId },
      notification && [notification],
    ),
  FETCH_VISIT_REQUEST_GET_SUCCESS: (held, { meta, payload: { notification } }) =>
    exchange(
      held,
      { type: 'NOTIFICATION_TYPE_VISIT_REQUEST', visitRequestRef: meta.visitRequestId },
      notification && [notification],
    ),
  // Limited to one organization, so the requests of others stay. The answer must hold all of this
  // organization's entries, since those held before are dropped.
  FETCH_MEMBERSHIP_REQUESTS_GET_SUCCESS: (held, { meta, payload }) =>
    exchange(
      held,
      { type: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST', organizationRef: meta.organizationId },
      payload.notifications,
    ),
  // With tickets 1 (twice) and 2 held, for organizations A and B, a fetch for A that brings one
  // entry drops both entries of ticket 1, keeps ticket 2 and adds the new one at the end.
  FETCH_TICKETS_GET_SUCCESS: (held, { meta, payload }) =>
    exchange(held, { type: 'NOTIFICATION_TYPE_TICKET', organizationRef: meta.organizationId }, payload.notifications),
  FETCH_VISIT_REQUESTS_GET_SUCCESS: (held, { meta, payload }) =>
    exchange(
      held,
      { type: 'NOTIFICATION_TYPE_VISIT_REQUEST', organizationRef: meta.organizationId },
      payload.notifications,
    ),
});
