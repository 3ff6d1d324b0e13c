import type { MembershipRequest } from '../../src/suite/community/types';
import type { Notification } from '../../src/suite/notifications/types';
import type { Membership } from '../../src/suite/organizations/types';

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

export const createNotificationData = ({
  membershipRequests,
  memberships,
}: {
  membershipRequests: MembershipRequest[];
  memberships: Membership[];
}) => ({ notifications: membershipRequests.flatMap((request) => getRequestNotifications(memberships, request)) });
