import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const settingsScreens = {
  PageOrganizationSettingsBenefits: {
    path: '/suite/organizations/:organizationId/settings/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
  },
  PageOrganizationSettingsCommunity: {
    path: '/suite/organizations/:organizationId/settings/community',
    title: defineMessage({ defaultMessage: 'Community' }),
  },
  PageOrganizationSettingsDesks: {
    path: '/suite/organizations/:organizationId/settings/desks',
    title: defineMessage({ defaultMessage: 'Desks' }),
  },
  PageOrganizationSettingsEvents: {
    path: '/suite/organizations/:organizationId/settings/events',
    title: defineMessage({ defaultMessage: 'Events' }),
  },
  PageOrganizationSettingsGeneral: {
    path: '/suite/organizations/:organizationId/settings/general',
    title: defineMessage({ defaultMessage: 'General' }),
  },
  PageOrganizationSettingsMain: {
    path: '/suite/organizations/:organizationId/settings',
    title: defineMessage({ defaultMessage: 'Settings' }),
    hasLargeTitle: true,
  },
  PageOrganizationSettingsMembership: {
    path: '/suite/organizations/:organizationId/settings/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
  },
  PageOrganizationSettingsRooms: {
    path: '/suite/organizations/:organizationId/settings/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
  },
  PageOrganizationSettingsServices: {
    path: '/suite/organizations/:organizationId/settings/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
  },
  PageOrganizationSettingsStream: {
    path: '/suite/organizations/:organizationId/settings/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
  },
  PageOrganizationSettingsSupport: {
    path: '/suite/organizations/:organizationId/settings/support',
    title: defineMessage({ defaultMessage: 'Support' }),
  },
  PageOrganizationSettingsVisitors: {
    path: '/suite/organizations/:organizationId/settings/visitors',
    title: defineMessage({ defaultMessage: 'Visitors' }),
  },
} as const satisfies Screens;
