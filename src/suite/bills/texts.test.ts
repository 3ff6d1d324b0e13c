/*
 * Pins down the English wording of item labels and bill statuses, including the fallbacks for
 * missing names, blank titles and unknown types.
 */
import { createIntl } from 'react-intl';
import { getBillItemTypeTranslated, getBillStatusTranslated } from './texts';
import type { Bill, BillItem } from './types';

/**
 * No messages are given, so `formatMessage` falls back to the default texts in the code.
 */
const intl = createIntl({ locale: 'en' });

// Each row holds just the fields that shape its label. The last type is cast because the union
// doesn't contain it, which is how the default case is reached.
test.each<[Partial<BillItem>, string]>([
  [{ transactionCreditsAmount: 50, type: 'BILL_ITEM_TYPE_CREDITS' }, 'Credits (✦ 50)'],
  [{ description: 'Locker', type: 'BILL_ITEM_TYPE_PLAN_ADDON' }, 'Locker'],
  [{ roomTitle: 'Attic', type: 'BOOKING_PAYMENT_INVOICE' }, 'Booking'],
  [{ deskBookingUserNameOwner: 'Ann', type: 'BILL_ITEM_TYPE_DESK_BOOKING' }, 'Booking of Ann'],
  [
    { deskBookingUserSurnameOwner: 'Lee', deskTitle: 'Bench', type: 'BILL_ITEM_TYPE_DESK_BOOKING' },
    'Bench Booking of Lee',
  ],
  [{ eventTitle: 'Supper', eventUserName: 'Ann', type: 'BILL_ITEM_TYPE_EVENT_USER' }, 'Supper Ticket for Ann'],
  [{ planTitle: ' ', type: 'BILL_ITEM_TYPE_PLAN' }, 'Plan'],
  [{ serviceOptionTitle: 'Large', serviceTitle: 'Box', type: 'BILL_ITEM_TYPE_SERVICE_APPLICATION' }, 'Box (Large)'],
  [{ type: 'BILL_ITEM_TYPE_NEXT_YEAR' as BillItem['type'] }, 'Other'],
])('a line of %j is called %s', (item, expected) => {
  expect(getBillItemTypeTranslated(intl, item as BillItem, '✦')).toBe(expected);
});

/**
 * A finalized, unpaid bill that the rows below build on.
 */
const sent = { finalizeDate: '2026-01-01', transactionMoneyStatus: 'UNPAID' } as const;

// The first two rows differ in `finalizeDate`: without it the dollar amount is left out, with it
// the same sums read $21.60 (€20.00).
test.each<[Partial<Bill>, string | undefined]>([
  [{ altCurrencyCode: 'USD' }, 'Outstanding Balance €20.00'],
  [{ ...sent, altCurrencyCode: 'USD' }, 'Unpaid $21.60 (€20.00)'],
  [{ ...sent, transactionMoneyPaymentType: 'BANK_TRANSFER_PAYMENT_TYPE' }, 'Paid €20.00'],
  [{ ...sent, amountWithUpcomingItems: 0 }, '€0.00'],
  [{ ...sent, transactionMoneyStatus: 'FAILED' }, 'Failed'],
  [{ ...sent, transactionMoneyStatus: null }, undefined],
])('a bill with %j says %s', (fields, expected) => {
  // The row's fields come last, so they can override the defaults, as the amount of 0 does.
  const bill = { altAmount: 21.6, amountWithUpcomingItems: 20, currencyCode: 'EUR', ...fields } as Bill;
  expect(getBillStatusTranslated(intl, bill)).toBe(expected);
});
