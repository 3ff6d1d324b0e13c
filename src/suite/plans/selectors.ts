/*
 * Reads plans from the store, either those of an organization in the order of `compareByTitle` or
 * a single one by its id.
 */
import type { RootState } from '@/store/store';
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';
import { compareByTitle } from './rules';
import type { Plan } from './types';

const getPlans = ({ plansReducers }: RootState) => plansReducers.plans;

export const getPlansByOrganizationId = createSelectorByOrganizationId(getPlans, (plans) => plans.sort(compareByTitle));

/**
 * Undefined as long as the store doesn't hold the plan.
 */
export const getPlanById = (state: RootState, planId: string): Plan | undefined =>
  getPlans(state).find(({ id }) => id === planId);
