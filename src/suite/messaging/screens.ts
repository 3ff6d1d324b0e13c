/*
 * Registers the messaging screens under the names by which they are opened. Pages carry a path, a
 * title and the groups that may enter, while modals have none of the paths or access lists and are
 * opened from pages by name. Each entry loads its component on demand. Renaming a key means
 * changing the openModal calls that use it.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * Titles are message descriptors, not finished strings, because this module runs outside any
 * component and has no intl to translate with.
 */
const title = defineMessage({ defaultMessage: 'Integration' });
const titleConnect = defineMessage({ defaultMessage: 'Connect Account' });
const titleUpdate = defineMessage({ defaultMessage: 'Edit Account' });

/**
 * The check against Screens keeps the exact literal types, so screen names and paths stay known to
 * the compiler instead of widening to string.
 */
export const messagingScreens = {
  PageOrganizationSettingsIntegrationsGoogle: {
    access: ['admins'],
    // The import sits inside a function, so the module is fetched when the screen is first loaded
    // and not when this table is read.
    load: () => import('./google/PageOrganizationSettingsIntegrationsGoogle'),
    path: '/suite/organizations/:organizationId/settings/integrations/google',
    query: ['credentials'],
    title,
  },
  PageOrganizationSettingsIntegrationsMailchimp: {
    access: ['admins'],
    load: () => import('./mailchimp/PageOrganizationSettingsIntegrationsMailchimp'),
    path: '/suite/organizations/:organizationId/settings/integrations/mailchimp',
    query: ['credentials'],
    title,
  },
  PageProductSettingsIntegrationIntercom: {
    access: ['networkStaff'],
    load: () => import('./network/PageProductSettingsIntegrationIntercom'),
    path: '/suite/product/integrations/intercom',
    title,
  },
  PageProductSettingsIntegrationTwilio: {
    access: ['networkStaff'],
    load: () => import('./twilio/PageProductSettingsIntegrationTwilio'),
    path: '/suite/product/integrations/twilio',
    title,
  },
  PageProductSettingsIntegrationZendesk: {
    access: ['networkStaff'],
    load: () => import('./network/PageProductSettingsIntegrationZendesk'),
    path: '/suite/product/integrations/zendesk',
    title,
  },
  ModalProductSettingsIntegrationIntercomEdit: {
    // No fixed title, since the same modal serves both connecting and editing; the page passes a
    // titleText with the other parameters when it opens it.
    load: () => import('./network/ModalProductSettingsIntegrationIntercomEdit'),
  },
  ModalProductSettingsIntegrationTwilioConnect: {
    load: () => import('./twilio/ModalProductSettingsIntegrationTwilioConnect'),
    title: titleConnect,
  },
  ModalProductSettingsIntegrationTwilioUpdate: {
    load: () => import('./twilio/ModalProductSettingsIntegrationTwilioUpdate'),
    title: titleUpdate,
  },
  ModalProductSettingsIntegrationZendeskEdit: {
    load: () => import('./network/ModalProductSettingsIntegrationZendeskEdit'),
  },
  ModalSettingsIntegrationGoogleUpdate: {
    load: () => import('./google/ModalSettingsIntegrationGoogleUpdate'),
    title: titleUpdate,
  },
  ModalSettingsIntegrationMailchimpUpdate: {
    load: () => import('./mailchimp/ModalSettingsIntegrationMailchimpUpdate'),
    title: titleUpdate,
  },
} as const satisfies Screens;
