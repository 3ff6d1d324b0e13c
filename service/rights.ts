import type { User } from '@/suite/people/types';
import type { Data } from './data';
import { findById } from './lists';
import { type ErrorType, Refusal, route } from './router';

export function allow(isAllowed: boolean) {
  if (!isAllowed) throw new Refusal('EXCEPTION_USER_HAS_NO_PERMISSION', 403);
}

export const isAdmin = (data: Data, user: User | undefined, organizationId: string | null | undefined) =>
  data.memberships.some(
    ({ organizationRef, roleType, userRef }) =>
      userRef === user?.id && organizationRef === organizationId && roleType === 'ADMIN_ROLE_TYPE',
  );

export const isAdminAnywhere = (data: Data, user: User) => data.organizations.some(({ id }) => isAdmin(data, user, id));

/** Events, benefits and products belong to all locations: whoever runs one of them looks after these. */
export const adminRoute: typeof route = (method, path, answer) =>
  route(method, path, (call) => {
    allow(isAdminAnywhere(call.data, call.user));
    return answer(call);
  });

export const hasEditPermission = (data: Data, user: User) =>
  data.settings.some((own) => own.userRef === user.id && own.hasProductSettingsEditPermission);

/** Whoever looks after the network itself. */
export const isNetworkEditor = (data: Data, user: User) =>
  data.network.userRef === user.id || hasEditPermission(data, user);

/** The record, for somebody who runs its location. */
export function findForAdmin<Item extends { id: number | string; organizationRef: string }>(
  data: Data,
  user: User,
  list: Item[],
  id: string,
  missing?: ErrorType,
): Item {
  const found = findById(list, id, missing);
  allow(isAdmin(data, user, found.organizationRef));
  return found;
}

interface Owned {
  organizationRef?: string | null;
  userRef?: string | null;
}

/** What somebody books, orders and pays is for them and for whoever runs the location. */
export const allowOwn = (data: Data, viewer: User | undefined, { organizationRef, userRef }: Owned) =>
  allow(viewer !== undefined && (userRef === viewer.id || isAdmin(data, viewer, organizationRef)));

/** The same for a company: what it spends is for its members, how it pays for its managers alone. */
export function allowOwnCompany(data: Data, viewer: User, companyId: string, isForMembers = false) {
  const { organizationRef } = findById(data.companies, companyId);
  const isOwn = data.memberships.some(
    ({ companyPermission, companyRef, userRef }) =>
      companyRef === companyId && userRef === viewer.id && (isForMembers || companyPermission === 'USER_TEAM_ADMIN'),
  );
  allow(isOwn || isAdmin(data, viewer, organizationRef));
}
