import { paymentTypeIsCredits } from './payment-types';
import type { PaymentOption } from './types';

/** The option that a checkout starts with: whatever is free, else the first that isn't an empty credit account. */
export const getPaymentMethodDefault = (options: readonly PaymentOption[]): PaymentOption | undefined =>
  options.find(({ type }) => type === 'PAYMENT_TYPE_FREE') ??
  options.find(({ balance, type }) => !(paymentTypeIsCredits(type) && balance === 0)) ??
  options[0];
