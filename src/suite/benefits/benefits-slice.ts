/*
 * Keeps benefits and their categories in two slices that are changed by successful requests.
 * Several answers concern both: a network's list, a category's list and a single benefit bring
 * categories along, and deleting a category touches its benefits. Payloads hold what the service
 * sent, while meta holds what was asked for, and so gives the scope of a merge or the id to
 * remove.
 */
import { addOrReplace, mergeById, removeById, removeWhere, scopedMerge, stableScopedMerge } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { Benefit, BenefitCategory } from './types';

const setBenefit = (benefits: Benefit[], { payload }: { payload: { benefit: Benefit } }) =>
  addOrReplace(benefits, payload.benefit);

export const benefitsReducers = entitySlice<{ benefits: Benefit[] }>('benefits', {
  // Both lists are merged within what was asked for, here a network and below a category, so
  // benefits outside of it are not the answer's concern.
  FETCH_BENEFITS_IN_NETWORK_GET_SUCCESS: (benefits, { meta, payload }) =>
    stableScopedMerge(benefits, payload.benefits, { networkRef: meta.networkRef }),
  FETCH_BENEFITS_IN_CATEGORY_GET_SUCCESS: (benefits, { meta, payload }) =>
    stableScopedMerge(benefits, payload.benefits, { benefitCategoryRef: meta.benefitCategoryRef }),
  FETCH_BENEFIT_CREATE_SUCCESS: setBenefit,
  FETCH_BENEFIT_GET_SUCCESS: setBenefit,
  FETCH_BENEFIT_UPDATE_SUCCESS: setBenefit,
  // The id comes from meta, the arguments of the request, not from the answer.
  FETCH_BENEFIT_DELETE_SUCCESS: (benefits, { meta }) => removeById(benefits, meta.benefitId),
  // Benefits go together with their category: deleting `tools` removes those whose
  // benefitCategoryRef is `tools`, and the other slice removes the category itself.
  FETCH_BENEFIT_CATEGORY_DELETE_SUCCESS: (benefits, { meta }) =>
    removeWhere(benefits, { benefitCategoryRef: meta.benefitCategoryId }),
});

/**
 * The category may be missing or null, as the type says, and is handed to addOrReplace as it is.
 */
const setCategory = (
  categories: BenefitCategory[],
  { payload }: { payload: { benefitCategory?: BenefitCategory | null } },
) => addOrReplace(categories, payload.benefitCategory);

const setCategoriesOfNetwork = (
  categories: BenefitCategory[],
  { meta, payload }: { meta: { networkRef: string }; payload: { benefitCategories: BenefitCategory[] } },
) => scopedMerge(categories, payload.benefitCategories, { networkRef: meta.networkRef });

export const benefitCategoriesReducers = entitySlice<{ benefitCategories: BenefitCategory[] }>('benefitCategories', {
  FETCH_BENEFIT_CATEGORIES_GET_SUCCESS: setCategoriesOfNetwork,
  FETCH_BENEFITS_IN_NETWORK_GET_SUCCESS: setCategoriesOfNetwork,
  // Merged by id without a scope, because the answer belongs to one category and does not list
  // those of the whole network.
  FETCH_BENEFITS_IN_CATEGORY_GET_SUCCESS: (categories, { payload }) => mergeById(categories, payload.benefitCategories),
  FETCH_BENEFIT_CATEGORY_CREATE_SUCCESS: setCategory,
  FETCH_BENEFIT_CATEGORY_GET_SUCCESS: setCategory,
  FETCH_BENEFIT_CATEGORY_UPDATE_SUCCESS: setCategory,
  FETCH_BENEFIT_GET_SUCCESS: setCategory,
  FETCH_BENEFIT_CATEGORY_DELETE_SUCCESS: (categories, { meta }) => removeById(categories, meta.benefitCategoryId),
});
