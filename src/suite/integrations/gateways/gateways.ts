/*
 * Describes as data the gateways that are connected by keys. GatewayConnect builds its form from
 * an entry's fields, GatewayPage lists the fields without isSecret, and both the page and
 * GatewayUpdate look for hasRefunds. The flags on GatewayAccount say what is switched on for a
 * connected account. Stripe shares those flags through StripeAccount but has no entry here, as it
 * is connected by an outside log-in.
 */
import { defineMessage, type TypedMessageDescriptor } from 'react-intl';
import type { KeyField } from '../ConnectForm';
import type { IntegrationAccount } from '../types';

/** What members may pay for through a gateway. */
export interface GatewayAccount extends IntegrationAccount {
  /**
   * Shown as Bills. A missing flag, here and below, counts as off: getPayments turns it into
   * false, and the rows read Off.
   */
  chargeCardEnabled?: boolean;
  creditsEnabled?: boolean;
  deskBookingEnabled?: boolean;
  eventEnabled?: boolean;
  /**
   * Stands apart from the other flags: it is in neither payments nor getPayments, so GatewayUpdate
   * adds it to its form and usePaymentRows adds its row when asked.
   */
  refundEnabled?: boolean;
  roomBookingEnabled?: boolean;
  /**
   * Shown as Shop.
   */
  serviceEnabled?: boolean;
}

/**
 * Both hasRefunds and a field's isSecret are tested with the in operator, so presence alone
 * counts: an entry with hasRefunds set to false would still show refunds. To say no, leave the
 * property out.
 */
interface Gateway {
  /**
   * A descriptor and not a text, as the entries are made outside React, where there is no intl.
   * Components format it when they render.
   */
  description: TypedMessageDescriptor;
  /** What the account is connected by. Secrets aren't shown again. */
  fields: readonly KeyField[];
  /** It gives back by itself what was paid for something canceled. */
  hasRefunds?: boolean;
}

/**
 * Both Flow fields point here.
 */
const flowHelp = 'https://www.flow.cl/docs/api.html#section/Introduccion/Autenticacion-y-Seguridad';
/**
 * For the login and the secret key. The domain name field has no help link.
 */
const wayForPayHelp = 'https://help.wayforpay.com/uk/view/3342958';

/** The gateways that are connected by the keys which they gave to the merchant. */
export const gateways = {
  flow: {
    description: defineMessage({
      defaultMessage:
        'Flow is an online payment gateway available in Chile. It supports WebPay, Multicaja, MACH, Khipu, and other popular payment methods. Users can make one-time purchases with Flow.',
    }),
    fields: [
      {
        helpUrl: flowHelp,
        key: 'apiKey',
        label: 'API Key',
        textHelper: defineMessage({ defaultMessage: 'API Key is required to authenticate in Flow API.' }),
      },
      {
        helpUrl: flowHelp,
        isSecret: true,
        key: 'secretKey',
        label: 'Secret Key',
        textHelper: defineMessage({ defaultMessage: 'Secret Key is required to sign API requests.' }),
      },
    ],
  },
  kakaopay: {
    description: defineMessage({
      defaultMessage:
        'KakaoPay is one of the most popular digital wallets in Korea. It supports credit and debit cards, as well as bank accounts. Users can make one-time purchases with KakaoPay.',
    }),
    fields: [
      {
        isSecret: true,
        key: 'adminKey',
        label: 'Admin Key',
        textHelper: defineMessage({
          defaultMessage: 'Admin Key is required to call KakaoPay APIs. Get it in your Kakao Developers account.',
        }),
      },
      {
        key: 'cid',
        label: 'CID',
        textHelper: defineMessage({
          defaultMessage: 'CID is your 10-digit merchant code issued when you sign up for KakaoPay.',
        }),
      },
    ],
    hasRefunds: true,
  },
  paybox: {
    description: defineMessage({
      defaultMessage:
        'PayBox is an online payment gateway available in Kazakhstan, Russia, Kyrgyzstan, and Uzbekistan. It supports payment cards, Apple Pay, internet banking, cash terminals, and other payment methods depending on the country. Users can make one-time purchases with PayBox.',
    }),
    fields: [
      {
        key: 'merchantId',
        label: 'Merchant ID',
        textHelper: defineMessage({
          defaultMessage: 'Merchant ID identifies your account. Find it in your PayBox store settings.',
        }),
      },
      {
        isSecret: true,
        key: 'secretKey',
        label: 'Secret Key',
        textHelper: defineMessage({
          defaultMessage:
            'Secret Key (for receiving payments) is required to sign API requests. Find it in your PayBox store settings.',
        }),
      },
    ],
  },
  wayforpay: {
    description: defineMessage({
      defaultMessage:
        'WayForPay is an online payment gateway available in Ukraine. It supports payment cards, Apple Pay, Google Pay, Privat24, cash terminals, and other popular payment methods. Users can make one-time purchases and securely save their cards for recurring payments.',
    }),
    fields: [
      {
        helpUrl: wayForPayHelp,
        key: 'merchantAccount',
        label: 'Merchant Login',
        textHelper: defineMessage({ defaultMessage: 'Merchant Login is required to identify your account.' }),
      },
      {
        key: 'merchantDomainName',
        label: 'Merchant Domain Name',
        textHelper: defineMessage({
          defaultMessage: 'Merchant Domain Name is your root domain like example.com.',
        }),
      },
      {
        helpUrl: wayForPayHelp,
        isSecret: true,
        key: 'merchantSecretKey',
        label: 'Merchant Secret Key',
        textHelper: defineMessage({ defaultMessage: 'Merchant Secret Key is required to sign API requests.' }),
      },
    ],
  },
} as const satisfies Record<string, Gateway>;

/**
 * Follows the entries above, so a new gateway widens it. The new key then also needs a name in
 * modalNames, an entry in locationVendors for PaymentSwitches, and its page and modals in screens.
 */
export type GatewayKey = keyof typeof gateways;
