import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const productScreens = {
  PageProductSettingsAPI: {
    path: '/suite/product/api',
    title: defineMessage({ defaultMessage: 'API Credentials' }),
  },
  PageProductSettingsAppearance: {
    path: '/suite/product/appearance',
    title: defineMessage({ defaultMessage: 'Appearance' }),
  },
  PageProductSettingsGeneral: {
    path: '/suite/product/general',
    title: defineMessage({ defaultMessage: 'General' }),
  },
  PageProductSettingsMain: {
    path: '/suite/product',
    title: defineMessage({ id: 'suite-page-product-settings-main-title', defaultMessage: 'Product Settings' }),
  },
  PageProductSettingsMobileApps: {
    path: '/suite/product/mobile_apps',
    title: defineMessage({ defaultMessage: 'Mobile Apps' }),
    guard: 'login',
  },
  PageProductSettingsWorkspaces: {
    path: '/suite/product/workspaces',
    title: defineMessage({ defaultMessage: 'Locations' }),
  },
  PageUpdatesMain: {
    path: '/suite/updates',
    title: defineMessage({ id: 'suite-page-product-updates-title', defaultMessage: 'Product Updates' }),
  },
  ModalProductPrivacyEdit: {},
  ModalProductSettingsAppearanceEdit: {},
  ModalProductSettingsEdit: {},
  ModalProductTermsEdit: {},
} as const satisfies Screens;
