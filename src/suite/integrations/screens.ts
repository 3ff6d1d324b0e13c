import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const integrationScreens = {
  PageOrganizationSettingsIntegrationsFlow: {
    path: '/suite/organizations/:organizationId/settings/integrations/flow',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  PageOrganizationSettingsIntegrationsKakaoPay: {
    path: '/suite/organizations/:organizationId/settings/integrations/kakaopay',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  PageOrganizationSettingsIntegrationsPayBox: {
    path: '/suite/organizations/:organizationId/settings/integrations/paybox',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  PageOrganizationSettingsIntegrationsStripe: {
    path: '/suite/organizations/:organizationId/settings/integrations/stripe',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  PageOrganizationSettingsIntegrationsWayForPay: {
    path: '/suite/organizations/:organizationId/settings/integrations/wayforpay',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  ModalSettingsIntegrationFlowConnect: {},
  ModalSettingsIntegrationFlowUpdate: {},
  ModalSettingsIntegrationKakaoPayConnect: {},
  ModalSettingsIntegrationKakaoPayUpdate: {},
  ModalSettingsIntegrationPayBoxConnect: {},
  ModalSettingsIntegrationPayBoxUpdate: {},
  ModalSettingsIntegrationStripeUpdate: {},
  ModalSettingsIntegrationWayForPayConnect: {},
  ModalSettingsIntegrationWayForPayUpdate: {},
} as const satisfies Screens;
