import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

export const messagingScreens = {
  PageOrganizationSettingsIntegrationsGoogle: {
    path: '/suite/organizations/:organizationId/settings/integrations/google',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageOrganizationSettingsIntegrationsMailchimp: {
    path: '/suite/organizations/:organizationId/settings/integrations/mailchimp',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageProductSettingsIntegrationIntercom: {
    path: '/suite/product/integrations/intercom',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageProductSettingsIntegrationTwilio: {
    path: '/suite/product/integrations/twilio',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  PageProductSettingsIntegrationZendesk: {
    path: '/suite/product/integrations/zendesk',
    title: defineMessage({ defaultMessage: 'Integration' }),
  },
  ModalProductSettingsIntegrationIntercomEdit: {},
  ModalProductSettingsIntegrationTwilioConnect: {},
  ModalProductSettingsIntegrationTwilioUpdate: {},
  ModalProductSettingsIntegrationZendeskEdit: {},
  ModalSettingsIntegrationGoogleUpdate: {},
  ModalSettingsIntegrationMailchimpUpdate: {},
} as const satisfies Screens;
