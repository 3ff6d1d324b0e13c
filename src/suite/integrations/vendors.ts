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
} from '../../components/icons/brands';
import type { OrganizationIntegrations } from '../organizations/types';

interface LocationVendorRow {
  Icon: ComponentType<{ size: number }>;
  /** The service may know of an account that the location's record doesn't name yet. */
  isAlwaysAsked?: boolean;
  name: string;
  statusField: Extract<keyof OrganizationIntegrations, `${string}ConnectionStatus`>;
  syncField?: Extract<keyof OrganizationIntegrations, `${string}SyncStatus`>;
}

/** The outside services that a location can work with. Their names are their own, in every language. */
export const locationVendors = {
  ezeep: {
    Icon: IconEzeep,
    isAlwaysAsked: true,
    name: 'ezeep',
    statusField: 'ezeepConnectionStatus',
    syncField: 'ezeepSyncStatus',
  },
  flow: { Icon: IconFlow, name: 'Flow', statusField: 'flowConnectionStatus' },
  google: { Icon: IconGoogle, isAlwaysAsked: true, name: 'Google', statusField: 'googleConnectionStatus' },
  ironwifi: { Icon: IconIronWifi, name: 'IronWiFi', statusField: 'iwConnectionStatus' },
  kakaopay: { Icon: IconKakaoPay, name: 'KakaoPay', statusField: 'kakaopayConnectionStatus' },
  kisi: { Icon: IconKisi, isAlwaysAsked: true, name: 'Kisi', statusField: 'kisiConnectionStatus' },
  mailchimp: {
    Icon: IconMailchimp,
    isAlwaysAsked: true,
    name: 'Mailchimp',
    statusField: 'mailchimpConnectionStatus',
    syncField: 'mailchimpSyncStatus',
  },
  paybox: { Icon: IconPayBox, name: 'PayBox', statusField: 'payboxConnectionStatus' },
  proxy: { Icon: IconProxy, name: 'Proxy', statusField: 'proxyConnectionStatus' },
  saltoks: {
    Icon: IconSaltoKs,
    isAlwaysAsked: true,
    name: 'SALTO KS',
    statusField: 'saltoKSConnectionStatus',
    syncField: 'saltoKSSyncStatus',
  },
  stripe: { Icon: IconStripe, name: 'Stripe', statusField: 'stripeConnectionStatus' },
  wayforpay: { Icon: IconWayForPay, name: 'WayForPay', statusField: 'wayforpayConnectionStatus' },
} as const satisfies Record<string, LocationVendorRow>;

/** Those that a whole network works with. */
export const networkVendors = {
  intercom: { Icon: IconIntercom, name: 'Intercom', statusField: 'intercomConnectionStatus' },
  twilio: { Icon: IconTwilio, name: 'Twilio', statusField: 'twilioConnectionStatus' },
  zendesk: { Icon: IconZendesk, name: 'Zendesk', statusField: 'zendeskConnectionStatus' },
} as const;

export type LocationVendor = keyof typeof locationVendors;

/** What a page shows of the vendor that it is about. */
export type Vendor = Pick<LocationVendorRow, 'Icon' | 'isAlwaysAsked' | 'name'>;
