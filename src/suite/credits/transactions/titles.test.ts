/*
 * Checks the titles that credit and money transactions get, the sorting of the two kinds, and the
 * direction in which credits move. Each table row holds a transaction cut down to the fields its
 * title depends on, and the title expected for it. The first two tables also run the type guard on
 * their rows, so one row proves both the wording and the kind.
 */
import { createIntl } from 'react-intl';
import type { TransactionCredits, TransactionMoney } from '../types';
import {
  getTransactionCreditsType,
  getTransactionMoneyTypeTranslation,
  isTransactionCredits,
  isTransactionCreditsTypeIncoming,
} from './titles';

/**
 * No messages are passed, so `formatMessage` falls back to each `defaultMessage`; the titles
 * expected below are those English defaults.
 */
const intl = createIntl({ locale: 'en' });

const booker = { roomBookingUserNameCreator: 'Nora', roomBookingUserSurnameCreator: 'Lind' };
/**
 * The blank surname shows that a name of spaces adds nothing: the title ends in "Nora", with no
 * space after it.
 */
const holder = { eventUserName: 'Nora', eventUserSurname: ' ' };

// Rows come in groups that take away one field at a time. A booking without its room loses the
// booker as well, and a ticket without its holder loses the event's title. The last row forces a
// type that the union lacks through a cast, to reach the default title.
test.each<[Pick<TransactionCredits, 'type'> & Partial<TransactionCredits>, string]>([
  [{ type: 'TRANSACTION_CREDITS_TYPE_BOOKING', roomTitle: 'Hall', ...booker }, 'Booking Hall ∙ Nora Lind'],
  [{ type: 'TRANSACTION_CREDITS_TYPE_BOOKING', roomTitle: 'Hall' }, 'Booking Hall'],
  [{ type: 'TRANSACTION_CREDITS_TYPE_BOOKING', ...booker }, 'Booking'],
  [{ type: 'TRANSACTION_CREDITS_TYPE_EVENT_USER', eventTitle: 'Soup', ...holder }, 'Soup Ticket ∙ Nora'],
  [{ type: 'TRANSACTION_CREDITS_TYPE_EVENT_USER', eventTitle: 'Soup' }, 'Tickets'],
  [{ type: 'TRANSACTION_CREDITS_TYPE_EVENT_USER', ...holder }, 'Tickets ∙ Nora'],
  [{ type: 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT', description: '' }, 'Added ∙ Administrator'],
  [
    { type: 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_EXPIRING', description: 'Lost key', userNameCreator: 'Ada' },
    'Lost key ∙ Ada',
  ],
  [
    { type: 'TRANSACTION_CREDITS_TYPE_SERVICE_APPLICATION', serviceTitle: 'Mug', serviceOptionTitle: 'Red' },
    'Mug (Red)',
  ],
  [{ type: 'TRANSACTION_CREDITS_TYPE_SERVICE_APPLICATION', serviceOptionTitle: 'Red' }, 'Product'],
  [{ type: 'TRANSACTION_CREDITS_TYPE_OF_TOMORROW' as 'TRANSACTION_CREDITS_TYPE_BOOKING' }, 'Transaction'],
])('credits: %j', (transaction, title) => {
  // The cast is needed because a row must have only `type`, while a whole transaction also
  // requires an id, a date and more.
  expect(getTransactionCreditsType(intl, transaction as TransactionCredits)).toBe(title);
  expect(isTransactionCredits(transaction as TransactionCredits)).toBe(true);
});

// The first two rows have the same room and booker and differ only in type: paid by card the
// booker is left out, paid in cash he is named.
test.each<[Pick<TransactionMoney, 'type'> & Partial<TransactionMoney>, string]>([
  [{ type: 'BOOKING_PAYMENT_CARD', roomTitle: 'Hall', ...booker }, 'Booking Hall'],
  [{ type: 'BOOKING_PAYMENT_CASH', roomTitle: 'Hall', ...booker }, 'Booking Hall ∙ Nora Lind'],
  [{ type: 'TRANSACTION_MONEY_TYPE_EVENT_USER_CARD', eventTitle: 'Soup' }, 'Soup Ticket'],
  [{ type: 'TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD', creditsPurchasedAmount: 25 }, 'Credits (✦ 25)'],
  [{ type: 'INVOICE_PAYMENT_BANK_TRANSFER', billTitle: 'May' }, 'Bill May'],
  [{ type: 'PAYMENT_INVOICE' }, 'Bill'],
])('money: %j', (transaction, title) => {
  expect(getTransactionMoneyTypeTranslation(intl, transaction as TransactionMoney, '✦')).toBe(title);
  expect(isTransactionCredits(transaction as TransactionMoney)).toBe(false);
});

// One row for each of the fourteen credit types, seven of them incoming. The table is a plain
// array, so a type added to the union needs its row added by hand.
test.each<[TransactionCredits['type'], boolean]>([
  ['TRANSACTION_CREDITS_TYPE_BOOKING', false],
  ['TRANSACTION_CREDITS_TYPE_BOOKING_REFUND', true],
  ['TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_EXPIRING', false],
  ['TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_PERMANENT', false],
  ['TRANSACTION_CREDITS_TYPE_DESK_BOOKING', false],
  ['TRANSACTION_CREDITS_TYPE_DESK_BOOKING_REFUND', true],
  ['TRANSACTION_CREDITS_TYPE_EVENT_USER', false],
  ['TRANSACTION_CREDITS_TYPE_EVENT_USER_REFUND', true],
  ['TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_EXPIRATION', false],
  ['TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_RENEWAL', true],
  ['TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION', true],
  ['TRANSACTION_CREDITS_TYPE_SERVICE_APPLICATION', false],
  ['TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_EXPIRING', true],
  ['TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT', true],
])('%s brings credits: %s', (type, isIncoming) => {
  expect(isTransactionCreditsTypeIncoming({ type } as TransactionCredits)).toBe(isIncoming);
});
