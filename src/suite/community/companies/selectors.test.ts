/*
 * Checks the order and the member counts of a location's companies, and who is listed as a
 * company's people, against one small hand-made state.
 */
import type { RootState } from '@/store/store';
import type { Membership } from '@/suite/organizations/types';
import { getCommunityCompaniesByOrganizationId, getUsersInCompany } from './selectors';
import type { Company } from './types';

const found = (id: string, title?: string, createDate?: string, organizationRef = 'house') =>
  ({ createDate, id, organizationRef, title }) as Company;

const join = (id: number, companyRef: string | null, fields: Partial<Membership> = {}) =>
  ({
    companyPermission: 'USER_TEAM_MEMBER',
    companyRef,
    id,
    organizationRef: 'house',
    userRef: `user-${id}`,
    ...fields,
  }) as Membership;

/**
 * The order is mixed on purpose for the sorting: 'kiln-old' stands last and user 2 before user 1.
 * One company belongs to 'loft', one membership is deleted, and one manager has no company.
 */
const state = {
  companiesReducers: {
    companies: [
      found('loom', 'Loom'),
      found('kiln-new', 'Kiln', '2025-03-04'),
      found('elsewhere', 'Kiln', '2020-01-01', 'loft'),
      found('kiln-old', ' Kiln', '2024-03-04'),
    ],
  },
  membershipsReducers: {
    memberships: [
      join(1, 'loom', { companyPermission: 'USER_TEAM_ADMIN' }),
      join(2, 'loom'),
      join(3, 'loom', { deleteDate: '2026-01-01' }),
      join(4, null, { companyPermission: 'USER_TEAM_ADMIN' }),
    ],
  },
  usersReducers: { users: ['2', '1', '3', '4'].map((id) => ({ id: `user-${id}`, name: `Person ${id}` })) },
} as unknown as RootState;

// 'loom' has three memberships, but the deleted one doesn't count, which leaves 2 with 1 manager.
// The two Kilns are ordered by date, 2024 before 2025.
test('a location’s companies come by title, the older first, with the people who are in them now', () => {
  const companies = getCommunityCompaniesByOrganizationId(state, 'house');
  expect(companies.map(({ id, managersCount, membershipsCount }) => [id, managersCount, membershipsCount])).toEqual([
    ['kiln-old', 0, 0],
    ['kiln-new', 0, 0],
    ['loom', 1, 2],
  ]);
  expect(getUsersInCompany(state, 'house', 'loom').map(({ id }) => id)).toEqual(['user-1', 'user-2']);
  // Without a company id nobody is found, not even user 4, whose `companyRef` is null too.
  expect(getUsersInCompany(state, 'house', null)).toEqual([]);
});
