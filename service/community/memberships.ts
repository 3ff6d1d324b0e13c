import type { Membership } from '../../src/suite/organizations/types';
import type { User } from '../../src/suite/people/types';
import { findOrAddUser } from '../account/routes';
import type { Data } from '../data';
import { findById, removeWhere } from '../lists';
import { Refusal, route } from '../router';

type NewMembership = Pick<Membership, 'companyRef' | 'organizationRef' | 'roleType' | 'userRef'>;

export function addMembership(data: Data, membership: NewMembership): Membership {
  const { organizationRef, userRef } = membership;
  const isSame = (known: Membership) => known.organizationRef === organizationRef && known.userRef === userRef;
  if (data.memberships.some(isSame)) throw new Refusal('EXCEPTION_MEMBERSHIP_ALREADY_EXISTS');
  const created: Membership = {
    ...membership,
    createDate: new Date().toISOString(),
    creditsBalance: 0,
    creditsBalanceExpiring: 0,
    creditsBalancePermanent: 0,
    billBalanceTotal: 0,
    // Bills still name those who have left.
    id: Math.max(0, ...[...data.memberships, ...data.former.memberships].map(({ id }) => id)) + 1,
    isActivated: false,
    networkRef: data.network.id,
  };
  data.memberships.push(created);
  return created;
}

/** Bills still name whoever leaves; nothing more comes to them from there. */
export function endMemberships(data: Data, isEnding: (membership: Membership) => boolean) {
  const ending = data.memberships.filter(isEnding);
  data.former.memberships.push(...ending);
  removeWhere(data.memberships, isEnding);
  removeWhere(data.notifications, (notification) =>
    ending.some(
      ({ organizationRef, userRef }) =>
        notification.organizationRef === organizationRef && notification.userRef === userRef,
    ),
  );
}

export const isAdmin = (data: Data, user: User | undefined, organizationId: string) =>
  data.memberships.some(
    ({ organizationRef, roleType, userRef }) =>
      userRef === user?.id && organizationRef === organizationId && roleType === 'ADMIN_ROLE_TYPE',
  );

export function allow(isAllowed: boolean) {
  if (!isAllowed) throw new Refusal('EXCEPTION_USER_HAS_NO_PERMISSION', 403);
}

/** What somebody has paid, and with what, is for them and for whoever runs the location. */
export const allowOwn = (
  data: Data,
  viewer: User,
  { organizationRef, userRef }: { organizationRef: string | null; userRef: string | null },
) => allow(userRef === viewer.id || isAdmin(data, viewer, organizationRef ?? ''));

/** The same for a company and its members. */
export function allowOwnCompany(data: Data, viewer: User, companyId: string) {
  const { organizationRef } = findById(data.companies, companyId);
  const isMember = data.memberships.some(
    ({ companyRef, userRef }) => companyRef === companyId && userRef === viewer.id,
  );
  allow(isMember || isAdmin(data, viewer, organizationRef));
}

const findMembership = (data: Data, id: string) => findById(data.memberships, id, 'EXCEPTION_USER_NOT_FOUND');

/** The membership, for somebody who runs its location. */
function findForAdmin(data: Data, user: User, id: string): Membership {
  const membership = findMembership(data, id);
  allow(isAdmin(data, user, membership.organizationRef));
  return membership;
}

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
      findForAdmin(data, user, params.membershipId),
      body<{ membership: Membership }>().membership,
    ),
  })),
  route('DELETE', '/memberships/v1.2/:membershipId', ({ data, params, user }) => {
    const membership = findForAdmin(data, user, params.membershipId);
    endMemberships(data, ({ id }) => id === membership.id);
  }),
  route('POST', '/memberships/v1.3', ({ body, data, user: administrator }) => {
    const { membership, user: draft } = body<{ membership: Membership; user: User }>();
    allow(isAdmin(data, administrator, membership.organizationRef));
    const user = findOrAddUser(data, draft);
    // An invitation that was sent before is sent again.
    if (membership.id) {
      const invited = findMembership(data, String(membership.id));
      if (invited.isActivated) throw new Refusal('EXCEPTION_ORGANIZATION_USER_ALREADY_ACTIVATED');
      return { membership: invited, user };
    }
    return { membership: addMembership(data, { ...membership, userRef: user.id }), user };
  }),
];
