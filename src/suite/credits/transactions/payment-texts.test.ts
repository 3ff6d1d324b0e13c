/*
 * Checks the texts for how a payment went and how it was made. The first table compares the long
 * and the short status for the same input; the second covers the method and whether a status is
 * told at all.
 */
import { createIntl } from 'react-intl';
import type { TransactionMoney } from '../types';
import {
  getTransactionMoneyStatusTranslated,
  getTransactionMoneyStatusTranslation,
  getTransactionPaidWithMoneyTranslated,
  hasTransactionStatus,
} from './payment-texts';

const intl = createIntl({ locale: 'en' });

test.each<[Pick<Partial<TransactionMoney>, 'refund' | 'status'>, string, string | undefined]>([
  [{ refund: {}, status: 'APPROVED' }, 'Refunded', 'Refunded'],
  [{ status: 'APPROVED' }, 'Paid €18.00', 'Paid'],
  [{ status: 'UNPAID' }, 'Unpaid €18.00', undefined],
  [{ status: 'FAILED' }, 'Failed', 'Failed'],
  [{}, "Update the app. Your version of the app couldn't display the status.", undefined],
])('the status of %j', (transaction, long, short) => {
  // The amount goes to the long text alone. It shows with "Paid" and "Unpaid" and is dropped for a
  // refund, where an empty object already counts as one.
  expect(getTransactionMoneyStatusTranslated(intl, { amount: '€18.00', ...transaction })).toBe(long);
  expect(getTransactionMoneyStatusTranslation(intl, transaction)).toBe(short);
});

// The last case stands for a type this version doesn't know: it must give no method and no status,
// and not throw. An invoice without a payment type still gets a text, and its refund makes the
// status worth telling.
test.each<[Partial<TransactionMoney>, string | undefined, boolean]>([
  [{ type: 'BOOKING_PAYMENT_CARD', paymentMethodLabel: 'Visa' }, 'Visa', true],
  [{ type: 'BOOKING_PAYMENT_CARD' }, 'Money', true],
  [{ type: 'BOOKING_PAYMENT_CASH', status: 'APPROVED' }, 'External Payment', false],
  [{ type: 'BOOKING_PAYMENT_CASH', status: 'CANCELED' }, 'External Payment', true],
  [{ type: 'PAYMENT_INVOICE', paymentType: 'KAKAOPAY_PAYMENT_TYPE' }, 'KakaoPay', false],
  [{ type: 'PAYMENT_INVOICE', refund: 1 }, 'Type of payment not supported', true],
  [{ type: 'OF_TOMORROW' as 'PAYMENT_INVOICE' }, undefined, false],
])('how %j was paid, and whether its status is told', (transaction, method, hasStatus) => {
  expect(getTransactionPaidWithMoneyTranslated(intl, transaction as TransactionMoney)).toBe(method);
  expect(hasTransactionStatus(transaction as TransactionMoney)).toBe(hasStatus);
});
