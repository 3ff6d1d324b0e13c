/*
 * Describes the visitors area to the rest of the app in one constant: its screens, store slices,
 * settings entry and tile.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { visitorScreens } from './screens';
import { visitRequestsReducers, visitsReducers } from './visits-slice';

export type { VisitorActions } from './types';

export const visitors = {
  // Imported on call, not with this module. The promise resolves when both modules have loaded and
  // rejects if either fails.
  loadCreations: () => Promise.all([import('./reception/requests'), import('./requests')]),
  screens: visitorScreens,
  settings: { icon: 'badge', isEnabled: 'visitorsEnabled', page: 'PageOrganizationSettingsVisitors' },
  slices: { visitsReducers, visitRequestsReducers },
  tile: {
    counted: 'NOTIFICATION_TYPE_VISIT_REQUEST',
    feature: 'visitors',
    icon: 'badge',
    label: defineMessage({ defaultMessage: 'Visitors' }),
    page: 'PageOrganizationVisitorsMain',
  },
} as const satisfies Area;
