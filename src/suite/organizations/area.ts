/*
 * Gathers the organizations area: its slices are imported directly, while the requests module is
 * loaded only when `loadCreations` is called.
 */
import type { Area } from '@/suite/area';
import { membershipsReducers } from './memberships-slice';
import { networksReducers } from './networks-slice';
import { organizationsReducers } from './organizations-slice';

export type { OrganizationActions } from './types';

export const organizations = {
  loadCreations: () => import('./requests'),
  slices: { membershipsReducers, networksReducers, organizationsReducers },
} as const satisfies Area;
