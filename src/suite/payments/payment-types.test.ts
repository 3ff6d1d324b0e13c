/*
 * Checks how payment types are grouped, which of them a checkout offers, and which prices go with
 * them.
 */
import {
  paymentTypeCreditsIsPriceValid,
  paymentTypeIsCard,
  paymentTypeIsMoney,
  paymentTypeIsOffered,
  paymentTypeMoneyIsPriceValid,
} from './payment-types';
import type { PaymentType } from './types';

test('a bill is money but no card, whatever its type is called', () => {
  expect(paymentTypeIsMoney('PAYMENT_TYPE_CHARGE_CARD')).toBe(true);
  expect(paymentTypeIsCard('PAYMENT_TYPE_CHARGE_CARD')).toBe(false);
});

test.each([
  ['PAYMENT_TYPE_FREE', true],
  ['PAYMENT_TYPE_CREDITS_COMPANY', true],
  ['PAYMENT_TYPE_STRIPE_CARD', true],
  ['PAYMENT_TYPE_CARD', false],
  ['PAYMENT_TYPE_OF_TOMORROW', false],
])('a checkout offers %s: %s', (type, isOffered) => {
  // The cast lets in a type that the union doesn't have, as a newer service could send.
  expect(paymentTypeIsOffered(type as PaymentType)).toBe(isOffered);
});

test.each<[PaymentType, number | undefined, boolean]>([
  ['PAYMENT_TYPE_USER_BILL', 0, true],
  ['PAYMENT_TYPE_USER_BILL', -1, false],
  ['PAYMENT_TYPE_USER_BILL', undefined, false],
  ['PAYMENT_TYPE_CREDITS_PERSONAL', 0, false],
  ['PAYMENT_TYPE_CREDITS_PERSONAL', 0.5, true],
  ['PAYMENT_TYPE_CREDITS_PERSONAL', Number.NaN, false],
  ['PAYMENT_TYPE_FREE', undefined, true],
])('%s for %s can be booked: %s', (paymentType, price, isValid) => {
  const typed = { paymentType, price };
  // Each rule passes the types that it doesn't look at, so both have to hold: a bill at 0 passes
  // by 0 >= 0, credits at 0 fail 0 > 0. A missing price becomes NaN, which fails either
  // comparison.
  expect(paymentTypeCreditsIsPriceValid(typed) && paymentTypeMoneyIsPriceValid(typed)).toBe(isValid);
});
