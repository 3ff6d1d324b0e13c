import type { PaymentType } from './types';

const isOneOf =
  (...types: readonly PaymentType[]) =>
  (type: PaymentType | null | undefined) =>
    type !== undefined && type !== null && types.includes(type);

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
