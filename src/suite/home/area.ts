/*
 * Bundles the home page's screens and its reducers into one object, checked against `Area`.
 */
import type { Area } from '@/suite/area';
import { homeScreens } from './screens';
import { widgetsReducers } from './widgets-slice';

export type { HomeActions } from './types';

export const home = {
  screens: homeScreens,
  slices: { widgetsReducers },
} as const satisfies Area;
