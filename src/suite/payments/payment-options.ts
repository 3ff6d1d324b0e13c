import { paymentTypeIsCredits } from './payment-types';
import type { PaymentOption } from './types';

const isSameWay = (first: PaymentOption, second: PaymentOption | undefined) =>
  (['type', 'membershipRefOwner', 'organizationRef', 'paymentMethodId'] as const).every(
    (key) => first[key] === second?.[key],
  );

/**
 * The option that a checkout starts with: what is chosen already, where the options come again after a new sign-in;
 * whatever is free, else the first that isn't an empty credit account.
 */
export const getPaymentMethodDefault = (
  options: readonly PaymentOption[],
  chosen?: PaymentOption,
): PaymentOption | undefined =>
  options.find((option) => isSameWay(option, chosen)) ??
  options.find(({ type }) => type === 'PAYMENT_TYPE_FREE') ??
  options.find(({ balance, type }) => !(paymentTypeIsCredits(type) && balance === 0)) ??
  options[0];
