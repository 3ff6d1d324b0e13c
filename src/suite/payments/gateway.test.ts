/*
 * Checks which payment types get an address and what its query holds.
 */
import { getPaymentUrlByPaymentMethodType } from './gateway';
import type { PaymentType } from './types';

const page = 'https://pay.example/page';

test.each<[PaymentType, string | undefined]>([
  ['PAYMENT_TYPE_STRIPE', `${page}?paymentsRequestId=r1&locale=de`],
  ['PAYMENT_TYPE_KAKAOPAY', `${page}?paymentsRequestId=r1&locale=de&platform=ios`],
  ['PAYMENT_TYPE_STRIPE_CARD', undefined],
  ['PAYMENT_TYPE_FREE', undefined],
])('%s is paid at %s', (paymentType, url) => {
  // The request and the page are filled in for each case, so an undefined result can come only
  // from the payment type.
  const payment = { locale: 'de', paymentsRequestId: 'r1', paymentType, paymentUrl: page };
  expect(getPaymentUrlByPaymentMethodType(payment)).toBe(url);
});
