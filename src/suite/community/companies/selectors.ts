import { parseDateToTimestamp } from '../../../utils/dates';
import { compareTexts } from '../../../utils/search';
import { createSelectorByOrganizationId } from '../../organizations/selectors';
import type { Company } from './types';

/** By title; of two companies with the same title the older one comes first. */
const getSortedCompanies = (companies: readonly Company[]): Company[] =>
  [...companies].sort(
    (first, second) =>
      compareTexts(first.title, second.title) ||
      (parseDateToTimestamp(first.createDate) ?? 0) - (parseDateToTimestamp(second.createDate) ?? 0),
  );

export const getCompaniesByOrganizationId = createSelectorByOrganizationId(
  ({ companiesReducers }) => companiesReducers.companies,
  getSortedCompanies,
);
