/*
 * Turns bills and their items into the texts people read: amounts, labels, notes on deletion and
 * statuses. Money passes through one function that yields one text or two, depending on whether a
 * second currency is set, and callers join them as they need. Booking and ticket labels pick a
 * whole message for each case, so that translations can order the words their own way. Nothing
 * here reads the store; `intl` and the data come in as arguments.
 */
import type { IntlShape } from 'react-intl';
import { getTransactionMoneyStatusTranslated } from '@/suite/credits/transactions/payment-texts';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { isFilled } from '@/utils/checks';
import { formatName } from '@/utils/names';
import { getDateTimeConfig } from '@/utils/time-formats';
import { hasAmountToPay } from './rules';
import type { Bill, BillItem } from './types';

/**
 * `base` is in `currencyCode` and `alt` in `altCurrencyCode`. Both are shown as they come, and
 * nothing is converted here.
 */
interface Amounts {
  alt?: number | null;
  altCurrencyCode?: string | null;
  base: number;
  currencyCode: string;
}

/** An amount in each currency of a bill: the one that is paid, and the location's own in brackets. */
function displayEach({ locale }: IntlShape, { alt, altCurrencyCode, base, currencyCode }: Amounts): string[] {
  // The brackets are added only where another currency stands in front. If that currency is set
  // but its amount is missing, the amount reads as 0.
  const baseText = displayPrice(base, currencyCode, locale);
  return altCurrencyCode ? [displayPrice(alt ?? 0, altCurrencyCode, locale), `(${baseText})`] : [baseText];
}

/** Such as "$21.60 (€20.00)". */
export const displayBoth = (intl: IntlShape, amounts: Amounts) => displayEach(intl, amounts).join(' ');

/**
 * The spread brings the currency codes along; `alt` and `base` then pick the gross sums from among
 * the item's amounts.
 */
export const displayGrossAmount = (intl: IntlShape, item: BillItem) =>
  displayBoth(intl, { ...item, alt: item.altGrossAmount, base: item.grossAmount });

/** Until a bill is ready for payment, nobody knows the rate that will hold. */
export const displayTotals = (intl: IntlShape, { finalizeDate, ...bill }: Bill) =>
  displayEach(intl, {
    alt: bill.altAmount,
    altCurrencyCode: finalizeDate ? bill.altCurrencyCode : undefined,
    base: bill.amountWithUpcomingItems,
    currencyCode: bill.currencyCode,
  });

/**
 * The checks below treat missing, null and empty texts alike.
 */
type Text = string | null | undefined;

/**
 * Serves rooms and desks alike. The title counts only along with a name: a room called "Attic"
 * without an owner's name is just "Booking".
 */
function getBookingLabel(intl: IntlShape, name: string, title: Text): string {
  if (!name) {
    return intl.formatMessage({ id: 'utils-bill-item-type-booking-payment-type', defaultMessage: 'Booking' });
  }
  return title
    ? intl.formatMessage(
        {
          id: 'utils-bill-item-type-booking-payment-type-with-name-and-room-name',
          defaultMessage: '{roomName} Booking of {name}',
        },
        { name, roomName: title },
      )
    : intl.formatMessage(
        { id: 'utils-bill-item-type-booking-payment-type-with-name', defaultMessage: 'Booking of {name}' },
        { name },
      );
}

/**
 * Follows the same order as the booking label: without a name the event's title is left out too.
 */
function getTicketLabel(intl: IntlShape, name: string, eventTitle: Text): string {
  if (!name) return intl.formatMessage({ defaultMessage: 'Ticket' });
  return eventTitle
    ? intl.formatMessage({ defaultMessage: '{eventTitle} Ticket for {name}' }, { eventTitle, name })
    : intl.formatMessage({ defaultMessage: 'Ticket for {name}' }, { name });
}

