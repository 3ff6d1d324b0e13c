/*
 * Keeps the store's list of companies in step with answers about companies, plans, credits,
 * memberships and organizations. Each reducer takes the current list with the action's `payload`
 * and `meta` and returns the next list through one of the merge helpers.
 */
import {
  addOrReplace,
  addOrReplaceInPlace,
  mergeById,
  patchInPlace,
  removeById,
  removeWhere,
  replaceInPlace,
  scopedReplace,
} from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import { endedPlan, getCreditBalances } from '@/suite/organizations/plan-owner';
import type { Company } from './types';

/**
 * Shared by answers in which the company may be absent or null, as a membership's can be; the
 * helper gets the value as it is.
 */
const setCompany = (companies: Company[], { payload }: { payload: { company?: Company | null } }) =>
  addOrReplace(companies, payload.company);

export const companiesReducers = entitySlice<{ companies: Company[] }>('companies', {
  FETCH_COMPANIES_GET_SUCCESS: (companies, { meta, payload }) =>
    scopedReplace(companies, payload.companies, { organizationRef: meta.organizationRef }),
  FETCH_COMPANY_GET_SUCCESS: setCompany,
  FETCH_COMPANY_CREATE_SUCCESS: setCompany,
  // The payload is the company as it was sent, and the id comes from `meta`.
  FETCH_COMPANY_UPDATE_SUCCESS: (companies, { meta, payload }) =>
    replaceInPlace(companies, payload.company, meta.companyId),
  FETCH_COMPANY_DELETE_SUCCESS: (companies, { meta }) => removeById(companies, meta.companyId),
  FETCH_COMPANIES_PLAN_ASSIGN_SUCCESS: (companies, { meta, payload }) =>
    addOrReplaceInPlace(companies, payload.company, meta.companyId),
  FETCH_COMPANIES_PLAN_UPDATE_SUCCESS: (companies, { payload }) => replaceInPlace(companies, payload.company),
  FETCH_COMPANIES_PLAN_DEACTIVATE_SUCCESS: (companies, { meta }) => patchInPlace(companies, meta.companyId, endedPlan),
  // An answer without `transactionCredits` returns the very same list, so nothing that depends on
  // it has to update.
  FETCH_COMPANY_POINT_TRANSACTION_CREATE_SUCCESS: (companies, { payload: { transactionCredits } }) =>
    transactionCredits
      ? patchInPlace(companies, transactionCredits.companyRef, getCreditBalances(transactionCredits))
      : companies,
  FETCH_ORGANIZATION_MEMBERSHIPS_GET_SUCCESS: (companies, { payload }) => mergeById(companies, payload.companies),
  FETCH_MEMBERSHIP_GET_SUCCESS: setCompany,
  // A deleted organization takes its companies along, found by their `organizationRef`.
  FETCH_ORGANIZATION_DELETE_SUCCESS: (companies, { meta }) =>
    removeWhere(companies, { organizationRef: meta.organizationId }),
});
