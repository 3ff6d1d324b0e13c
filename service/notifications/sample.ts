import whiteLabel from '../../config/white-label.json';
import type { MembershipRequest } from '../../src/suite/community/types';
import type { Notification } from '../../src/suite/notifications/types';
import type { Membership } from '../../src/suite/organizations/types';
import type { VisitRequest } from '../../src/suite/visitors/types';
import type { StoredTicket } from '../support/sample';

/** What tells a host that somebody waits at the reception. */
export const getVisitRequestNotification = ({
  id,
  organizationRef,
  userRefHost,
}: VisitRequest): Notification & { userRef: string } => ({
  networkRef: whiteLabel.config.networkId,
  organizationRef,
  type: 'NOTIFICATION_TYPE_VISIT_REQUEST',
  userRef: userRefHost,
  visitRequestRef: id,
});

/** What tells a location's administrators that somebody asks to join it. */
export const getRequestNotifications = (memberships: Membership[], { id, organizationRef }: MembershipRequest) =>
  memberships
    .filter((membership) => membership.organizationRef === organizationRef && membership.roleType === 'ADMIN_ROLE_TYPE')
    .map(({ networkRef, userRef }): Notification & { userRef: string } => ({
      membershipRequestRef: id,
      networkRef,
      organizationRef,
      type: 'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST',
      userRef,
    }));

/** What tells everybody whom a ticket concerns that somebody else has reported or changed it. */
export function getTicketNotifications(
  memberships: Membership[],
  { id, organizationRef, userRefAssignee, userRefRequester }: StoredTicket,
  userRefActor: string,
) {
  const isConcerned = ({ roleType, userRef }: Membership) =>
    userRef !== userRefActor &&
    (roleType === 'ADMIN_ROLE_TYPE' || userRef === userRefAssignee || userRef === userRefRequester);
  return memberships
    .filter((membership) => membership.organizationRef === organizationRef && isConcerned(membership))
    .map(({ networkRef, userRef }): Notification & { userRef: string } => ({
      networkRef,
      organizationRef,
      ticketRef: id,
      type: 'NOTIFICATION_TYPE_TICKET',
      userRef,
    }));
}

interface Requests {
  membershipRequests: MembershipRequest[];
  memberships: Membership[];
  tickets: StoredTicket[];
  visitRequests: VisitRequest[];
}

export const createNotificationData = ({ membershipRequests, memberships, tickets, visitRequests }: Requests) => ({
  notifications: [
    ...membershipRequests.flatMap((request) => getRequestNotifications(memberships, request)),
    ...tickets
      .filter(({ status }) => status === 'new')
      .flatMap((ticket) => getTicketNotifications(memberships, ticket, ticket.userRefRequester)),
    ...visitRequests.map(getVisitRequestNotification),
  ],
});
