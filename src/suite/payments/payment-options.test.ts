/*
 * Checks which option a checkout starts with while nothing is chosen.
 */
import { getPaymentMethodDefault } from './payment-options';
import type { PaymentOption } from './types';

const empty: PaymentOption = { balance: 0, id: 'empty', type: 'PAYMENT_TYPE_CREDITS_PERSONAL' };
const filled: PaymentOption = { balance: 4, id: 'filled', type: 'PAYMENT_TYPE_CREDITS_COMPANY' };
const money: PaymentOption = { id: 'money', type: 'PAYMENT_TYPE_STRIPE' };
const free: PaymentOption = { id: 'free', type: 'PAYMENT_TYPE_FREE' };

// Credits with a balance of 0 are passed over for money in the third row, but are still taken in
// the fourth, where nothing else is left.
test.each([
  [[empty, money, free], 'free'],
  [[empty, filled, money], 'filled'],
  [[empty, money], 'money'],
  [[empty], 'empty'],
  [[], undefined],
])('%#', (options, id) => {
  expect(getPaymentMethodDefault(options)?.id).toBe(id);
});
