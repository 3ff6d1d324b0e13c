/*
 * Picks one location's companies out of the store and puts them in order. A company without a date
 * counts as 0, so it comes before dated ones of the same title.
 */
import { compareTexts } from '../../components/helpers/search';
import { createAppSelector } from '../../store/store';
import { parseDateToTimestamp } from '../../utils/dates';
import type { Company } from './types';

/** By title; of two companies with the same title the older one comes first. */
const getSortedCompanies = (companies: readonly Company[]): Company[] =>
  [...companies].sort(
    (first, second) =>
      compareTexts(first.title, second.title) ||
      (parseDateToTimestamp(first.createDate) ?? 0) - (parseDateToTimestamp(second.createDate) ?? 0),
  );

/**
 * Filtering and sorting work on new arrays, so the store's own list keeps its order.
 */
export const getCompaniesByOrganizationId = createAppSelector(
  [({ companiesReducers }) => companiesReducers.companies, (_state, organizationId: string) => organizationId],
  (companies, organizationId) =>
    getSortedCompanies(companies.filter(({ organizationRef }) => organizationRef === organizationId)),
);
