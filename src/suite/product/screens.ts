import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const productScreens = {
  PageProductSettingsAPI: {
    path: '/suite/product/api',
    title: defineMessage({ defaultMessage: 'API Credentials' }),
    look: 'settings',
  },
  PageProductSettingsAppearance: {
    path: '/suite/product/appearance',
    title: defineMessage({ defaultMessage: 'Appearance' }),
    look: 'settings',
  },
  PageProductSettingsGeneral: {
    path: '/suite/product/general',
    title: defineMessage({ defaultMessage: 'General' }),
    look: 'settings',
  },
  PageProductSettingsMain: {
    path: '/suite/product',
    title: defineMessage({ id: 'suite-page-product-settings-main-title', defaultMessage: 'Product Settings' }),
    look: 'settings',
  },
  PageProductSettingsMobileApps: {
    path: '/suite/product/mobile_apps',
    title: defineMessage({ defaultMessage: 'Mobile Apps' }),
    look: 'settings',
    guard: 'login',
  },
  PageProductSettingsWorkspaces: {
    path: '/suite/product/workspaces',
    title: defineMessage({ defaultMessage: 'Locations' }),
    look: 'settings',
  },
  PageUpdatesMain: {
    path: '/suite/updates',
    title: defineMessage({ id: 'suite-page-product-updates-title', defaultMessage: 'Product Updates' }),
    look: 'view',
  },
  ModalProductPrivacyEdit: {},
  ModalProductSettingsAppearanceEdit: {},
  ModalProductSettingsEdit: {},
  ModalProductTermsEdit: {},
} as const satisfies Screens;
