/*
 * Maps screen names to what navigation needs to open them: who has access, a lazily imported
 * module, the path and the title. `as const satisfies Screens` checks the entries and still keeps
 * their literal types.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

export const settingsScreens = {
  PageOrganizationSettingsGeneral: {
    access: ['admins'],
    load: () => import('./general/PageOrganizationSettingsGeneral'),
    path: '/suite/organizations/:organizationId/settings/general',
    title: defineMessage({ defaultMessage: 'General' }),
  },
  PageOrganizationSettingsMain: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsMain'),
    opened: ['AMPLITUDE_EVENT_SETTINGS_OPENED', 'organizationId'],
    path: '/suite/organizations/:organizationId/settings',
    title: defineMessage({ defaultMessage: 'Settings' }),
    hasLargeTitle: true,
  },
} as const satisfies Screens;
