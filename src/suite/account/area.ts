/*
 * Bundles the account's screens, reducers and requests as one Area, with the requests behind a
 * dynamic import that runs when loadCreations is called.
 */
import type { Area } from '@/suite/area';
import { accountScreens } from './screens';
import { settingsReducers } from './settings-slice';

export type { AccountActions } from './types';

export const account = {
  loadCreations: () => import('./requests'),
  screens: accountScreens,
  slices: { settingsReducers },
} as const satisfies Area;
