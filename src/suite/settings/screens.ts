import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

export const settingsScreens = {
  PageOrganizationSettingsBenefits: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsBenefits'),
    path: '/suite/organizations/:organizationId/settings/benefits',
    title: defineMessage({ defaultMessage: 'Benefits' }),
  },
  PageOrganizationSettingsCommunity: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsCommunity'),
    path: '/suite/organizations/:organizationId/settings/community',
    title: defineMessage({ defaultMessage: 'Community' }),
  },
  PageOrganizationSettingsDesks: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsDesks'),
    path: '/suite/organizations/:organizationId/settings/desks',
    title: defineMessage({ defaultMessage: 'Desks' }),
  },
  PageOrganizationSettingsEvents: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsEvents'),
    path: '/suite/organizations/:organizationId/settings/events',
    title: defineMessage({ defaultMessage: 'Events' }),
  },
  PageOrganizationSettingsGeneral: {
    access: ['admins'],
    load: () => import('./general/PageOrganizationSettingsGeneral'),
    path: '/suite/organizations/:organizationId/settings/general',
    title: defineMessage({ defaultMessage: 'General' }),
  },
  PageOrganizationSettingsMain: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsMain'),
    path: '/suite/organizations/:organizationId/settings',
    title: defineMessage({ defaultMessage: 'Settings' }),
    hasLargeTitle: true,
  },
  PageOrganizationSettingsMembership: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsMembership'),
    path: '/suite/organizations/:organizationId/settings/membership',
    title: defineMessage({ defaultMessage: 'Membership' }),
  },
  PageOrganizationSettingsRooms: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsRooms'),
    path: '/suite/organizations/:organizationId/settings/rooms',
    title: defineMessage({ defaultMessage: 'Rooms' }),
  },
  PageOrganizationSettingsServices: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsServices'),
    path: '/suite/organizations/:organizationId/settings/shop',
    title: defineMessage({ defaultMessage: 'Shop' }),
  },
  PageOrganizationSettingsStream: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsStream'),
    path: '/suite/organizations/:organizationId/settings/stream',
    title: defineMessage({ defaultMessage: 'Stream' }),
  },
  PageOrganizationSettingsSupport: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsSupport'),
    path: '/suite/organizations/:organizationId/settings/support',
    title: defineMessage({ defaultMessage: 'Support' }),
  },
  PageOrganizationSettingsVisitors: {
    access: ['admins'],
    load: () => import('./PageOrganizationSettingsVisitors'),
    path: '/suite/organizations/:organizationId/settings/visitors',
    title: defineMessage({ defaultMessage: 'Visitors' }),
  },
} as const satisfies Screens;
