/*
 * Derives the home page's list of locations from the organizations, memberships, membership
 * requests and networks in the store. The memberships and requests are first narrowed to the
 * current user and indexed by organization, then joined to each organization of the current
 * network. What is neither active nor asked for drops out, and the rest is sorted by standing and
 * then by title.
 */
import { createAppSelector } from '@/store/store';
import type { MembershipRequest } from '@/suite/community/types';
import { getMinRequiredVisibilityType, isMembershipAdmin } from '@/suite/organizations/rules';
import { getNetworkId } from '@/suite/organizations/selectors';
import type { Membership, Network, Organization } from '@/suite/organizations/types';
import { getUserRef } from '@/suite/people/selectors';
import { compareTexts } from '@/utils/search';

/** A location as the home page lists it. */
export interface OrganizationMy extends Organization {
  isNetworkMembership: boolean;
  /** Not while it is listed only because somebody has asked to join it. */
  isOrganizationActive: boolean;
  membership?: Membership;
  membershipRequest?: MembershipRequest;
  network?: Network;
}

/**
 * Lower ranks come first. A membership request has no rank of its own, so a location that was
 * asked for is sorted by title among the others of rank 3 or 4.
 */
function getStanding({ isNetworkMembership, membership }: OrganizationMy) {
  if (membership) return isMembershipAdmin(membership) ? 1 : 2;
  return isNetworkMembership ? 3 : 4;
}

/** The locations that concern the signed-in person or that anybody may see, the closest first. */
export const getOrganizationsMy = createAppSelector(
  [
    (state) => state.organizationsReducers.organizations,
    (state) => state.membershipsReducers.memberships,
    (state) => state.membershipRequestsReducers.membershipRequests,
    (state) => state.networksReducers.networks,
    getUserRef,
    getNetworkId,
  ],
  (organizations, memberships, membershipRequests, networks, userRef, networkId): OrganizationMy[] => {
    // Without a `userRef` nothing passes, so a visitor ends up with no memberships, requests or
    // network of their own.
    const ofUser = <Item extends { userRef: string }>(items: Item[]) =>
      items.filter((item) => userRef && item.userRef === userRef);
    // Later entries of a `Map` overwrite earlier ones, hence the reversal. `reverse` works in
    // place, hence the copy.
    const byOrganization = <Item extends { organizationRef: string }>(items: Item[]) =>
      // The first one counts.
      new Map([...items].reverse().map((item) => [item.organizationRef, item]));
    const myMemberships = byOrganization(ofUser(memberships));
    const myRequests = byOrganization(ofUser(membershipRequests));
    // Looks at the organizations of every network, before the filter below narrows them.
    const myNetworkRefs = new Set(
      organizations.filter(({ id }) => myMemberships.has(id)).map(({ networkRef }) => networkRef),
    );

    // Without a `networkId` the locations of all networks stay in. `filter` and `map` make new
    // arrays, so the sort at the end doesn't reorder the store's own.
    return organizations
      .filter(({ networkRef }) => !networkId || networkRef === networkId)
      .map((organization) => {
        const visibility = getMinRequiredVisibilityType(organization, userRef);
        const isNetworkMembership = myNetworkRefs.has(organization.networkRef);
        const membership = myMemberships.get(organization.id);
        return {
          ...organization,
          isNetworkMembership,
          isOrganizationActive:
            membership !== undefined ||
            (isNetworkMembership && visibility !== 'members') ||
            (visibility === 'public' && Boolean(networkId)),
          membership,
          membershipRequest: myRequests.get(organization.id),
          network: networks.find(({ id }) => id === organization.networkRef),
        };
      })
      .filter(({ isOrganizationActive, membershipRequest }) => isOrganizationActive || membershipRequest)
      .sort((first, second) => getStanding(first) - getStanding(second) || compareTexts(first.title, second.title));
  },
);
