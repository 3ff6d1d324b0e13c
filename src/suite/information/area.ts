/*
 * Describes the information area to the app: its screens, the guides slice and the tile that leads
 * to its main page.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { guidesReducers } from './guides/guides-slice';
import { informationScreens } from './screens';

export type { GuideActions } from './guides/types';

export const information = {
  // The import runs when this is called, not when the module loads.
  loadCreations: () => import('./guides/requests'),
  screens: informationScreens,
  slices: { guidesReducers },
  tile: {
    feature: 'information',
    icon: 'info-outline',
    label: defineMessage({ defaultMessage: 'Information' }),
    page: 'PageOrganizationInformationMain',
  },
} as const satisfies Area;
