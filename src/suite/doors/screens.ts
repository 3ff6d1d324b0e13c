/*
 * Lists the screens for doors, printing and their integrations for the navigation: how to load
 * each one, its title, and for pages also who may open them and under which path. Modals have
 * neither `access` nor `path`, since they are opened by name with their props. `as const satisfies
 * Screens` checks the entries and still keeps their literal names and values for other types to
 * build on.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '@/navigation/types';

/**
 * Shared by the five settings pages, so that a change of wording reaches them together.
 */
const title = defineMessage({ defaultMessage: 'Integration' });
/**
 * SALTO KS has no modal with this title, because its page connects by a log-in outside the app's
 * modals.
 */
const titleConnect = defineMessage({ defaultMessage: 'Connect Account' });
const titleUpdate = defineMessage({ defaultMessage: 'Edit Account' });

/**
 * The keys are the names that `openModal` and `ScreenProps` use, so a renamed key has to be
 * renamed there too. A parameter in a path, such as `:organizationId`, reaches the page as a prop
 * of the same name.
 */
export const doorScreens = {
  PageOrganizationAccessKisi: {
    access: ['signedIn', 'doors'],
    // The import runs only when `load` is called, so listing a screen here doesn't load its
    // module.
    load: () => import('./PageOrganizationAccessKisi'),
    opened: ['AMPLITUDE_ACCESS_KISI_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/access',
    title: defineMessage({ defaultMessage: 'Access' }),
    hasLargeTitle: true,
  },
  PageOrganizationCommunityUserPrintedPages: {
    access: ['admins'],
    load: () => import('./PageOrganizationCommunityUserPrintedPages'),
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/printers',
    title: defineMessage({ defaultMessage: 'Printing' }),
  },
  PageOrganizationMembershipUserPrintedPages: {
    access: ['membership'],
    // The path has a fixed `member` where the administrators' page above has
    // `:membershipSelectedId`, so this page can't learn from its path whose pages to show.
    load: () => import('./PageOrganizationMembershipUserPrintedPages'),
    opened: ['AMPLITUDE_EVENT_SINDOH_PRINTED_PAGES_OPENED', 'networkId', 'organizationId'],
    path: '/suite/organizations/:organizationId/membership/member/printers',
    title: defineMessage({ defaultMessage: 'Printing' }),
  },
  PageOrganizationSettingsIntegrationsEzeep: {
    access: ['admins'],
    load: () => import('./ezeep/PageOrganizationSettingsIntegrationsEzeep'),
    path: '/suite/organizations/:organizationId/settings/integrations/ezeep',
    title,
  },
  PageOrganizationSettingsIntegrationsIronWifi: {
    access: ['admins'],
    load: () => import('./ironwifi/PageOrganizationSettingsIntegrationsIronWifi'),
    path: '/suite/organizations/:organizationId/settings/integrations/ironwifi',
    title,
  },
  PageOrganizationSettingsIntegrationsKisi: {
    access: ['admins'],
    load: () => import('./kisi/PageOrganizationSettingsIntegrationsKisi'),
    path: '/suite/organizations/:organizationId/settings/integrations/kisi',
    title,
  },
  PageOrganizationSettingsIntegrationsProxy: {
    access: ['admins'],
    load: () => import('./proxy/PageOrganizationSettingsIntegrationsProxy'),
    path: '/suite/organizations/:organizationId/settings/integrations/proxy',
    title,
  },
  PageOrganizationSettingsIntegrationsSaltoKS: {
    access: ['admins'],
    // `query` names what the page takes besides the path: without `credentials` here, the page
    // would have none to hand to its log-in.
    load: () => import('./saltoks/PageOrganizationSettingsIntegrationsSaltoKS'),
    path: '/suite/organizations/:organizationId/settings/integrations/saltoks',
    query: ['credentials'],
    title,
  },
  ModalSettingsIntegrationEzeepConnect: {
    load: () => import('./ezeep/ModalSettingsIntegrationEzeepConnect'),
    title: titleConnect,
  },
  ModalSettingsIntegrationEzeepUpdate: {
    load: () => import('./ezeep/ModalSettingsIntegrationEzeepUpdate'),
    title: titleUpdate,
  },
  ModalSettingsIntegrationIronWifiCaptivePortalConnect: {
    // A captive portal is part of an IronWifi account, not the account itself, so these two modals
    // have titles of their own.
    load: () => import('./ironwifi/ModalSettingsIntegrationIronWifiCaptivePortalConnect'),
    title: defineMessage({ defaultMessage: 'Connect Captive Portal' }),
  },
  ModalSettingsIntegrationIronWifiCaptivePortalUpdate: {
    load: () => import('./ironwifi/ModalSettingsIntegrationIronWifiCaptivePortalUpdate'),
    title: defineMessage({ defaultMessage: 'Update Captive Portal' }),
  },
  ModalSettingsIntegrationIronWifiConnect: {
    load: () => import('./ironwifi/ModalSettingsIntegrationIronWifiConnect'),
    title: titleConnect,
  },
  ModalSettingsIntegrationKisiConnect: {
    load: () => import('./kisi/ModalSettingsIntegrationKisiConnect'),
    title: titleConnect,
  },
  ModalSettingsIntegrationKisiUpdate: {
    load: () => import('./kisi/ModalSettingsIntegrationKisiUpdate'),
    title: titleUpdate,
  },
  ModalSettingsIntegrationProxyConnect: {
    load: () => import('./proxy/ModalSettingsIntegrationProxyConnect'),
    title: titleConnect,
  },
  ModalSettingsIntegrationProxyUpdate: {
    load: () => import('./proxy/ModalSettingsIntegrationProxyUpdate'),
    title: titleUpdate,
  },
  ModalSettingsIntegrationSaltoKSUpdate: {
    // Opened from the page's edit button, and also right after the log-in has connected an
    // account.
    load: () => import('./saltoks/ModalSettingsIntegrationSaltoKSUpdate'),
    title: titleUpdate,
  },
} as const satisfies Screens;
