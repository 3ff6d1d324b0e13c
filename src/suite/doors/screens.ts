import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const doorScreens = {
  PageOrganizationAccessKisi: {
    load: () => import('./PageOrganizationAccessKisi'),
    path: '/suite/organizations/:organizationId/access',
    title: defineMessage({ defaultMessage: 'Access' }),
    hasLargeTitle: true,
  },
  PageOrganizationCommunityUserPrintedPages: {
    load: () => import('./PageOrganizationCommunityUserPrintedPages'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/printers',
    title: defineMessage({ defaultMessage: 'Printing' }),
  },
  PageOrganizationMembershipUserPrintedPages: {
    load: () => import('./PageOrganizationMembershipUserPrintedPages'),
    path: '/suite/organizations/:organizationId/membership/member/printers',
    title: defineMessage({ defaultMessage: 'Printing' }),
  },
  PageOrganizationSettingsIntegrationsEzeep: {
    path: '/suite/organizations/:organizationId/settings/integrations/ezeep',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsIronWifi: {
    path: '/suite/organizations/:organizationId/settings/integrations/ironwifi',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsKisi: {
    path: '/suite/organizations/:organizationId/settings/integrations/kisi',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsProxy: {
    path: '/suite/organizations/:organizationId/settings/integrations/proxy',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsSaltoKS: {
    path: '/suite/organizations/:organizationId/settings/integrations/saltoks',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  ModalSettingsIntegrationEzeepConnect: {},
  ModalSettingsIntegrationEzeepUpdate: {},
  ModalSettingsIntegrationIronWifiCaptivePortalConnect: {},
  ModalSettingsIntegrationIronWifiCaptivePortalUpdate: {},
  ModalSettingsIntegrationIronWifiConnect: {},
  ModalSettingsIntegrationKisiConnect: {},
  ModalSettingsIntegrationKisiUpdate: {},
  ModalSettingsIntegrationProxyConnect: {},
  ModalSettingsIntegrationProxyUpdate: {},
  ModalSettingsIntegrationSaltoKSUpdate: {},
} as const satisfies Screens;
