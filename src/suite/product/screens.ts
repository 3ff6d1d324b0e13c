/*
 * Registers the screens for product settings and product updates in one table, keyed by screen
 * name. Entries whose names start with Page have a path and can limit who gets in, through an
 * access list or a login guard. Those that start with Modal carry just a loader and a title.
 * Titles are message descriptors, so they are put into the reader's language where they are shown,
 * not here.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * The closing "as const satisfies Screens" checks every entry against the shared shape yet keeps
 * the literal names, paths and event names in the type.
 */
export const productScreens = {
  PageProductSettingsAPI: {
    access: ['networkEditors'],
    // The import sits inside an arrow function, so the page's module is requested when load is
    // called and not when this table is read.
    load: () => import('./PageProductSettingsAPI'),
    path: '/suite/product/api',
    title: defineMessage({ defaultMessage: 'API Credentials' }),
  },
  PageProductSettingsAppearance: {
    access: ['networkStaff'],
    load: () => import('./appearance/PageProductSettingsAppearance'),
    path: '/suite/product/appearance',
    title: defineMessage({ defaultMessage: 'Appearance' }),
  },
  PageProductSettingsGeneral: {
    access: ['networkStaff'],
    load: () => import('./general/PageProductSettingsGeneral'),
    path: '/suite/product/general',
    title: defineMessage({ defaultMessage: 'General' }),
  },
  PageProductSettingsMain: {
    access: ['networkStaff'],
    load: () => import('./PageProductSettingsMain'),
    opened: ['AMPLITUDE_EVENT_PRODUCT_SETTINGS_MAIN_OPENED', 'networkId'],
    path: '/suite/product',
    title: defineMessage({ id: 'suite-page-product-settings-main-title', defaultMessage: 'Product Settings' }),
  },
  PageProductSettingsMobileApps: {
    access: ['networkStaff'],
    load: () => import('./PageProductSettingsMobileApps'),
    path: '/suite/product/mobile_apps',
    title: defineMessage({ defaultMessage: 'Mobile Apps' }),
  },
  PageProductSettingsWorkspaces: {
    access: ['networkStaff'],
    load: () => import('./PageProductSettingsWorkspaces'),
    path: '/suite/product/workspaces',
    title: defineMessage({ defaultMessage: 'Locations' }),
  },
  PageUpdatesMain: {
    guard: 'login',
    // This page asks for a login alone, with no access list like the settings pages have.
    load: () => import('./updates/PageUpdatesMain'),
    opened: ['AMPLITUDE_EVENT_PRODUCT_UPDATES_OPENED'],
    path: '/suite/updates',
    title: defineMessage({ id: 'suite-page-product-updates-title', defaultMessage: 'Product Updates' }),
  },
  ModalOrganizationCreate: {
    load: () => import('./ModalOrganizationCreate'),
    title: defineMessage({ defaultMessage: 'New Location' }),
  },
  ModalProductPrivacyEdit: {
    load: () => import('./general/ModalProductPrivacyEdit'),
    title: defineMessage({ defaultMessage: 'Edit Privacy Policy' }),
  },
  ModalProductSettingsAppearanceEdit: {
    load: () => import('./appearance/ModalProductSettingsAppearanceEdit'),
    title: defineMessage({ defaultMessage: 'Edit Appearance' }),
  },
  ModalProductSettingsEdit: {
    load: () => import('./general/ModalProductSettingsEdit'),
    title: defineMessage({ defaultMessage: 'Edit General' }),
  },
  ModalProductTermsEdit: {
    load: () => import('./general/ModalProductTermsEdit'),
    title: defineMessage({ defaultMessage: 'Edit Terms of Use' }),
  },
} as const satisfies Screens;
