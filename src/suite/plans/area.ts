/*
 * Bundles the screens and reducers of plans into one area object; the request creators load on
 * demand.
 */
import type { Area } from '@/suite/area';
import { plansReducers } from './plans-slice';
import { planScreens } from './screens';

export type { PlanActions } from './types';

export const plans = {
  loadCreations: () => import('./requests'),
  screens: planScreens,
  slices: { plansReducers },
} as const satisfies Area;
