import { weakMapMemoize } from 'reselect';
import { createAppSelector, type RootState } from '@/store/store';
import { countNotifications } from '@/suite/notifications/selectors';
import {
  createSelectorByOrganizationId,
  getMembershipById,
  getMembershipsByOrganizationId,
  getNetworkId,
} from '@/suite/organizations/selectors';
import type { Membership, MembershipId } from '@/suite/organizations/types';
import { getSortedUsers } from '@/suite/people/names';
import { getUserRef } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import { parseDateToTimestamp } from '@/utils/dates';
import { formatName, isCJKFullName } from '@/utils/names';
import { compareTexts, getSearchIndex } from '@/utils/search';
import type { Company } from './companies/types';
import type { MembershipRequest } from './types';

/** The network's locations that the signed-in person hasn't asked to join yet. */
export const getOrganizationsToJoin = createAppSelector(
  [
    ({ organizationsReducers }) => organizationsReducers.organizations,
    ({ membershipRequestsReducers }) => membershipRequestsReducers.membershipRequests,
    getUserRef,
    getNetworkId,
  ],
  (organizations, membershipRequests, userRef, networkId) => {
    const asked = new Set(
      membershipRequests.filter((request) => request.userRef === userRef).map(({ organizationRef }) => organizationRef),
    );
    return organizations
      .filter(({ id, networkRef }) => networkRef === networkId && !asked.has(id))
      .sort((first, second) => compareTexts(first.title, second.title));
  },
);

/** A member of a location, as lists and pickers show them. */
export interface CommunityUser extends User {
  company?: Company;
  membership: Membership;
}

/** The location's members whom the app knows, by name. */
export const getCommunityUsersByOrganizationId = createAppSelector(
  [
    getMembershipsByOrganizationId,
    ({ usersReducers }) => usersReducers.users,
    ({ companiesReducers }) => companiesReducers.companies,
  ],
  (memberships, users, companies): CommunityUser[] => {
    const usersById = new Map(users.map((user) => [user.id, user]));
    const companiesById = new Map(companies.map((company) => [company.id, company]));
    return getSortedUsers(
      memberships.flatMap((membership) => {
        const user = usersById.get(membership.userRef);
        return user ? [{ ...user, company: companiesById.get(membership.companyRef ?? ''), membership }] : [];
      }),
    );
  },
);

/** Somebody's place at a location, and the person, also when their account is deleted. */
export const getMemberById = createAppSelector(
  [
    (state: RootState, organizationId: string, membershipId: MembershipId) => {
      const membership = getMembershipById(state, membershipId);
      return membership?.organizationRef === organizationId ? membership : undefined;
    },
    ({ usersReducers }) => usersReducers.users,
  ],
  (membership, users) => {
    const user = users.find(({ id }) => id === membership?.userRef);
    return membership && user ? { membership, user } : undefined;
  },
);

const getSearchText = (texts: readonly (string | null | undefined)[]) => texts.filter(Boolean).join(' ');

/** Chinese and Japanese names are searched as they are written, without a blank. */
const getUnspacedName = ({ name, surname }: User) => (isCJKFullName(name, surname) ? formatName(name, surname) : '');

/** For a search by whatever administrators know of a member. It is asked for at each letter, and built once. */
export const getSearchIndexUsers = weakMapMemoize((users: readonly CommunityUser[]) =>
  getSearchIndex(users, (user) => {
    const { about, company, email, membership, name, phoneNumber, surname } = user;
    const { billingAddress, notes } = membership;
    const texts = [about, email, billingAddress, notes, name, phoneNumber, surname, company?.title];
    return getSearchText([getUnspacedName(user), ...texts]);
  }),
);

/** Who asks to join a location, the newest first. */
export const getMembershipRequestsByOrganizationId = createSelectorByOrganizationId(
  ({ membershipRequestsReducers }) => membershipRequestsReducers.membershipRequests,
  (requests) =>
    requests.sort(
      (first, second) => (parseDateToTimestamp(second.createDate) ?? 0) - (parseDateToTimestamp(first.createDate) ?? 0),
    ),
);

/** The viewer's role at this location says nothing of another one's requests. */
export const getMembershipRequestById = (state: RootState, organizationId: string, membershipRequestId: string) =>
  getMembershipRequestsByOrganizationId(state, organizationId).find(({ id }) => id === membershipRequestId);

export const getSearchIndexMembershipRequests = (requests: readonly MembershipRequest[]) =>
  getSearchIndex(requests, ({ user }) =>
    user ? getSearchText([getUnspacedName(user), user.email, user.name, user.surname]) : '',
  );

/** How many people wait to be let into a location. */
export const countMembershipRequestNotifications = (state: RootState, organizationId: string) =>
  countNotifications(
    state.notificationsReducers.notifications.filter(({ organizationRef }) => organizationRef === organizationId),
    'NOTIFICATION_TYPE_MEMBERSHIP_REQUEST',
  );
