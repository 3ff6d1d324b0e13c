import type { PaymentType } from './types';

const isOneOf =
  (...types: readonly PaymentType[]) =>
  (type: PaymentType | null | undefined): boolean =>
    type !== undefined && type !== null && types.includes(type);

export const paymentTypeIsCredits = isOneOf('PAYMENT_TYPE_CREDITS_COMPANY', 'PAYMENT_TYPE_CREDITS_PERSONAL');

export const paymentTypeIsCard = isOneOf(
  'PAYMENT_TYPE_CARD',
  'PAYMENT_TYPE_FLOW',
  'PAYMENT_TYPE_KAKAOPAY',
  'PAYMENT_TYPE_PAYBOX',
  'PAYMENT_TYPE_STRIPE',
  'PAYMENT_TYPE_STRIPE_CARD',
  'PAYMENT_TYPE_WAYFORPAY',
  'PAYMENT_TYPE_WAYFORPAY_CARD',
);

/** Paid on a gateway's own page, which opens in the payment window. */
export const paymentTypeIsGateway = isOneOf(
  'PAYMENT_TYPE_FLOW',
  'PAYMENT_TYPE_KAKAOPAY',
  'PAYMENT_TYPE_PAYBOX',
  'PAYMENT_TYPE_STRIPE',
  'PAYMENT_TYPE_WAYFORPAY',
);

/** The gateway's page can keep the card for later payments. */
export const paymentTypeIsSavable = isOneOf('PAYMENT_TYPE_STRIPE', 'PAYMENT_TYPE_WAYFORPAY');

export const paymentTypeIsBill = isOneOf('PAYMENT_TYPE_CHARGE_CARD', 'PAYMENT_TYPE_USER_BILL');
export const paymentTypeIsExternal = isOneOf('PAYMENT_TYPE_EXTERNAL');

export const paymentTypeIsMoney = (type: PaymentType | null | undefined) =>
  paymentTypeIsCard(type) || paymentTypeIsBill(type) || paymentTypeIsExternal(type);

/**
 * Records can say that they were paid by card, but no checkout takes such a payment; nor one of a type that the service
 * has learnt since this app was built.
 */
export const paymentTypeIsOffered = (type: PaymentType) =>
  type !== 'PAYMENT_TYPE_CARD' &&
  (type === 'PAYMENT_TYPE_FREE' || paymentTypeIsCredits(type) || paymentTypeIsMoney(type));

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
