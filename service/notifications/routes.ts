/*
 * Answers a person's notifications and forgets the ones they have seen. A dismissing route ties a
 * notification type to one reference field, and the path segment named :seen holds the id to
 * compare with it. Matches are taken out of the shared list in place. Product updates are no
 * notifications here: the person's id is noted instead.
 */
import type { Notification } from '@/suite/notifications/types';
import type { Data } from '../data';
import { removeWhere } from '../lists';
import { route } from '../router';

type Own = Data['notifications'][number];
type Subject = Extract<keyof Notification, `${string}Ref`>;

/** Forgets the person's notifications whose reference has the id that the path ends with. */
const dismissing = (path: `${string}/:seen${string}`, type: Notification['type'], subject: Subject) =>
  route('POST', `/notifications/v1.0${path}`, ({ data, params, user }) => {
    // The other path parameters aren't compared. A POST to /networks/n1/events/open-studios drops
    // the person's event notifications whose eventRef is open-studios, while /networks/n1/events
    // drops those of the whole network n1.
    const isSeen = (own: Own) => own.userRef === user.id && own.type === type && own[subject] === params.seen;
    removeWhere(data.notifications, isSeen);
  });

export const notificationRoutes = [
  route('GET', '/notifications/v1.0', ({ data, user }) => ({
    notifications: data.notifications.filter(({ userRef }) => userRef === user.id),
  })),
  dismissing('/networks/:seen/benefits', 'NOTIFICATION_TYPE_BENEFIT', 'networkRef'),
  dismissing('/networks/:networkId/benefits/:seen', 'NOTIFICATION_TYPE_BENEFIT', 'benefitRef'),
  dismissing('/networks/:seen/events', 'NOTIFICATION_TYPE_EVENT', 'networkRef'),
  dismissing('/networks/:networkId/events/:seen', 'NOTIFICATION_TYPE_EVENT', 'eventRef'),
  dismissing('/networks/:seen/services', 'NOTIFICATION_TYPE_SERVICE', 'networkRef'),
  dismissing('/networks/:networkId/services/:seen', 'NOTIFICATION_TYPE_SERVICE', 'serviceRef'),
  dismissing('/activities/:seen', 'NOTIFICATION_TYPE_STREAM_ACTIVITY', 'activityRef'),
  dismissing('/organizations/:seen/stream', 'NOTIFICATION_TYPE_STREAM_ACTIVITY', 'organizationRef'),
  dismissing('/tickets/:seen', 'NOTIFICATION_TYPE_TICKET', 'ticketRef'),
  route('POST', '/notifications/v1.0/product_updates', ({ data, user }) => {
    data.productUpdatesSeenBy.add(user.id);
  }),
];
