import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const settingsScreens = {
  PageOrganizationSettingsBenefits: {
    load: () => import('./PageOrganizationSettingsBenefits'),
    path: '/suite/organizations/:organizationId/settings/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
  },
  PageOrganizationSettingsCommunity: {
    load: () => import('./PageOrganizationSettingsCommunity'),
    path: '/suite/organizations/:organizationId/settings/community',
    title: defineMessage({ defaultMessage: 'Community' }),
  },
  PageOrganizationSettingsDesks: {
    load: () => import('./PageOrganizationSettingsDesks'),
    path: '/suite/organizations/:organizationId/settings/desks',
    title: defineMessage({ defaultMessage: 'Desks' }),
  },
  PageOrganizationSettingsEvents: {
    load: () => import('./PageOrganizationSettingsEvents'),
    path: '/suite/organizations/:organizationId/settings/events',
    title: defineMessage({ defaultMessage: 'Events' }),
  },
  PageOrganizationSettingsGeneral: {
    load: () => import('./general/PageOrganizationSettingsGeneral'),
    path: '/suite/organizations/:organizationId/settings/general',
    title: defineMessage({ defaultMessage: 'General' }),
  },
  PageOrganizationSettingsMain: {
    load: () => import('./PageOrganizationSettingsMain'),
    path: '/suite/organizations/:organizationId/settings',
    title: defineMessage({ defaultMessage: 'Settings' }),
    hasLargeTitle: true,
  },
  PageOrganizationSettingsMembership: {
    load: () => import('./PageOrganizationSettingsMembership'),
    path: '/suite/organizations/:organizationId/settings/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
  },
  PageOrganizationSettingsRooms: {
    load: () => import('./PageOrganizationSettingsRooms'),
    path: '/suite/organizations/:organizationId/settings/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
  },
  PageOrganizationSettingsServices: {
    load: () => import('./PageOrganizationSettingsServices'),
    path: '/suite/organizations/:organizationId/settings/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
  },
  PageOrganizationSettingsStream: {
    load: () => import('./PageOrganizationSettingsStream'),
    path: '/suite/organizations/:organizationId/settings/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
  },
  PageOrganizationSettingsSupport: {
    load: () => import('./PageOrganizationSettingsSupport'),
    path: '/suite/organizations/:organizationId/settings/support',
    title: defineMessage({ defaultMessage: 'Support' }),
  },
  PageOrganizationSettingsVisitors: {
    load: () => import('./PageOrganizationSettingsVisitors'),
    path: '/suite/organizations/:organizationId/settings/visitors',
    title: defineMessage({ defaultMessage: 'Visitors' }),
  },
} as const satisfies Screens;
