import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const integrationScreens = {
  PageOrganizationSettingsIntegrationsFlow: {
    path: '/suite/organizations/:organizationId/settings/integrations/flow',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsKakaoPay: {
    path: '/suite/organizations/:organizationId/settings/integrations/kakaopay',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsPayBox: {
    path: '/suite/organizations/:organizationId/settings/integrations/paybox',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsStripe: {
    path: '/suite/organizations/:organizationId/settings/integrations/stripe',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsWayForPay: {
    path: '/suite/organizations/:organizationId/settings/integrations/wayforpay',
    title: defineMessage({ defaultMessage: 'Integration' }),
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
