/*
 * Gathers the product screens into one object checked against Area.
 */
import type { Area } from '@/suite/area';
import { productScreens } from './screens';

export const product = {
  screens: productScreens,
} as const satisfies Area;
