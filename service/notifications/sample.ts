/*
 * Decides who hears of what, and builds the notifications that the sample starts with. Most
 * functions filter memberships and let toEach make one notification per membership left, described
 * by a type and the reference of its subject. A visit request goes straight to its host instead.
 * createNotificationData runs the sample's records through these same functions.
 */
import type { MembershipRequest } from '@/suite/community/types';
import type { Notification } from '@/suite/notifications/types';
import type { Membership, VisibilityType } from '@/suite/organizations/types';
import type { VisitRequest } from '@/suite/visitors/types';
import whiteLabel from '../../config/white-label.json';
import type { StoredActivity } from '../stream/sample';
import type { StoredTicket } from '../support/sample';
import { hourMsec } from '../time';

/**
 * The userRef says whom it is for, and the notification routes list and dismiss by it.
 */
type StoredNotification = Notification & { userRef: string };

/**
 * The count follows memberships, not people: somebody who belongs to two locations and passes the
 * filter with both gets two notifications, one with each organizationRef.
 */
const toEach = (memberships: Membership[], about: Omit<Notification, 'networkRef' | 'organizationRef'>) =>
  memberships.map(
    ({ networkRef, organizationRef, userRef }): StoredNotification => ({
      ...about,
      networkRef,
      organizationRef,
      userRef,
    }),
  );

/** What tells a host that somebody waits at the reception. */
export const getVisitRequestNotification = ({
  id,
  organizationRef,
  userRefHost,
}: VisitRequest): StoredNotification => ({
  networkRef: whiteLabel.config.networkId,
  organizationRef,
  type: 'NOTIFICATION_TYPE_VISIT_REQUEST',
  userRef: userRefHost,
  visitRequestRef: id,
});

/** What tells a location's administrators that somebody asks to join it. */
export const getRequestNotifications = (memberships: Membership[], { id, organizationRef }: MembershipRequest) =>
  toEach(
    memberships.filter(
      (membership) => membership.organizationRef === organizationRef && membership.roleType === 'ADMIN_ROLE_TYPE',
    ),
    { membershipRequestRef: id, type: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST' },
  );

/** What tells everybody whom a ticket concerns that somebody else has reported or changed it. */
export function getTicketNotifications(
  memberships: Membership[],
  { id, organizationRef, userRefAssignee, userRefRequester }: StoredTicket,
  userRefActor: string,
) {
  // Whoever acted is left out first, even as an administrator. If the requester changes a ticket,
  // the administrators and the assignee hear of it, but the requester doesn't. An administrator
  // who is also the assignee still gets just one per membership.
  const isConcerned = ({ roleType, userRef }: Membership) =>
    userRef !== userRefActor &&
    (roleType === 'ADMIN_ROLE_TYPE' || userRef === userRefAssignee || userRef === userRefRequester);
  return toEach(
    memberships.filter((membership) => membership.organizationRef === organizationRef && isConcerned(membership)),
    { ticketRef: id, type: 'NOTIFICATION_TYPE_TICKET' },
  );
}

/** What tells a location's other members of a new post. */
export const getActivityNotifications = (
  memberships: Membership[],
  { id, organizationRef, userRef }: Pick<StoredActivity, 'id' | 'organizationRef' | 'userRef'>,
) =>
  toEach(
    memberships.filter(
      (membership) => membership.organizationRef === organizationRef && membership.userRef !== userRef,
    ),
    { activityRef: id, type: 'NOTIFICATION_TYPE_STREAM_ACTIVITY' },
  );

interface Offer {
  /**
   * Only a private offer is limited to organizationIds. Without that list a private one reaches
   * nobody, and an offer that isn't private ignores the list.
   */
  isPrivate?: boolean;
  organizationIds?: string[] | null;
  /**
   * The value 'admins' narrows the recipients to administrators; any other value, or none, leaves
   * the roles open.
   */
  visibilityType?: VisibilityType;
}

/** What tells the network's other members, or those of a few locations, of a new event, benefit or product. */
export const getOfferNotifications = (
  memberships: Membership[],
  { isPrivate, organizationIds, visibilityType }: Offer,
  about: Parameters<typeof toEach>[1],
  userRefAuthor?: string,
) =>
  toEach(
    memberships.filter(
      ({ organizationRef, roleType, userRef }) =>
        userRef !== userRefAuthor &&
        (visibilityType !== 'admins' || roleType === 'ADMIN_ROLE_TYPE') &&
        (!isPrivate || organizationIds?.includes(organizationRef)),
    ),
    about,
  );

interface Subjects {
  activities: StoredActivity[];
  membershipRequests: MembershipRequest[];
  memberships: Membership[];
  tickets: StoredTicket[];
  visitRequests: VisitRequest[];
}

/**
 * Time is passed in, so that the age of posts is measured from the given moment: one of 23 hours
 * ago is announced, one of exactly 24 hours isn't. The sample event has an empty offer and no
 * author, so it goes to all memberships. For a ticket, the author of its last activity counts as
 * the one who acted.
 */
export const createNotificationData = (
  now: Date,
  { activities, membershipRequests, memberships, tickets, visitRequests }: Subjects,
) => ({
  notifications: [
    ...activities
      .filter(({ createDate }) => now.getTime() - Date.parse(createDate) < 24 * hourMsec)
      .flatMap((activity) => getActivityNotifications(memberships, activity)),
    ...getOfferNotifications(memberships, {}, { eventRef: 'open-studios', type: 'NOTIFICATION_TYPE_EVENT' }),
    ...membershipRequests.flatMap((request) => getRequestNotifications(memberships, request)),
    ...tickets
      .filter(({ status }) => status === 'new' || status === 'inProgress')
      .flatMap((ticket) => getTicketNotifications(memberships, ticket, ticket.activities.at(-1)?.userRef ?? '')),
    ...visitRequests.map(getVisitRequestNotification),
  ],
});
