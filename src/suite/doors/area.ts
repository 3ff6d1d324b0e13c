/*
 * Bundles what the doors add to the app: their screens, the slice for Kisi locks, and a tile that
 * leads to the access page.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { kisiLocksReducers } from './kisi-locks-slice';
import { doorScreens } from './screens';

export type { DoorActions } from './types';

export const doors = {
  screens: doorScreens,
  slices: { kisiLocksReducers },
  tile: {
    feature: 'doors',
    icon: 'lock',
    label: defineMessage({ defaultMessage: 'Access' }),
    page: 'PageOrganizationAccessKisi',
  },
} as const satisfies Area;
