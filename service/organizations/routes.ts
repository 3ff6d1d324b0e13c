/*
 * Lists, creates, changes and deletes locations and answers their memberships, working directly on
 * the shared data. The open routes can run without a user and then find no memberships of their
 * own. Whoever creates a location gets an administrator's membership along with it, and changing a
 * location asks for an administrator of it.
 */
import { randomUUID } from 'node:crypto';
import type { Organization } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import { addMembership } from '../community/memberships';
import type { Data } from '../data';
import { findById, removeById, removeWhere } from '../lists';
import { allow, isAdmin, isNetworkEditor } from '../rights';
import { openRoute, route } from '../router';
import { defaults } from './sample';

/**
 * Without a user the comparison is with undefined, which no membership's userRef equals, so the
 * list is empty. Memberships with a deleteDate don't count as one's own.
 */
const getMembershipsOf = (data: Data, user?: User) =>
  data.memberships.filter(({ deleteDate, userRef }) => userRef === user?.id && !deleteDate);

const findOrganization = (data: Data, id: string) =>
  findById(data.organizations, id, 'EXCEPTION_ORGANIZATION_NOT_FOUND');

export const organizationRoutes = [
  openRoute('GET', '/organizations/v1.0', ({ data, user }) => ({
    membershipRequests: data.membershipRequests.filter(({ userRef }) => userRef === user?.id),
    memberships: getMembershipsOf(data, user),
    networks: [data.network],
    organizations: data.organizations,
  })),
  openRoute('GET', '/organizations/v1.0/:organizationId', ({ data, params, user }) => ({
    memberships: getMembershipsOf(data, user).filter((own) => own.organizationRef === params.organizationId),
    network: data.network,
    organization: findOrganization(data, params.organizationId),
  })),
  route('POST', '/organizations/v1.3', ({ body, data, user }) => {
    // Later spreads win: the defaults fill what the request leaves out, while altCurrencies and id
    // come last, so that a request can't choose them.
    const organization: Organization = {
      ...defaults,
      ...body<{ organization: Organization }>().organization,
      altCurrencies: [],
      id: randomUUID(),
    };
    data.organizations.push(organization);
    const organizationRef = organization.id;
    return {
      membership: addMembership(data, { organizationRef, roleType: 'ADMIN_ROLE_TYPE', userRef: user.id }),
      organization,
    };
  }),
  route('POST', '/organizations/v1.3/:organizationId', ({ body, data, params, user }) => {
    allow(isAdmin(data, user, params.organizationId));
    // Currencies are added and deleted by requests of their own, perhaps since this record was read.
    const { altCurrencies: _, ...changes } = body<{ organization: Organization }>().organization;
    // The stored record is changed in place, so fields that the request doesn't send keep their
    // values and the list needs no update.
    return { organization: Object.assign(findOrganization(data, params.organizationId), changes) };
  }),
  route('DELETE', '/organizations/v1.3/:organizationId', ({ data, params, user }) => {
    // Looking the location up first answers an unknown id as not found, before any rights are
    // asked or anything is removed.
    const { id } = findOrganization(data, params.organizationId);
    allow(isAdmin(data, user, id) || isNetworkEditor(data, user));
    // The location's own record is removed by its id, as the loop below goes by organizationRef.
    removeById(data.organizations, id);
    // Whatever belongs to a location goes with it.
    for (const list of Object.values(data).filter(Array.isArray)) {
      // Records without an organizationRef compare undefined with the id and stay. A list added to
      // the data later is covered too, provided that its records use this field name; collections
      // that aren't arrays are passed over.
      removeWhere<{ organizationRef?: string }>(list, ({ organizationRef }) => organizationRef === id);
    }
  }),
  route('PUT', '/organizations/v1.3/:organizationId/add_admin', ({ data, params, user }) => {
    allow(isNetworkEditor(data, user));
    const { id: organizationRef } = findOrganization(data, params.organizationId);
    // An existing membership is raised rather than doubled, so asking twice adds nothing. A
    // deleted one isn't found here, and a new one is added instead.
    const own = getMembershipsOf(data, user).find((membership) => membership.organizationRef === organizationRef);
    if (own) own.roleType = 'ADMIN_ROLE_TYPE';
    return {
      membership: own ?? addMembership(data, { organizationRef, roleType: 'ADMIN_ROLE_TYPE', userRef: user.id }),
    };
  }),
  route('GET', '/organizations/v1.3/:organizationId/translation', ({ data, params, query }) => ({
    text: `[${query.get('locale')}] ${findOrganization(data, params.organizationId).description}`,
  })),
  route('GET', '/organizations/v1.0/:organizationId/memberships', ({ data, params, query }) => {
    const isHere = ({ organizationRef }: { organizationRef: string }) => organizationRef === params.organizationId;
    const memberships = data.memberships.filter(isHere);
    // The set answers each user once, however many memberships they have here.
    const userRefs = new Set(memberships.map(({ userRef }) => userRef));
    return {
      memberships,
      users: data.users.filter(({ id }) => userRefs.has(id)),
      ...(query.has('includeCompanies') && { companies: data.companies.filter(isHere) }),
    };
  }),
];
