/*
 * Turns a transaction into the short title that says what it was for. Two exported functions, one
 * for credits and one for money, switch on the transaction's type and hand over to shared helpers
 * for bookings, products, tickets and administrators' changes. The helpers fall back to a general
 * word when the subject's title is missing, and parts such as a person's name are joined on only
 * when present. Two predicates go by the type alone: one tells credits from money, the other tells
 * credits gained from credits spent.
 */
import { defineMessages, type IntlShape } from 'react-intl';
import { displayCredits } from '@/suite/payments/money';
import { getFullName } from '@/suite/people/names';
import type { Transaction, TransactionCredits, TransactionMoney, TransactionSubject } from '../types';

/**
 * A translation is looked up by id, with `defaultMessage` as the fallback, so a changed id loses
 * the translations stored under the old one.
 */
const texts = defineMessages({
  added: { id: 'utils-transactions-point-transaction-credits-added-default', defaultMessage: 'Added' },
  administrator: { id: 'utils-transactions-point-transaction-made-by-admin', defaultMessage: 'Administrator' },
  bill: { id: 'utils-transactions-money-transaction-payment-bill-no-date', defaultMessage: 'Bill' },
  booking: { id: 'utils-transactions-money-transaction-book-default', defaultMessage: 'Booking' },
  bookingCancelled: {
    id: 'utils-transactions-money-transaction-book-cancelled',
    defaultMessage: 'Cancelled Booking',
  },
  charged: { id: 'utils-transactions-point-transaction-credits-charge-default', defaultMessage: 'Charged' },
  expired: { id: 'utils-transactions-point-transaction-credits-expired', defaultMessage: 'Expired' },
  plan: { id: 'utils-transactions-point-transaction-made-by-membership-plan', defaultMessage: 'Membership Plan' },
  product: { defaultMessage: 'Product' },
  purchased: { defaultMessage: 'Purchased' },
  tickets: { defaultMessage: 'Tickets' },
  ticketsCancelled: { defaultMessage: 'Cancelled Tickets' },
  transaction: { id: 'utils-transactions-default-transaction', defaultMessage: 'Transaction' },
});

/** Puts two parts of a label beside each other; one that is missing leaves no trace. */
const joinLabels = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ∙ ');

/**
 * The booker is named only beside a place. With "Hall" and "Nora Lind" the title is "Booking Hall
 * ∙ Nora Lind", with "Hall" alone "Booking Hall", and with the booker alone just "Booking". The
 * place is a placeholder in the message, so a translation can put it where its grammar wants it.
 */
const getBookingTitle = (intl: IntlShape, place: string | null | undefined, booker?: string) =>
  place
    ? joinLabels(
        intl.formatMessage(
          {
            id: 'utils-transactions-point-transaction-book-by-points-with-room-name',
            defaultMessage: 'Booking {propertyName}',
          },
          { propertyName: place },
        ),
        booker,
      )
    : intl.formatMessage(texts.booking);

/**
 * Gives undefined when the booking names nobody, and `joinLabels` then leaves out the separator
 * too.
 */
const getRoomBooker = (transaction: TransactionSubject) =>
  getFullName({ name: transaction.roomBookingUserNameCreator, surname: transaction.roomBookingUserSurnameCreator });

/**
 * Desk bookings carry their booker in fields of their own. Using the room's helper for a desk
 * would raise no error; the name would just be missing from the title.
 */
const getDeskBooker = (transaction: TransactionSubject) =>
  getFullName({ name: transaction.deskBookingUserNameCreator, surname: transaction.deskBookingUserSurnameCreator });

function getProductTitle(intl: IntlShape, { serviceOptionTitle, serviceTitle }: TransactionSubject): string {
  // An option means nothing without its product, so "Red" alone gives "Product", while "Mug" with
  // "Red" gives "Mug (Red)".
  if (!serviceTitle) return intl.formatMessage(texts.product);
  return serviceOptionTitle ? `${serviceTitle} (${serviceOptionTitle})` : serviceTitle;
}

/**
 * Null, undefined and an empty title all give the plural "Tickets"; "Soup" gives "Soup Ticket".
 */
const getTicketTitle = (intl: IntlShape, eventTitle: string | null | undefined) =>
  eventTitle
    ? intl.formatMessage({ defaultMessage: '{eventTitle} Ticket' }, { eventTitle })
    : intl.formatMessage(texts.tickets);

/** The reason that the administrator gave, and who it was. */
function getAdminTitle(
  intl: IntlShape,
  { description, userNameCreator, userSurnameCreator }: TransactionCredits,
  reasonDefault: string,
): string {
  const administrator = getFullName({ name: userNameCreator, surname: userSurnameCreator });
  // The two fallbacks differ on purpose. `||` also replaces an empty description, which `??` would
  // keep and `joinLabels` would then drop: '' with no name gives "Added ∙ Administrator", not
  // "Administrator" alone. For the name `??` is enough, as `getFullName` gives no value when there
  // is no name.
  return joinLabels(description || reasonDefault, administrator ?? intl.formatMessage(texts.administrator));
}

