/*
 * Checks the toast text for a higher price, a lower one and an unchanged one, with bills and with
 * credits.
 */
import { createIntl } from 'react-intl';
import type { RoomBooking } from '../types';
import { getBookingEditSuccessText } from './edit-result';

/**
 * The net amount is negative and the gross one positive, so a test passes only if the gross
 * amounts are compared.
 */
const withBill = (grossAmount: number) =>
  ({ billItem: { amount: -grossAmount, currencyCode: 'EUR', grossAmount } }) as RoomBooking;
/**
 * Credits are charged as negative numbers: going from -2 to -3 costs one more.
 */
const withCredits = (amount: number) => ({ transaction: { credits: { amount } } }) as RoomBooking;

test.each([
  [withBill(20), withBill(30), 'Booking changed. €10.00 charged.'],
  [withBill(30), withBill(20), 'Booking changed. €10.00 refunded.'],
  [withCredits(-2), withCredits(-3), 'Booking changed. ✦ 1 charged.'],
  [withCredits(-2), withCredits(-2), 'Booking changed.'],
])('%#', (bookingOld, bookingUpdated, text) => {
  const edit = { bookingOld, bookingUpdated, creditsEmoji: '✦', intl: createIntl({ locale: 'en' }) };
  expect(getBookingEditSuccessText(edit)).toBe(text);
});
