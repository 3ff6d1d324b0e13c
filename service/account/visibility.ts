import type { Membership, VisibilityType } from '../../src/suite/organizations/types';
import type { ProfileInBookingsVisibility, User } from '../../src/suite/people/types';
import type { Data } from '../data';

const audiences: Record<ProfileInBookingsVisibility, VisibilityType> = {
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH: 'members',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS: 'admins',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_COMPANY: 'company',
  USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK: 'networkMembers',
};

const isAdmin = (membership: Membership | undefined) => membership?.roleType === 'ADMIN_ROLE_TYPE';

/** What of somebody's booking at a location the viewer may see, by the choices of that person. */
export function getBookingAccess(data: Data, owner: User | undefined, organizationRef: string, viewer?: User) {
  const findMembership = (user?: User) =>
    data.memberships.find((each) => each.userRef === user?.id && each.organizationRef === organizationRef);
  const membership = findMembership(viewer);
  const company = findMembership(owner)?.companyRef;
  const isOf: Record<VisibilityType, boolean> = {
    admins: false,
    company: Boolean(company) && membership?.companyRef === company,
    members: membership !== undefined,
    networkMembers: data.memberships.some(({ userRef }) => userRef === viewer?.id),
    public: true,
  };
  const isOwnOrManaged = isAdmin(membership) || (viewer !== undefined && viewer.id === owner?.id);
  return {
    memo: isOwnOrManaged,
    people:
      isOwnOrManaged ||
      isOf[audiences[owner?.profileInBookingsVisibility ?? 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH']],
    title: isOwnOrManaged || isOf[owner?.bookingTitleVisibilityType ?? 'members'],
  };
}
