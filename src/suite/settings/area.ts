/*
 * Describes the settings area as plain data: its screens, and the tile that names its main page.
 */
import { defineMessage } from 'react-intl';
import type { Area } from '@/suite/area';
import { settingsScreens } from './screens';

export const settings = {
  screens: settingsScreens,
  tile: {
    feature: 'settings',
    icon: 'settings',
    label: defineMessage({ defaultMessage: 'Settings' }),
    page: 'PageOrganizationSettingsMain',
  },
} as const satisfies Area;
