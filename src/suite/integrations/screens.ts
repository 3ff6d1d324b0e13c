/*
 * Lists the integration pages and the modals that connect or edit an account, with the title of
 * each and how to load its code. Pages have a path and are open to administrators only; modals
 * have neither entry. Most of the gateways' screens come out of one shared module, the Stripe ones
 * out of modules of their own, and nothing is imported before a screen is loaded.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

const title = defineMessage({ defaultMessage: 'Integration' });
const titleConnect = defineMessage({ defaultMessage: 'Connect Account' });
const titleUpdate = defineMessage({ defaultMessage: 'Edit Account' });

/**
 * A type only, which vanishes when compiled and so doesn't pull the module in early.
 */
type GatewayScreens = typeof import('./gateways/screens');

/**
 * Wraps a named export as the default one, which is the shape that a plain import of a screen
 * module has. The name is checked against the module's exports, and the component keeps its own
 * props.
 */
const loadGateway =
  <Name extends keyof GatewayScreens>(name: Name) =>
  async (): Promise<{ default: GatewayScreens[Name] }> => ({ default: (await import('./gateways/screens'))[name] });

/**
 * The entries stay literal, so paths and names can be used as types, and are still checked against
 * what navigation expects.
 */
export const integrationScreens = {
  PageOrganizationSettingsIntegrationsFlow: {
    access: ['admins'],
    load: loadGateway('PageOrganizationSettingsIntegrationsFlow'),
    path: '/suite/organizations/:organizationId/settings/integrations/flow',
    title,
  },
  PageOrganizationSettingsIntegrationsKakaoPay: {
    access: ['admins'],
    load: loadGateway('PageOrganizationSettingsIntegrationsKakaoPay'),
    path: '/suite/organizations/:organizationId/settings/integrations/kakaopay',
    title,
  },
  PageOrganizationSettingsIntegrationsPayBox: {
    access: ['admins'],
    load: loadGateway('PageOrganizationSettingsIntegrationsPayBox'),
    path: '/suite/organizations/:organizationId/settings/integrations/paybox',
    title,
  },
  PageOrganizationSettingsIntegrationsStripe: {
    access: ['admins'],
    // The module's default export is the page, so no wrapping is needed. This is the one page here
    // that declares a query parameter.
    load: () => import('./PageOrganizationSettingsIntegrationsStripe'),
    path: '/suite/organizations/:organizationId/settings/integrations/stripe',
    query: ['credentials'],
    title,
  },
  PageOrganizationSettingsIntegrationsWayForPay: {
    access: ['admins'],
    load: loadGateway('PageOrganizationSettingsIntegrationsWayForPay'),
    path: '/suite/organizations/:organizationId/settings/integrations/wayforpay',
    title,
  },
  ModalSettingsIntegrationFlowConnect: {
    load: loadGateway('ModalSettingsIntegrationFlowConnect'),
    title: titleConnect,
  },
  ModalSettingsIntegrationFlowUpdate: { load: loadGateway('ModalSettingsIntegrationFlowUpdate'), title: titleUpdate },
  ModalSettingsIntegrationKakaoPayConnect: {
    load: loadGateway('ModalSettingsIntegrationKakaoPayConnect'),
    title: titleConnect,
  },
  ModalSettingsIntegrationKakaoPayUpdate: {
    load: loadGateway('ModalSettingsIntegrationKakaoPayUpdate'),
    title: titleUpdate,
  },
  ModalSettingsIntegrationPayBoxConnect: {
    load: loadGateway('ModalSettingsIntegrationPayBoxConnect'),
    title: titleConnect,
  },
  ModalSettingsIntegrationPayBoxUpdate: {
    load: loadGateway('ModalSettingsIntegrationPayBoxUpdate'),
    title: titleUpdate,
  },
  ModalSettingsIntegrationStripeUpdate: {
    load: () => import('./ModalSettingsIntegrationStripeUpdate'),
    title: titleUpdate,
  },
  ModalSettingsIntegrationWayForPayConnect: {
    load: loadGateway('ModalSettingsIntegrationWayForPayConnect'),
    title: titleConnect,
  },
  ModalSettingsIntegrationWayForPayUpdate: {
    load: loadGateway('ModalSettingsIntegrationWayForPayUpdate'),
    title: titleUpdate,
  },
} as const satisfies Screens;
