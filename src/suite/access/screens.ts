/*
 * Describes a group of screens as plain data, keyed by screen name. Entries with a `path` also
 * carry a title and a look, while the modals are empty objects without an address of their own.
 * Titles are message descriptors, which `defineMessage` returns unformatted, so the text can be
 * chosen for a language when it is shown.
 */
import { defineMessage } from 'react-intl';
import type { Screens } from '../../navigation/types';

/**
 * `satisfies` checks the table against `Screens` while `as const` keeps each name, path and look
 * as a literal type. Segments that start with a colon are filled in per visit: the community
 * printing page names its member by `:membershipSelectedId`, whereas the membership one takes only
 * the organization. The five integration pages share one title and differ by the last segment of
 * their path.
 */
export const accessScreens = {
  PageOrganizationAccessKisi: {
    path: '/suite/organizations/:organizationId/access',
    title: defineMessage({ defaultMessage: 'Access' }),
    look: 'largeTitleView',
  },
  PageOrganizationCommunityUserPrintedPages: {
    path: '/suite/organizations/:organizationId/community/users/:membershipSelectedId/printers',
    title: defineMessage({ defaultMessage: 'Printing' }),
    look: 'settings',
  },
  PageOrganizationMembershipUserPrintedPages: {
    path: '/suite/organizations/:organizationId/membership/member/printers',
    title: defineMessage({ defaultMessage: 'Printing' }),
    look: 'settings',
  },
  PageOrganizationSettingsIntegrationsEzeep: {
    path: '/suite/organizations/:organizationId/settings/integrations/ezeep',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  PageOrganizationSettingsIntegrationsIronWifi: {
    path: '/suite/organizations/:organizationId/settings/integrations/ironwifi',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  PageOrganizationSettingsIntegrationsKisi: {
    path: '/suite/organizations/:organizationId/settings/integrations/kisi',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  PageOrganizationSettingsIntegrationsProxy: {
    path: '/suite/organizations/:organizationId/settings/integrations/proxy',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
  },
  PageOrganizationSettingsIntegrationsSaltoKS: {
    path: '/suite/organizations/:organizationId/settings/integrations/saltoks',
    title: defineMessage({ defaultMessage: 'Integration' }),
    look: 'view',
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