/** What a line of a bill is for. */
export function getBillItemTypeTranslated(intl: IntlShape, item: BillItem, creditsEmoji: Text): string {
  switch (item.type) {
    case 'BILL_ITEM_TYPE_CREDITS':
      // A missing amount is shown as 0 credits.
      return intl.formatMessage(
        { defaultMessage: 'Credits ({amount})' },
        { amount: displayCredits(item.transactionCreditsAmount ?? 0, creditsEmoji, intl.locale) },
      );
    case 'BILL_ITEM_TYPE_CUSTOM':
    case 'BILL_ITEM_TYPE_PLAN_ADDON':
      // Free text that stands as it was written, in whatever language that was.
      return item.description ?? '';
    case 'BOOKING_PAYMENT_INVOICE':
      return getBookingLabel(
        intl,
        formatName(item.roomBookingUserNameOwner, item.roomBookingUserSurnameOwner),
        item.roomTitle,
      );
    case 'BILL_ITEM_TYPE_DESK_BOOKING':
      return getBookingLabel(
        intl,
        formatName(item.deskBookingUserNameOwner, item.deskBookingUserSurnameOwner),
        item.deskTitle,
      );
    case 'BILL_ITEM_TYPE_EVENT_USER':
      return getTicketLabel(intl, formatName(item.eventUserName, item.eventUserSurname), item.eventTitle);
    case 'BILL_ITEM_TYPE_PLAN':
      // `isFilled` instead of a truthiness check, because a title of a single space has to count
      // as none and give plain "Plan".
      return isFilled(item.planTitle)
        ? intl.formatMessage(
            { id: 'utils-bill-item-type-plan-with-title-payment-type', defaultMessage: 'Plan {planTitle}' },
            { planTitle: item.planTitle },
          )
        : intl.formatMessage({ id: 'utils-bill-item-type-plan-payment-type', defaultMessage: 'Plan' });
    case 'BILL_ITEM_TYPE_SERVICE_APPLICATION':
      // The service's title is checked first, so an option without a service is dropped and the
      // line reads "Product".
      if (!item.serviceTitle) return intl.formatMessage({ defaultMessage: 'Product' });
      // "Box" with the option "Large" becomes "Box (Large)".
      return item.serviceOptionTitle ? `${item.serviceTitle} (${item.serviceOptionTitle})` : item.serviceTitle;
    // Each member of `BillItemType` has a case above. This one catches a type that the server
    // sends and the union doesn't know, so the line still gets a label.
    default:
      return intl.formatMessage({ id: 'utils-bill-item-type-default', defaultMessage: 'Other' });
  }
}

/**
 * A neutral shape, since items name these fields differently for rooms and desks.
 */
interface Deletion {
  date: Text;
  name: Text;
  surname: Text;
}

/** Who deleted the booking that a line charges for; nothing for one that stands. */
export function getBookingDeletedTranslated(
  intl: IntlShape,
  { date, name, surname }: Deletion,
  timezoneId: string,
): string | undefined {
  // The date alone decides: a name without a date yields no note.
  if (!date) return undefined;
  const values = { date: intl.formatDate(date, getDateTimeConfig(timezoneId)) };
  // Empty when neither part of the name is known; the note then gives just the date.
  const userName = formatName(name, surname);
  return userName
    ? intl.formatMessage(
        {
          id: 'utils-bill-item-booking-deleted-with-user-desc',
          defaultMessage: 'This booking was deleted by {userName} on {date}.',
        },
        { ...values, userName },
      )
    : intl.formatMessage(
        {
          id: 'utils-bill-item-booking-deleted-without-user-desc',
          defaultMessage: 'This booking was deleted on {date}.',
        },
        values,
      );
}

/** How far a bill is, and how much it is about. */
export function getBillStatusTranslated(intl: IntlShape, bill: Bill): string | undefined {
  const { finalizeDate, transactionMoneyPaymentType, transactionMoneyStatus } = bill;
  // Worked out first because several of the outcomes below need it. Before finalizing it holds the
  // location's currency alone.
  const amount = displayTotals(intl, bill).join(' ');
  // Has to come before the checks on the payment: an open bill reads as outstanding whatever its
  // payment status says.
  if (!finalizeDate) {
    return intl.formatMessage(
      { id: 'utils-bill-is-unfinished', defaultMessage: 'Outstanding Balance {amount}' },
      { amount },
    );
  }
  // Such a bill counts as paid even while its status is still "UNPAID" or missing.
  const isPaidOutside = transactionMoneyPaymentType === 'BANK_TRANSFER_PAYMENT_TYPE';
  // Without a status there is nothing to tell, unless the bill was paid by bank transfer.
  if (!isPaidOutside && !transactionMoneyStatus) return undefined;
  // Keeps a bill over nothing from being called unpaid: it reads "€0.00". This stands before the
  // next step, so it also applies to bank transfers.
  if (transactionMoneyStatus === 'UNPAID' && !hasAmountToPay(bill)) return amount;
  const status = isPaidOutside ? 'APPROVED' : transactionMoneyStatus;
  return getTransactionMoneyStatusTranslated(intl, { amount, status });
}
