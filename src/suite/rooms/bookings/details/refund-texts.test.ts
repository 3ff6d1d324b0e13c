/*
 * Checks the sentences about refunds, before a booking is deleted and afterwards. Whole sentences
 * are compared, so a changed default message has to be changed here too.
 */
import { createIntl } from 'react-intl';
import type { RoomBooking } from '../types';
import { getBookingDeleteText, getRefundText } from './refund-texts';

/**
 * No translations are given, so the default messages are what comes out. `onError` does nothing,
 * which keeps complaints of the formatter out of the test output.
 */
const context = { creditsEmoji: '✦', intl: createIntl({ locale: 'en', onError: () => undefined }) };
const irreversible = 'This action is irreversible.';
const noMoney = 'The payment will not be refunded.';

const getBooking = (paymentType: RoomBooking['paymentType'], charge: Partial<RoomBooking> = {}) => ({
  paymentType,
  ...charge,
});
/**
 * Credits that were spent are negative: -4 has to be read as "✦ 4", without the minus sign.
 */
const inCredits = (amount: number) =>
  getBooking('PAYMENT_TYPE_CREDITS_PERSONAL', { transaction: { credits: { amount } } });
/**
 * The two amounts differ in sign and size on purpose of the check: the text must show the gross
 * one, €21.42, and not 18.
 */
const billItem = { amount: -18, currencyCode: 'EUR', grossAmount: 21.42 };

// The last two columns are the endings in time and too late. They are equal where no amount is
// known to come back: with 0 credits, without a bill item, or when paid outside.
test.each([
  ['in credits', inCredits(-4), '✦ 4 will be refunded.', 'No credits will be refunded.'],
  ['with no credits', inCredits(0), irreversible, irreversible],
  ['on a bill', getBooking('PAYMENT_TYPE_USER_BILL', { billItem }), '€21.42 will be refunded.', noMoney],
  ['on a bill that is unknown', getBooking('PAYMENT_TYPE_CHARGE_CARD'), irreversible, irreversible],
  ['by card', getBooking('PAYMENT_TYPE_STRIPE'), 'The refund is processed manually by an administrator.', noMoney],
  ['outside', getBooking('PAYMENT_TYPE_EXTERNAL'), irreversible, irreversible],
])('before a booking paid %s is deleted, the person reads what is refunded', (_, booking, inTime, tooLate) => {
  const question = 'Are you sure you want to delete this booking?';
  expect(getBookingDeleteText(context, booking, false)).toBe(`${question} ${inTime}`);
  expect(getBookingDeleteText(context, booking, true)).toBe(`${question} ${tooLate}`);
});

// Credits go before money: 2 credits and 5 in money mention only the credits. With 0 credits the
// money is named, and with neither there is no text at all.
test.each([
  [{ credits: 2, money: 5 }, '✦ 2 successfully refunded.', 'Booking owner got 100% refund of credits.'],
  [{ credits: 0, money: 5 }, '€5.00 successfully refunded.', 'Booking owner got 100% refund of money.'],
  [{ credits: 0 }, undefined, undefined],
])('a refund of %j', (refund, forOwner, forOthers) => {
  // The owner reads the amount; anybody else reads only that the owner was refunded.
  expect(getRefundText(context, refund, { currencyCode: 'EUR', isOwner: true })).toBe(forOwner);
  expect(getRefundText(context, refund, { currencyCode: 'EUR', isOwner: false })).toBe(forOthers);
});
