import type { Area } from '@/suite/area';
import { accountScreens } from './screens';
import { settingsReducers } from './settings-slice';

export type { AccountActions } from './types';

export const account = {
  screens: accountScreens,
  slices: { settingsReducers },
} as const satisfies Area;
