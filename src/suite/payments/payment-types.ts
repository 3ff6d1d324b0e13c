import { defineMessage, type TypedMessageDescriptor } from 'react-intl';
import type { PaymentType } from './types';

interface Way {
  /** The gateway's own page, on which it is paid, can keep the card for later payments. */
  canSave?: true;
  /** What a checkout calls it; a saved card or account has a name of its own. */
  label?: TypedMessageDescriptor;
  kind: 'bill' | 'credits' | 'external' | 'free' | 'gateway' | 'savedCard' | 'someCard';
}

const money = defineMessage({ defaultMessage: 'Money' });

/** Every way to pay. */
const ways: Record<PaymentType, Way> = {
  PAYMENT_TYPE_CARD: { kind: 'someCard' },
  PAYMENT_TYPE_CHARGE_CARD: { kind: 'bill', label: defineMessage({ defaultMessage: 'Company Bill' }) },
  PAYMENT_TYPE_CREDITS_COMPANY: { kind: 'credits', label: defineMessage({ defaultMessage: 'Company Credits' }) },
  PAYMENT_TYPE_CREDITS_PERSONAL: { kind: 'credits', label: defineMessage({ defaultMessage: 'Personal Credits' }) },
  PAYMENT_TYPE_EXTERNAL: { kind: 'external', label: defineMessage({ defaultMessage: 'External Payment' }) },
  PAYMENT_TYPE_FLOW: { kind: 'gateway', label: money },
  PAYMENT_TYPE_FREE: { kind: 'free', label: defineMessage({ defaultMessage: 'Free' }) },
  PAYMENT_TYPE_KAKAOPAY: { kind: 'gateway', label: defineMessage({ defaultMessage: 'KakaoPay' }) },
  PAYMENT_TYPE_PAYBOX: { kind: 'gateway', label: money },
  PAYMENT_TYPE_STRIPE: { canSave: true, kind: 'gateway', label: money },
  PAYMENT_TYPE_STRIPE_CARD: { kind: 'savedCard' },
  PAYMENT_TYPE_USER_BILL: { kind: 'bill', label: defineMessage({ defaultMessage: 'Personal Bill' }) },
  PAYMENT_TYPE_WAYFORPAY: { canSave: true, kind: 'gateway', label: money },
  PAYMENT_TYPE_WAYFORPAY_CARD: { kind: 'savedCard' },
};

/** Nothing for a type that the service has learnt since this app was built. */
const getWay = (type: PaymentType | null | undefined): Way | undefined =>
  type && Object.hasOwn(ways, type) ? ways[type] : undefined;

export const getPaymentTypeLabel = (type: PaymentType) => getWay(type)?.label;

const isOfKind =
  (...kinds: readonly Way['kind'][]) =>
  (type: PaymentType | null | undefined): boolean => {
    const way = getWay(type);
    return way !== undefined && kinds.includes(way.kind);
  };

export const paymentTypeIsCredits = isOfKind('credits');
export const paymentTypeIsBill = isOfKind('bill');
export const paymentTypeIsExternal = isOfKind('external');
export const paymentTypeIsCard = isOfKind('gateway', 'savedCard', 'someCard');
/** Paid on a gateway's own page, which opens in the payment window. */
export const paymentTypeIsGateway = isOfKind('gateway');
export const paymentTypeIsMoney = isOfKind('bill', 'external', 'gateway', 'savedCard', 'someCard');
/** Records can say that they were paid by some card, but no checkout takes such a payment. */
export const paymentTypeIsOffered = isOfKind('bill', 'credits', 'external', 'free', 'gateway', 'savedCard');

export const paymentTypeIsSavable = (type: PaymentType | null | undefined) => getWay(type)?.canSave === true;

interface TypedPrice {
  paymentType: PaymentType | null | undefined;
  /** Nothing when what was typed is no number. */
  price: number | undefined;
}

/** Only credits are looked at: they can't pay for nothing. */
export const paymentTypeCreditsIsPriceValid = ({ paymentType, price = Number.NaN }: TypedPrice) =>
  !paymentTypeIsCredits(paymentType) || price > 0;

/** Only money is looked at: an administrator may set a price of zero. */
export const paymentTypeMoneyIsPriceValid = ({ paymentType, price = Number.NaN }: TypedPrice) =>
  !paymentTypeIsMoney(paymentType) || price >= 0;
