/*
 * Gathers the screens, reducers and requests of credits for the app, importing the requests only
 * when asked.
 */
import type { Area } from '@/suite/area';
import { creditOptionsReducers } from './credit-options-slice';
import { creditScreens } from './screens';

export type { CreditActions } from './types';

export const credits = {
  loadCreations: () => import('./requests'),
  screens: creditScreens,
  slices: { creditOptionsReducers },
} as const satisfies Area;
