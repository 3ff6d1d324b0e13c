/*
 * Checks what a booking costs over its whole time, whether a balance covers that, and what the
 * button says about it. Prices reach the last two as strings, the way the form holds them, so the
 * tables include text that is no number.
 */
import { createIntl } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import type { PaymentOption, PaymentType } from '@/suite/payments/types';
import { getBookingButtonLabel, getBookingPrice, isBalanceCreditsValid } from './prices';

const hourMsec = 60 * 60 * 1000;

// 1.1 times 3 is 3.3000000000000003 in floating point and comes back as 3.3. A negative length
// counts as no time, a missing hourly price as 0.
test.each([
  [4, 1.5, 6],
  [1.1, 3, 3.3],
  [4, 0, 0],
  [4, -1, 0],
  [null, 2, 0],
])('%d an hour for %d hours is %d', (hourlyPrice, hours, price) => {
  expect(getBookingPrice(hourlyPrice, 0, hours * hourMsec)).toBe(price);
});

const credits: PaymentOption = { balance: 6, creditsEmoji: '✦', id: 'credits', type: 'PAYMENT_TYPE_CREDITS_PERSONAL' };

// An empty price counts as infinitely high, so no credits cover it, while money or no chosen
// option passes because there is no balance to exceed.
test.each<[string, PaymentOption | undefined, boolean]>([
  ['6', credits, true],
  ['6.01', credits, false],
  ['3.3000000000000003', { ...credits, balance: 3.3 }, true],
  ['1', { ...credits, balance: undefined }, false],
  ['', credits, false],
  ['', { id: 'money', type: 'PAYMENT_TYPE_STRIPE' }, true],
  ['', undefined, true],
])('a price of "%s" can be paid with %j: %s', (price, option, isValid) => {
  expect(isBalanceCreditsValid(price, option)).toBe(isValid);
});

// The payment type decides which of the two prices is read. 18 plus 19% tax makes €21.42; 0 in
// money reads as free, but 0 credits are still named. Unreadable credits leave the plain label.
test.each<[PaymentType | undefined, string, string, string]>([
  ['PAYMENT_TYPE_FREE', '2', '18', 'Book for free'],
  ['PAYMENT_TYPE_CREDITS_PERSONAL', '0', '18', 'Book for ✦ 0'],
  ['PAYMENT_TYPE_CREDITS_PERSONAL', 'two', '18', 'Book'],
  ['PAYMENT_TYPE_STRIPE', '2', '18', 'Book for €21.42'],
  ['PAYMENT_TYPE_USER_BILL', '2', '0', 'Book for free'],
  [undefined, '2', '18', 'Book'],
])('the button for %s, "%s" credits or "%s" in money: %s', (type, bookingPriceCredits, bookingPriceMoney, label) => {
  // Without a type the whole payment method is undefined, as before anything is chosen.
  const checkout = {
    bookingPriceCredits,
    bookingPriceMoney,
    intl: createIntl({ locale: 'en' }),
    organization: { currencyCode: 'EUR', taxEnabled: true, taxIsInclusive: false, taxRate: 19 } as Organization,
    paymentMethod: type && { ...credits, type },
  };
  expect(getBookingButtonLabel(checkout)).toBe(label);
});
