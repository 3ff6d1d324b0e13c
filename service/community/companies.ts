/*
 * Serves the companies of a location: listing, reading, creating, changing and deleting them, and
 * taking in members. Both routes that add members share one helper, which checks the location and
 * resets the permission. Deletion has the most to do: it keeps the company for its bills, clears
 * its cards and open requests, and then either ends the memberships or leaves the members without
 * a company.
 */
import { randomUUID } from 'node:crypto';
import type { Company } from '@/suite/community/companies/types';
import type { Membership, MembershipId } from '@/suite/organizations/types';
import type { Data } from '../data';
import { findById, removeById, removeWhere } from '../lists';
import { allow, allowOwnCompany, findForAdmin, isAdmin } from '../rights';
import { route } from '../router';
import { settle } from './membership-requests';
import { endMemberships } from './memberships';

/** Whoever comes from elsewhere starts as a plain member. */
function join(data: Data, { id, organizationRef }: Company, membershipId: MembershipId): Membership {
  const membership = findById(data.memberships, String(membershipId), 'EXCEPTION_USER_NOT_FOUND');
  // A company only takes in members of its own location, even when the caller may administer the
  // company.
  allow(membership.organizationRef === organizationRef);
  // Joining again changes nothing, so a member keeps the permission they already have in this
  // company.
  if (membership.companyRef === id) return membership;
  return Object.assign(membership, { companyPermission: 'USER_TEAM_MEMBER', companyRef: id });
}

export const companyRoutes = [
  route('GET', '/organizations/v1.0/:organizationId/companies', ({ data, params }) => ({
    companies: data.companies.filter(({ organizationRef }) => organizationRef === params.organizationId),
  })),
  route('GET', '/companies/v1.0/:companyId', ({ data, params }) => {
    const company = findById(data.companies, params.companyId);
    // Memberships and requests both carry a companyRef, so one test serves both. Entries without a
    // company never match.
    const isOfCompany = ({ companyRef }: { companyRef?: string | null }) => companyRef === company.id;
    const memberships = data.memberships.filter(isOfCompany);
    const userRefs = new Set(memberships.map(({ userRef }) => userRef));
    return {
      company,
      membershipRequests: data.membershipRequests.filter(isOfCompany),
      memberships,
      users: data.users.filter(({ id }) => userRefs.has(id)),
    };
  }),
  route('POST', '/companies/v1.0', ({ body, data, user }) => {
    const { company: draft } = body<{ company: Pick<Company, 'organizationRef' | 'title'> }>();
    // Rights are checked against the very organizationRef that is stored with the new company.
    allow(isAdmin(data, user, draft.organizationRef));
    // The balance, date and id come after the draft, so values sent for them have no effect.
    const company: Company = { ...draft, billBalanceTotal: 0, createDate: new Date().toISOString(), id: randomUUID() };
    data.companies.push(company);
    return { company };
  }),
  route('PUT', '/companies/v1.0/:companyId', ({ body, data, params, user }) => {
    allowOwnCompany(data, user, params.companyId);
    Object.assign(findById(data.companies, params.companyId), body<{ company: Company }>().company);
  }),
  route('DELETE', '/companies/v1.0/:companyId', ({ data, params, query, user }) => {
    const company = findForAdmin(data, user, data.companies, params.companyId);
    const isOfCompany = ({ companyRef }: { companyRef?: string | null }) => companyRef === company.id;
    // Bills go on naming the company, so it is kept here before it leaves the active list.
    data.former.companies.push(company);
    removeById(data.companies, company.id);
    removeWhere(data.cards, isOfCompany);
    // The filter makes a new list, so settle can remove requests from the stored one without the
    // loop skipping any.
    for (const request of data.membershipRequests.filter(isOfCompany)) settle(data, request);
    // Presence alone counts, whatever value the parameter has. This runs before the loop below,
    // which then finds nobody left; without the parameter, the members stay in the location as
    // plain members with no company.
    if (query.has('isDeleteMembers')) endMemberships(data, isOfCompany);
    for (const membership of data.memberships.filter(isOfCompany)) {
      Object.assign(membership, { companyPermission: 'USER_TEAM_MEMBER', companyRef: null });
    }
  }),
  route('POST', '/companies/v1.1/:companyId/memberships/:membershipId', ({ data, params, user }) => ({
    membership: join(data, findForAdmin(data, user, data.companies, params.companyId), params.membershipId),
  })),
  route('PUT', '/companies/v1.1/:companyId/memberships', ({ body, data, params, user }) => {
    const company = findForAdmin(data, user, data.companies, params.companyId);
    const { membershipIds } = body<{ membershipIds: MembershipId[] }>();
    // The caller's rights are checked once, on the company; join then compares the location of
    // each membership with it.
    return { memberships: membershipIds.map((id) => join(data, company, id)) };
  }),
];