/** What credits were gained or spent by. */
export function getTransactionCreditsType(intl: IntlShape, transaction: TransactionCredits): string {
  // `added` serves both administrators' gifts and the plan's renewal, so it is formatted once
  // before the switch.
  const added = intl.formatMessage(texts.added);
  const plan = intl.formatMessage(texts.plan);
  const holder = getFullName({ name: transaction.eventUserName, surname: transaction.eventUserSurname });
  switch (transaction.type) {
    case 'TRANSACTION_CREDITS_TYPE_BOOKING':
      return getBookingTitle(intl, transaction.roomTitle, getRoomBooker(transaction));
    case 'TRANSACTION_CREDITS_TYPE_DESK_BOOKING':
      return getBookingTitle(intl, transaction.deskTitle, getDeskBooker(transaction));
    case 'TRANSACTION_CREDITS_TYPE_BOOKING_REFUND':
    case 'TRANSACTION_CREDITS_TYPE_DESK_BOOKING_REFUND':
      return intl.formatMessage(texts.bookingCancelled);
    case 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_EXPIRING':
    case 'TRANSACTION_CREDITS_TYPE_CHARGE_ADMIN_PERMANENT':
      return getAdminTitle(intl, transaction, intl.formatMessage(texts.charged));
    case 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_EXPIRING':
    case 'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT':
      return getAdminTitle(intl, transaction, added);
    case 'TRANSACTION_CREDITS_TYPE_EVENT_USER':
      // `holder &&` withholds the event's title when nobody is named: "Soup" without a holder
      // gives "Tickets", with Nora "Soup Ticket ∙ Nora". A holder without an event still shows, as
      // "Tickets ∙ Nora".
      return joinLabels(getTicketTitle(intl, holder && transaction.eventTitle), holder);
    case 'TRANSACTION_CREDITS_TYPE_EVENT_USER_REFUND':
      return intl.formatMessage(texts.ticketsCancelled);
    case 'TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_RENEWAL':
      return joinLabels(added, plan);
    case 'TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_EXPIRATION':
      return joinLabels(intl.formatMessage(texts.expired), plan);
    case 'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION':
      return intl.formatMessage(texts.purchased);
    case 'TRANSACTION_CREDITS_TYPE_SERVICE_APPLICATION':
      return getProductTitle(intl, transaction);
    // Unreachable by the declared union, but needed at run time: a type that the union doesn't
    // list still gets the title "Transaction" instead of undefined.
    default:
      return intl.formatMessage(texts.transaction);
  }
}

/** What money was paid for. */
export function getTransactionMoneyTypeTranslation(
  intl: IntlShape,
  transaction: TransactionMoney,
  creditsEmoji: string | null | undefined,
): string {
  const { billTitle, creditsPurchasedAmount, deskTitle, eventTitle, roomTitle } = transaction;
  switch (transaction.type) {
    case 'BOOKING_PAYMENT_CARD':
      // No booker is passed for a card payment, so the name stays out even when the transaction
      // has it; the cash case below adds it.
      return getBookingTitle(intl, roomTitle);
    case 'BOOKING_PAYMENT_CASH':
      return getBookingTitle(intl, roomTitle, getRoomBooker(transaction));
    case 'TRANSACTION_MONEY_TYPE_DESK_BOOKING_CARD':
      return getBookingTitle(intl, deskTitle);
    case 'TRANSACTION_MONEY_TYPE_DESK_BOOKING_EXTERNAL':
      return getBookingTitle(intl, deskTitle, getDeskBooker(transaction));
    case 'TRANSACTION_MONEY_TYPE_EVENT_USER_CARD':
      // Unlike a ticket paid with credits, this one needs no holder: the event's title is enough
      // for "Soup Ticket".
      return getTicketTitle(intl, eventTitle);
    case 'TRANSACTION_MONEY_TYPE_SERVICE_APPLICATION_CARD':
      return getProductTitle(intl, transaction);
    case 'TRANSACTION_MONEY_TYPE_CREDITS_PURCHASE_CARD':
      // A missing amount is shown as 0 credits. With 25 and the emoji "✦" the title is "Credits (✦
      // 25)".
      return intl.formatMessage(
        { defaultMessage: 'Credits ({amount})' },
        { amount: displayCredits(creditsPurchasedAmount ?? 0, creditsEmoji, intl.locale) },
      );
    // How a bill was paid makes no difference here: all three types give "Bill May" for the title
    // "May", and "Bill" without one.
    case 'INVOICE_PAYMENT_BANK_TRANSFER':
    case 'INVOICE_PAYMENT_CARD':
    case 'PAYMENT_INVOICE':
      return billTitle
        ? intl.formatMessage(
            {
              id: 'utils-transactions-money-transaction-payment-bill-default',
              defaultMessage: 'Bill {billTitle}',
            },
            { billTitle },
          )
        : intl.formatMessage(texts.bill);
    default:
      return intl.formatMessage(texts.transaction);
  }
}

/**
 * Typed as plain strings so that `includes` accepts the type of a money transaction too. Whatever
 * is not listed counts as not incoming, unknown types among them, so a new type that brings
 * credits has to be entered here.
 */
const typesIncoming: readonly string[] = [
  'TRANSACTION_CREDITS_TYPE_BOOKING_REFUND',
  'TRANSACTION_CREDITS_TYPE_DESK_BOOKING_REFUND',
  'TRANSACTION_CREDITS_TYPE_EVENT_USER_REFUND',
  'TRANSACTION_CREDITS_TYPE_MONTHLY_SUBSCRIPTION_RENEWAL',
  'TRANSACTION_CREDITS_TYPE_PURCHASE_ALLOCATION',
  'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_EXPIRING',
  'TRANSACTION_CREDITS_TYPE_TRANSFER_ADMIN_PERMANENT',
];

/** Credits are shown without a sign: the type says which way they went. */
export const isTransactionCreditsTypeIncoming = ({ type }: Transaction) => typesIncoming.includes(type);

/** Also of a type that this app doesn't know yet. */
export const isTransactionCredits = (transaction: Transaction): transaction is TransactionCredits =>
  transaction.type.startsWith('TRANSACTION_CREDITS_TYPE_');
