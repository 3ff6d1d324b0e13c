/*
 * Maps short vendor keys to what the pages need in order to present an outside service: an icon, a
 * name, a settings page and the names of the record fields that tell its state. The tables hold no
 * statuses themselves; a row names a field, and whoever reads the row looks the value up in an
 * organization's record. The location table is checked against a row type yet keeps its literal
 * types, so its keys can serve as a union. The network table goes without that check, and its
 * pages begin with another prefix.
 */
import type { ComponentType } from 'react';
import {
  IconEzeep,
  IconFlow,
  IconGoogle,
  IconIntercom,
  IconIronWifi,
  IconKakaoPay,
  IconKisi,
  IconMailchimp,
  IconPayBox,
  IconProxy,
  IconSaltoKs,
  IconStripe,
  IconTwilio,
  IconWayForPay,
  IconZendesk,
} from '@/components/icons/brands';
import type { OrganizationIntegrations } from '@/suite/organizations/types';

/**
 * `satisfies` checks each location row against this shape without widening it, so
 * `locationVendors.flow.statusField` stays the literal 'flowConnectionStatus'. A row that leaves
 * out an optional field lacks the property in its own type too; code that picks a row by a
 * variable key has to treat it as this type before it can read `syncField` or `isAlwaysAsked`.
 */
interface LocationVendorRow {
  Icon: ComponentType<{ size: number }>;
  /** The service may know of an account that the location's record doesn't name yet. */
  isAlwaysAsked?: boolean;
  name: string;
  /**
   * The type checks the prefix only; whatever ending follows it passes here.
   */
  page: `PageOrganizationSettingsIntegrations${string}`;
  /**
   * Must be spelled out for each vendor, since it can't be derived from the key: `ironwifi` goes
   * with 'iwConnectionStatus' and `saltoks` with 'saltoKSConnectionStatus'.
   */
  statusField: Extract<keyof OrganizationIntegrations, `${string}ConnectionStatus`>;
  /**
   * Left out where a vendor has no sync state to show, as with `flow`; readers must expect
   * undefined.
   */
  syncField?: Extract<keyof OrganizationIntegrations, `${string}SyncStatus`>;
}

/** The outside services that a location can work with. Their names are their own, in every language. */
export const locationVendors = {
  ezeep: {
    Icon: IconEzeep,
    isAlwaysAsked: true,
    name: 'ezeep',
    page: 'PageOrganizationSettingsIntegrationsEzeep',
    statusField: 'ezeepConnectionStatus',
    syncField: 'ezeepSyncStatus',
  },
  flow: {
    Icon: IconFlow,
    name: 'Flow',
    page: 'PageOrganizationSettingsIntegrationsFlow',
    statusField: 'flowConnectionStatus',
  },
  google: {
    Icon: IconGoogle,
    isAlwaysAsked: true,
    name: 'Google',
    page: 'PageOrganizationSettingsIntegrationsGoogle',
    statusField: 'googleConnectionStatus',
  },
  ironwifi: {
    Icon: IconIronWifi,
    name: 'IronWiFi',
    page: 'PageOrganizationSettingsIntegrationsIronWifi',
    statusField: 'iwConnectionStatus',
  },
  kakaopay: {
    Icon: IconKakaoPay,
    name: 'KakaoPay',
    page: 'PageOrganizationSettingsIntegrationsKakaoPay',
    statusField: 'kakaopayConnectionStatus',
  },
  kisi: {
    Icon: IconKisi,
    isAlwaysAsked: true,
    name: 'Kisi',
    page: 'PageOrganizationSettingsIntegrationsKisi',
    statusField: 'kisiConnectionStatus',
  },
  mailchimp: {
    Icon: IconMailchimp,
    isAlwaysAsked: true,
    name: 'Mailchimp',
    page: 'PageOrganizationSettingsIntegrationsMailchimp',
    statusField: 'mailchimpConnectionStatus',
    syncField: 'mailchimpSyncStatus',
  },
  paybox: {
    Icon: IconPayBox,
    name: 'PayBox',
    page: 'PageOrganizationSettingsIntegrationsPayBox',
    statusField: 'payboxConnectionStatus',
  },
  proxy: {
    Icon: IconProxy,
    name: 'Proxy',
    page: 'PageOrganizationSettingsIntegrationsProxy',
    statusField: 'proxyConnectionStatus',
  },
  saltoks: {
    Icon: IconSaltoKs,
    isAlwaysAsked: true,
    name: 'SALTO KS',
    page: 'PageOrganizationSettingsIntegrationsSaltoKS',
    statusField: 'saltoKSConnectionStatus',
    syncField: 'saltoKSSyncStatus',
  },
  stripe: {
    Icon: IconStripe,
    name: 'Stripe',
    page: 'PageOrganizationSettingsIntegrationsStripe',
    statusField: 'stripeConnectionStatus',
  },
  wayforpay: {
    Icon: IconWayForPay,
    name: 'WayForPay',
    page: 'PageOrganizationSettingsIntegrationsWayForPay',
    statusField: 'wayforpayConnectionStatus',
  },
} as const satisfies Record<string, LocationVendorRow>;

/** Those that a whole network works with. */
export const networkVendors = {
  intercom: {
    Icon: IconIntercom,
    name: 'Intercom',
    page: 'PageProductSettingsIntegrationIntercom',
    statusField: 'intercomConnectionStatus',
  },
  twilio: {
    Icon: IconTwilio,
    name: 'Twilio',
    page: 'PageProductSettingsIntegrationTwilio',
    statusField: 'twilioConnectionStatus',
  },
  zendesk: {
    Icon: IconZendesk,
    name: 'Zendesk',
    page: 'PageProductSettingsIntegrationZendesk',
    statusField: 'zendeskConnectionStatus',
  },
} as const;

/**
 * Follows the table: a new row there adds its key here, and exhaustive uses of this union then
 * stop compiling until they handle it.
 */
export type LocationVendor = keyof typeof locationVendors;

/** What a page shows of the vendor that it is about. */
export type Vendor = Pick<LocationVendorRow, 'Icon' | 'isAlwaysAsked' | 'name'>;
