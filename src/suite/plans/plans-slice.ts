/*
 * Keeps the plans of the store in one list, which the success actions of the plan requests change,
 * and the deletion of an organization too.
 */
import { addOrReplace, removeById, removeWhere, scopedReplace } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { Plan } from './types';

const setPlan = (plans: Plan[], { payload }: { payload: { plan: Plan } }) => addOrReplace(plans, payload.plan);

export const plansReducers = entitySlice<{ plans: Plan[] }>('plans', {
  // The organization comes from the request's meta, so even an empty answer says whose plans it is
  // about.
  FETCH_PLANS_GET_SUCCESS: (plans, { meta, payload }) =>
    scopedReplace(plans, payload.plans, { organizationRef: meta.organizationId }),
  FETCH_PLAN_CREATE_SUCCESS: setPlan,
  FETCH_PLAN_GET_SUCCESS: setPlan,
  FETCH_PLAN_UPDATE_SUCCESS: setPlan,
  // The answer to a deletion is ignored, so the id can come from the meta alone.
  FETCH_PLAN_DELETE_SUCCESS: (plans, { meta }) => removeById(plans, meta.planId),
  FETCH_ORGANIZATION_DELETE_SUCCESS: (plans, { meta }) => removeWhere(plans, { organizationRef: meta.organizationId }),
});
