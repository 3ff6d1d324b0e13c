/*
 * Narrows the stored notifications to the person's own locations and counts them for the badge.
 * The selector goes from memberships to networks to organizations. The badge adds up per-type
 * counts of whatever list it is given, so the caller has to pass the narrowed one.
 */
import { createAppSelector } from '@/store/store';
import { getNetworkId } from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import type { Notification, NotificationType } from '../notifications/types';

/** A ticket counts once, however much has happened to it. */
export function countNotifications(notifications: readonly Notification[], type: NotificationType): number {
  const ofType = notifications.filter((notification) => notification.type === type);
  if (type !== 'NOTIFICATION_TYPE_TICKET') return ofType.length;
  // References a, a and b count as 2. Tickets without a reference share `undefined` and count as
  // one.
  return new Set(ofType.map(({ ticketRef }) => ticketRef)).size;
}

/** What waits for an answer, in the locations of the signed-in person's networks. */
export const getNotifications = createAppSelector(
  [
    (state) => state.notificationsReducers.notifications,
    (state) => state.membershipsReducers.memberships,
    (state) => state.organizationsReducers.organizations,
    getUserRef,
    getNetworkId,
  ],
  (notifications, memberships, organizations, userRef, networkId) => {
    // Without a `userRef` no membership matches, so the result is empty.
    const mine = memberships.filter((membership) => userRef && membership.userRef === userRef);
    const networkRefs = new Set(mine.map(({ networkRef }) => networkRef));
    // An empty `networkId` admits all of the person's networks; a set one admits just that
    // network, and only if they belong to it.
    const organizationIds = new Set(
      organizations
        .filter(({ networkRef }) => networkRefs.has(networkRef) && (!networkId || networkRef === networkId))
        .map(({ id }) => id),
    );
    return notifications.filter(({ organizationRef }) => organizationIds.has(organizationRef));
  },
);

/**
 * Benefits, events and services stay out of the badge.
 */
const countedTypes = [
  'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST',
  'NOTIFICATION_TYPE_STREAM_ACTIVITY',
  'NOTIFICATION_TYPE_TICKET',
  'NOTIFICATION_TYPE_VISIT_REQUEST',
] as const satisfies NotificationType[];

/** The number on the app's icon. */
export const getApplicationIconBadgeNumber = (notifications: readonly Notification[]) =>
  countedTypes.reduce((sum, type) => sum + countNotifications(notifications, type), 0);
