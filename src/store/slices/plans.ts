/*
 * Keeps the stored plans in line with what requests about plans and organizations bring back,
 * passing the held array and the answer or the request's `meta` to a merge helper.
 */
import type { Plan } from '@/suite/plans/types';
import { addOrReplace, removeById, removeWhere, scopedReplace } from '../merge';
import { entitySlice } from './entity-slice';

const setPlan = (plans: Plan[], { payload }: { payload: { plan: Plan } }) => addOrReplace(plans, payload.plan);

export const plansReducers = entitySlice<{ plans: Plan[] }>('plans', {
  // The answer covers a single organization, whose id goes along as the scope.
  FETCH_PLANS_GET_SUCCESS: (plans, { meta, payload }) =>
    scopedReplace(plans, payload.plans, { organizationRef: meta.organizationId }),
  FETCH_PLAN_CREATE_SUCCESS: setPlan,
  FETCH_PLAN_GET_SUCCESS: setPlan,
  FETCH_PLAN_UPDATE_SUCCESS: setPlan,
  FETCH_PLAN_DELETE_SUCCESS: (plans, { meta }) => removeById(plans, meta.planId),
  // Plans name their organization in `organizationRef`, so they go together with it.
  FETCH_ORGANIZATION_DELETE_SUCCESS: (plans, { meta }) => removeWhere(plans, { organizationRef: meta.organizationId }),
});
