/*
 * Keeps the link between people and locations. There is one way in, used by the route for new
 * members and by approved requests, and one way out, used for a single member and for a company
 * deleted with its members. Those who leave move to a list of former memberships, which the
 * numbering of new ones takes into account.
 */
import type { Membership } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import { findOrAddUser } from '../account/routes';
import type { Data } from '../data';
import { findById, removeWhere } from '../lists';
import { allow, findForAdmin, isAdmin } from '../rights';
import { Refusal, route } from '../router';

type NewMembership = Pick<Membership, 'companyRef' | 'organizationRef' | 'roleType' | 'userRef'>;

/** Nobody belongs to a location twice. */
export function refuseMember(data: Data, { organizationRef, userRef }: Omit<NewMembership, 'roleType'>) {
  // Both must match, so the same person can belong to several locations.
  const isSame = (known: Membership) => known.organizationRef === organizationRef && known.userRef === userRef;
  if (data.memberships.some(isSame)) throw new Refusal('EXCEPTION_MEMBERSHIP_ALREADY_EXISTS');
}

export function addMembership(data: Data, membership: NewMembership): Membership {
  // Checked here too, so no caller can add a duplicate by leaving out the check.
  refuseMember(data, membership);
  const { userRef } = membership;
  // The spread comes first because a caller may pass a whole membership from a request: balances,
  // id and activation are then set anew. With 7 as the highest present id and 9 as the highest
  // former one, the next is 10; with none at all it is 1. A consent to the terms counts for the
  // person, so someone who gave it before is activated at once.
  const created: Membership = {
    ...membership,
    createDate: new Date().toISOString(),
    creditsBalance: 0,
    creditsBalanceExpiring: 0,
    creditsBalancePermanent: 0,
    billBalanceTotal: 0,
    // Bills still name those who have left.
    id: Math.max(0, ...[...data.memberships, ...data.former.memberships].map(({ id }) => id)) + 1,
    isActivated: data.settings.some((settings) => settings.userRef === userRef && settings.termsConsentDate),
    networkRef: data.network.id,
  };
  data.memberships.push(created);
  return created;
}

/** Bills still name whoever leaves; nothing more comes to them from there. */
export function endMemberships(data: Data, isEnding: (membership: Membership) => boolean) {
  // Collected before the removal, since afterwards nobody would match. The test runs again when
  // removing and must give the same answer both times.
  const ending = data.memberships.filter(isEnding);
  data.former.memberships.push(...ending);
  removeWhere(data.memberships, isEnding);
  // Location and person must both match, so notifications from the person's other locations stay.
  removeWhere(data.notifications, (notification) =>
    ending.some(
      ({ organizationRef, userRef }) =>
        notification.organizationRef === organizationRef && notification.userRef === userRef,
    ),
  );
}

/**
 * Leaves rights aside, unlike findManaged, which also requires the caller to be an administrator.
 */
const findMembership = (data: Data, id: string) => findById(data.memberships, id, 'EXCEPTION_USER_NOT_FOUND');

const findManaged = (data: Data, user: User, id: string) =>
  findForAdmin(data, user, data.memberships, id, 'EXCEPTION_USER_NOT_FOUND');

export const membershipRoutes = [
  route('GET', '/memberships/v1.2/:membershipId', ({ data, params }) => {
    const membership = findMembership(data, params.membershipId);
    return {
      company: data.companies.find(({ id }) => id === membership.companyRef),
      membership,
      user: findById(data.users, membership.userRef, 'EXCEPTION_USER_NOT_FOUND'),
    };
  }),
  route('PUT', '/memberships/v1.2/:membershipId', ({ body, data, params, user }) => ({
    membership: Object.assign(
      findManaged(data, user, params.membershipId),
      body<{ membership: Membership }>().membership,
    ),
  })),
  route('DELETE', '/memberships/v1.2/:membershipId', ({ data, params, user }) => {
    const membership = findManaged(data, user, params.membershipId);
    endMemberships(data, ({ id }) => id === membership.id);
  }),
  route('POST', '/memberships/v1.3', ({ body, data, user: administrator }) => {
    const { membership, user: draft } = body<{ membership: Membership; user: User }>();
    // Comes before the user is looked up, so a refused caller doesn't leave a new user behind.
    allow(isAdmin(data, administrator, membership.organizationRef));
    const user = findOrAddUser(data, draft);
    // An invitation that was sent before is sent again.
    if (membership.id) {
      const invited = findMembership(data, String(membership.id));
      // Repeating an invitation creates no second membership, and it is refused once the member is
      // activated.
      if (invited.isActivated) throw new Refusal('EXCEPTION_ORGANIZATION_USER_ALREADY_ACTIVATED');
      return { membership: invited, user };
    }
    // The userRef of the person found or added replaces any that was sent.
    return { membership: addMembership(data, { ...membership, userRef: user.id }), user };
  }),
];
