import { createAppSelector } from '../../store/store';
import { compareTexts } from '../../utils/search';
import { getMembershipsByOrganizationId, getNetworkId } from '../organizations/selectors';
import type { Membership } from '../organizations/types';
import { getSortedUsers } from '../people/names';
import { getUserRef } from '../people/selectors';
import type { User } from '../people/types';
import type { Company } from './companies/types';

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
