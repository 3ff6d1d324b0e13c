/*
 * Keeps the credit packages of the store in step with finished requests. Single packages are added
 * or replaced, and lists are replaced within one organization.
 */
import { addOrReplace, removeById, removeWhere, scopedReplace } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { CreditOption } from './types';

const setOption = (options: CreditOption[], { payload }: { payload: { creditOption: CreditOption } }) =>
  addOrReplace(options, payload.creditOption);

export const creditOptionsReducers = entitySlice<{ creditOptions: CreditOption[] }>('creditOptions', {
  // The scope comes from the request's meta, since an empty list couldn't tell whose packages it
  // stands for.
  FETCH_CREDIT_OPTIONS_GET_SUCCESS: (options, { meta, payload }) =>
    scopedReplace(options, payload.creditOptions, { organizationRef: meta.organizationId }),
  FETCH_CREDIT_OPTION_CREATE_SUCCESS: setOption,
  FETCH_CREDIT_OPTION_GET_SUCCESS: setOption,
  FETCH_CREDIT_OPTION_UPDATE_SUCCESS: setOption,
  FETCH_CREDIT_OPTION_DELETE_SUCCESS: (options, { meta }) => removeById(options, meta.creditOptionId),
  // Packages go along with their organization.
  FETCH_ORGANIZATION_DELETE_SUCCESS: (options, { meta }) =>
    removeWhere(options, { organizationRef: meta.organizationId }),
});
