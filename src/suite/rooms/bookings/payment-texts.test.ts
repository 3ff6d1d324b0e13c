/*
 * Checks the texts around paying for a booking: what a deletion gives back, how much of another
 * location's credits counts, and why credits can't pay. Most expectations are fragments that only
 * one of the possible texts contains, and undefined stands for no text at all.
 */
import { createIntl } from 'react-intl';
import type { PaymentOption } from '@/suite/payments/types';
import type { RefundThreshold } from '../types';
import {
  getPaymentMethodCreditsQuoteDescription,
  getPaymentMethodRefundDescription,
  getSectionPaymentMethodTextError,
} from './payment-texts';

const intl = createIntl({ locale: 'en' });
const organizationId = 'house';

/**
 * By default the option has a balance of 8 and belongs to the booked location. The cast allows for
 * the fields that a case leaves out.
 */
const getOption = (type: string, fields: Partial<PaymentOption> = {}) =>
  ({ balance: 8, organizationRef: organizationId, type: `PAYMENT_TYPE_${type}`, ...fields }) as PaymentOption;
/**
 * Credits of another location, without a `quotePercent`. That alone makes them unusable here, as
 * "credits not lent" shows: their balance is still 8, yet no refund is mentioned.
 */
const lent = { balanceInBranch: 16, creditsEmoji: '✦', organizationRef: 'loft', organizationTitle: 'Loft' };

// After the option come whether the time for a refund has passed, the threshold, and the expected
// fragment. Zero minutes has to read as "anytime", not as a duration.
test.each<[string, PaymentOption | undefined, boolean, RefundThreshold, string | undefined]>([
  ['credits in time', getOption('CREDITS_PERSONAL'), false, 'REFUND_THRESHOLD_ONE_HOUR', '1 hour before'],
  ['credits too late', getOption('CREDITS_COMPANY'), true, 'REFUND_THRESHOLD_ONE_HOUR', 'no credits will be'],
  ['no credits', getOption('CREDITS_COMPANY', { balance: 0 }), false, 'REFUND_THRESHOLD_ONE_HOUR', undefined],
  ['credits not lent', getOption('CREDITS_PERSONAL', lent), false, 'REFUND_THRESHOLD_ONE_HOUR', undefined],
  ['a bill', getOption('CHARGE_CARD'), false, 'REFUND_THRESHOLD_ZERO_MINUTES', 'anytime before a starting time, 100%'],
  ['a card', getOption('STRIPE'), false, 'REFUND_THRESHOLD_TWO_HOURS', 'you may be eligible'],
  ['a card too late', getOption('STRIPE_CARD'), true, 'REFUND_THRESHOLD_NO_REFUND', 'will not be refunded'],
  ['a payment outside the app', getOption('EXTERNAL'), false, 'REFUND_THRESHOLD_ONE_HOUR', undefined],
  ['no choice yet', undefined, false, 'REFUND_THRESHOLD_ONE_HOUR', undefined],
])('refunds of %s', (_, paymentMethod, isPassed, threshold, text) => {
  const refund = getPaymentMethodRefundDescription({ intl, organizationId, paymentMethod }, { isPassed, threshold });
  if (text) expect(refund).toContain(text);
  else expect(refund).toBeUndefined();
});

test('credits of another location say how many of them count here', () => {
  // The text has to show the 16 of `balanceInBranch`, not the 8 of `balance`.
  const paymentMethod = getOption('CREDITS_PERSONAL', { ...lent, quotePercent: 50 });
  expect(getPaymentMethodCreditsQuoteDescription({ intl, organizationId, paymentMethod })).toBe(
    '50% of your credits are available from Loft for booking. You have ✦ 16 left.',
  );
});

/**
 * A valid price that the balance doesn't cover; the cases change one field at a time.
 */
const short = { isBalanceValid: false, isForSomebodyElse: false, isPriceValid: true };
/**
 * The company's title is there for personal credits too, and their text has to leave it out.
 */
const forSale = { companyTitle: 'Kiln', isCreditsPurchaseAvailable: true };

// For somebody else, credits that are for sale must not be offered: "booking. Try a" only matches
// if no advice to purchase stands in between.
test.each([
  ['an invalid price', getOption('CREDITS_PERSONAL'), { ...short, isPriceValid: false }, 'Type a valid amount'],
  ['enough of them', getOption('CREDITS_PERSONAL'), { ...short, isBalanceValid: true }, undefined],
  ['own credits for sale', getOption('CREDITS_PERSONAL', forSale), short, 'Membership > Credits page'],
  ['company credits for sale', getOption('CREDITS_COMPANY', forSale), short, 'Membership > Kiln > Credits page'],
  ["somebody else's", getOption('CREDITS_COMPANY', forSale), { ...short, isForSomebodyElse: true }, 'booking. Try a'],
  [
    'company credits that a manager buys',
    getOption('CREDITS_COMPANY', { isCreditsPurchaseAvailableByCompanyManager: true }),
    short,
    'Ask your company manager',
  ],
  ['another way to pay', getOption('CHARGE_CARD'), short, undefined],
])('credits: %s', (_, paymentMethod, credits, text) => {
  const error = getSectionPaymentMethodTextError({ intl, paymentMethod }, credits);
  if (text) expect(error).toContain(text);
  else expect(error).toBeUndefined();
});
