/*
 * Checks when a person is told that they have been charged something else than they saw, and with
 * which words. Each row gives the expected sum, the charged one and the title and text of the
 * alert, or undefined where there must be none.
 */
import { createIntl } from 'react-intl';
import { Alert } from 'react-native';
import { tellOtherPrice } from './charged';
import type { PaymentType } from './types';

const context = { creditsEmoji: '✦', intl: createIntl({ locale: 'en' }) };

const card = 'PAYMENT_TYPE_STRIPE_CARD';
const credits = 'PAYMENT_TYPE_CREDITS_PERSONAL';

test.each<[string, PaymentType, number, number, string | undefined, string[] | undefined]>([
  ['another price', card, 6.3, 35, 'EUR', ['Price Has Changed', 'You have been charged €35.00.']],
  ['another price in credits', credits, 2, 3, undefined, ['Price Has Changed', 'You have been charged ✦ 3.']],
  ['an earlier try that took credits', card, 2, 2, undefined, ['Payment', 'You have been charged ✦ 2.']],
  ['what was rounded to the cent', card, 8.925, 8.93, 'EUR', undefined],
  ['what was rounded in a currency without cents', card, 11005.5, 11006, 'KRW', undefined],
])('%s', (_, paymentType, sumToPay, amount, currencyCode, texts) => {
  // Calls from earlier rows are forgotten here. Without an alert `lastCall` is undefined, which
  // matches the rows that expect undefined: 11006 for 11005.5 in KRW differs by 0.5, within the
  // tolerance of 1.
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  tellOtherPrice(context, { paymentType, sumToPay }, { amount, currencyCode });
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(texts);
});
