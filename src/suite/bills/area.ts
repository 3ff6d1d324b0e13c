/*
 * Bundles the screens and reducers of bills for the app. The requests are imported dynamically,
 * when loadCreations is called.
 */
import type { Area } from '@/suite/area';
import { billItemsReducers, billsReducers } from './bills-slice';
import { billScreens } from './screens';

export type { BillActions } from './types';

export const bills = {
  loadCreations: () => import('./requests'),
  screens: billScreens,
  slices: { billsReducers, billItemsReducers },
} as const satisfies Area;
