/*
 * Registers the home page's screen, whose code is loaded on demand.
 */
import type { Screens } from '@/navigation/types';

export const homeScreens = {
  PageOrganizationsMyMain: {
    access: [],
    load: () => import('./PageOrganizationsMyMain'),
    hasLargeTitle: true,
    guard: 'none',
  },
} as const satisfies Screens;
