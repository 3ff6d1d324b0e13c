/*
 * Checks the texts about a ticket's payment for each way of paying. One event with a one-hour
 * refund threshold serves the whole table, and each ticket is asked about at two moments, one
 * before and one past that limit. A separate test covers an event that never refunds.
 */
import { createIntl } from 'react-intl';
import type { Event, EventUser } from '../types';
import { getEventPassPaymentLabel, getEventPassPrice, getEventUserRefundText } from './ticket-payment';

/**
 * The locale decides how amounts are written, so the expected "€12.00" depends on it.
 */
const intl = createIntl({ locale: 'en' });
const now = Date.parse('2026-10-13T08:24:00Z');
const event: Event = {
  applicationType: 'purchase',
  currencyCode: 'EUR',
  endDate: '2026-10-13T12:00:00Z',
  id: 'breakfast',
  networkRef: 'fernhill',
  refundThreshold: 'REFUND_THRESHOLD_ONE_HOUR',
  startDate: '2026-10-13T10:00:00Z',
  timezoneId: 'Europe/Berlin',
  title: 'Breakfast',
};
/**
 * 08:24 is 96 minutes before the start at 10:00, so the one-hour limit is still ahead.
 */
const early = now;
/**
 * 09:30 is 30 minutes before the start, so the limit has passed.
 */
const late = Date.parse('2026-10-13T09:30:00Z');

// Each row gives the payment's fields, its label, its price, and the refund text early and late.
// Zero credits still have a price, "✦ 0", but nothing to refund, so both refund texts are the
// same.
test.each<[Partial<EventUser>, string, string | undefined, string, string]>([
  [
    { paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL', transactionCreditsAmount: -10 },
    'Personal Credits (✦ 10)',
    '✦ 10',
    '✦ 10 will be refunded.',
    'No credits will be refunded.',
  ],
  [
    { paymentType: 'PAYMENT_TYPE_CREDITS_COMPANY', transactionCreditsAmount: 0 },
    'Company Credits (✦ 0)',
    '✦ 0',
    'This action is irreversible.',
    'This action is irreversible.',
  ],
  [
    { billItemCurrencyCode: 'EUR', billItemGrossAmount: 12, paymentType: 'PAYMENT_TYPE_USER_BILL' },
    'Personal Bill (€12.00)',
    '€12.00',
    '€12.00 will be refunded.',
    'The payment will not be refunded.',
  ],
  [
    { paymentMethodLabel: 'Visa', paymentType: 'PAYMENT_TYPE_STRIPE_CARD', transactionMoneyAmount: 0 },
    'Visa',
    undefined,
    'The refund is processed manually by an administrator.',
    'The payment will not be refunded.',
  ],
  [
    { paymentType: 'PAYMENT_TYPE_FREE' },
    'Free',
    undefined,
    'This action is irreversible.',
    'This action is irreversible.',
  ],
])('%j', (payment, label, price, refundedEarly, refundedLate) => {
  const ticket: EventUser = {
    eventRef: 'breakfast',
    id: 'ticket',
    role: 'EVENT_ROLE_TYPE_ATTENDEE',
    userRef: 'nora',
    ...payment,
  };
  // Only the time varies between the two calls, so a difference in text comes from the threshold
  // alone.
  const getRefund = (at: number) => getEventUserRefundText(intl, event, ticket, '✦', at);
  expect([
    getEventPassPaymentLabel(intl, ticket, '✦'),
    getEventPassPrice(intl, ticket, '✦'),
    getRefund(early),
    getRefund(late),
  ]).toEqual([label, price, refundedEarly, refundedLate]);
});

test('an event that refunds nothing promises nothing, a week ahead either', () => {
  const ticket: EventUser = {
    eventRef: 'breakfast',
    id: 'ticket',
    paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL',
    role: 'EVENT_ROLE_TYPE_ATTENDEE',
    transactionCreditsAmount: -10,
    userRef: 'nora',
  };
  // The start is moved a week on, so that the threshold and not the nearness of the event rules
  // out the refund.
  const strict: Event = { ...event, refundThreshold: 'REFUND_THRESHOLD_NO_REFUND', startDate: '2026-10-20T10:00:00Z' };
  expect(getEventUserRefundText(intl, strict, ticket, '✦', now)).toBe('No credits will be refunded.');
});
