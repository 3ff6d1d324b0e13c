import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const settingsScreens = {
  PageOrganizationSettingsBenefits: {
    path: '/suite/organizations/:organizationId/settings/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
    look: 'settings',
  },
  PageOrganizationSettingsCommunity: {
    path: '/suite/organizations/:organizationId/settings/community',
    title: defineMessage({ defaultMessage: 'Community' }),
    look: 'settings',
  },
  PageOrganizationSettingsDesks: {
    path: '/suite/organizations/:organizationId/settings/desks',
    title: defineMessage({ defaultMessage: 'Desks' }),
    look: 'settings',
  },
  PageOrganizationSettingsEvents: {
    path: '/suite/organizations/:organizationId/settings/events',
    title: defineMessage({ defaultMessage: 'Events' }),
    look: 'settings',
  },
  PageOrganizationSettingsGeneral: {
    path: '/suite/organizations/:organizationId/settings/general',
    title: defineMessage({ defaultMessage: 'General' }),
    look: 'settings',
  },
  PageOrganizationSettingsMain: {
    path: '/suite/organizations/:organizationId/settings',
    title: defineMessage({ defaultMessage: 'Settings' }),
    look: 'largeTitleSettings',
  },
  PageOrganizationSettingsMembership: {
    path: '/suite/organizations/:organizationId/settings/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
    look: 'settings',
  },
  PageOrganizationSettingsRooms: {
    path: '/suite/organizations/:organizationId/settings/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
    look: 'settings',
  },
  PageOrganizationSettingsServices: {
    path: '/suite/organizations/:organizationId/settings/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
    look: 'settings',
  },
  PageOrganizationSettingsStream: {
    path: '/suite/organizations/:organizationId/settings/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
    look: 'settings',
  },
  PageOrganizationSettingsSupport: {
    path: '/suite/organizations/:organizationId/settings/support',
    title: defineMessage({ defaultMessage: 'Support' }),
    look: 'settings',
  },
  PageOrganizationSettingsVisitors: {
    path: '/suite/organizations/:organizationId/settings/visitors',
    title: defineMessage({ defaultMessage: 'Visitors' }),
    look: 'settings',
  },
} as const satisfies Screens;
