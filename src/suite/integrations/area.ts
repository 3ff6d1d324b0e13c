/*
 * Bundles the integration screens into one area of the suite.
 */
import type { Area } from '@/suite/area';
import { integrationScreens } from './screens';

export type { IntegrationActions } from './types';

export const integrations = {
  screens: integrationScreens,
} as const satisfies Area;
