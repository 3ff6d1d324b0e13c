/*
 * Reads companies and their people from the store for pages and lists. One organization's
 * companies are sorted first, and the community's version builds on that order and adds counts
 * taken from the memberships. The people of a company are found the other way round, through the
 * `companyRef` of each membership, since a company holds no list of its members.
 */
import { createAppSelector, type RootState } from '@/store/store';
import {
  createSelectorByOrganizationId,
  getMembershipByOrganizationIdAndUserId,
  getMembershipsByOrganizationId,
} from '@/suite/organizations/selectors';
import { parseDateToTimestamp } from '@/utils/dates';
import { compareTexts, getSearchIndex } from '@/utils/search';
import { getCommunityUsersByOrganizationId } from '../selectors';
import type { Company } from './types';

const getCompanies = ({ companiesReducers }: RootState) => companiesReducers.companies;

/**
 * If a date yields no number, the difference in the sort is NaN; the final `|| 0` turns that into
 * a tie, and the two companies keep their order.
 */
const getCreateTime = ({ createDate }: Company) => Number(parseDateToTimestamp(createDate));

/** By title; of two companies with the same title the older one comes first. */
const getSortedCompanies = (companies: readonly Company[]): Company[] =>
  [...companies].sort(
    (first, second) => compareTexts(first.title, second.title) || getCreateTime(first) - getCreateTime(second) || 0,
  );

/**
 * The sort works on a copy, because sorting in place would change the list inside the store.
 */
export const getCompaniesByOrganizationId = createSelectorByOrganizationId(getCompanies, getSortedCompanies);

/**
 * A null or undefined id matches no company, so callers may pass a `companyRef` without checking
 * it first.
 */
export const getCompanyById = (state: RootState, companyId: string | null | undefined): Company | undefined =>
  getCompanies(state).find(({ id }) => id === companyId);

/** The signed-in person's company at a location. */
export const getMembershipCompany = (state: RootState, organizationId: string) =>
  getCompanyById(state, getMembershipByOrganizationIdAndUserId(state, organizationId)?.companyRef);

/** A company as the community's lists show it. */
export interface CommunityCompany extends Company {
  managersCount: number;
  /** Managers included. */
  membershipsCount: number;
}

export const getCommunityCompaniesByOrganizationId = createAppSelector(
  [getCompaniesByOrganizationId, getMembershipsByOrganizationId],
  (companies, memberships): CommunityCompany[] => {
    // Every company starts at zero, so one without members still gets its numbers.
    const counts = new Map(companies.map(({ id }) => [id, { managersCount: 0, membershipsCount: 0 }]));
    for (const { companyPermission, companyRef } of memberships) {
      // Memberships without a company, or in one that isn't in this list, find no entry and are
      // skipped.
      const count = counts.get(companyRef ?? '');
      if (!count) continue;
      count.membershipsCount += 1;
      // A manager raises both numbers: one manager and one ordinary member give `managersCount` 1
      // and `membershipsCount` 2.
      if (companyPermission === 'USER_TEAM_ADMIN') count.managersCount += 1;
    }
    // The counts are spread last, so they win over the zeros and over fields of the same name in
    // the company. The zeros are there for the type, as `get` may return undefined.
    return companies.map((company) => ({
      managersCount: 0,
      membershipsCount: 0,
      ...company,
      ...counts.get(company.id),
    }));
  },
);

/** Its members whom the app knows, by name. */
export const getUsersInCompany = createAppSelector(
  [
    getCommunityUsersByOrganizationId,
    (_state, _organizationId: string, companyId: string | null | undefined) => companyId,
  ],
  (users, companyId) => (companyId ? users.filter(({ membership }) => membership.companyRef === companyId) : []),
);

/** Whom the company has invited and nobody has let in yet. */
export const getMembershipRequestsByCompanyId = createAppSelector(
  [
    ({ membershipRequestsReducers }) => membershipRequestsReducers.membershipRequests,
    (_state, companyId: string) => companyId,
  ],
  (requests, companyId) => requests.filter(({ companyRef }) => companyRef === companyId),
);

/** For a search by billing details, address or title. */
export const getSearchIndexCompanies = <Item extends Company>(companies: readonly Item[]) =>
  getSearchIndex(companies, ({ billingAddress, email, title }) =>
    [billingAddress, email, title].filter(Boolean).join(' '),
  );
