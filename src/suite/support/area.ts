/*
 * Describes the support area to the rest of the suite: its screens, its reducer, its entry in the
 * settings and its tile.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { supportScreens } from './screens';
import { ticketsReducers } from './tickets-slice';

export type { SupportActions } from './types';

export const support = {
  // The import runs when this is called, so the area can be registered without loading its
  // requests.
  loadCreations: () => import('./requests'),
  screens: supportScreens,
  settings: { icon: 'live-help', isEnabled: 'supportEnabled', page: 'PageOrganizationSettingsSupport' },
  slices: { ticketsReducers },
  tile: {
    counted: 'NOTIFICATION_TYPE_TICKET',
    feature: 'support',
    icon: 'support-agent',
    label: defineMessage({ defaultMessage: 'Support' }),
    page: 'PageOrganizationSupportMain',
  },
} as const satisfies Area;
