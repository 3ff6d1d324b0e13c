/*
 * Turns the booking before and after an edit into the text of a success message. The difference is
 * looked for in the bill, then in the transaction's money, then in its credits, and the first that
 * isn't 0 decides. Its sign picks the sentence, while the label carries the amount without a sign.
 */
import type { IntlShape } from 'react-intl';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import type { RoomBooking } from '../types';

type Paid = Pick<RoomBooking, 'billItem' | 'transaction'>;

interface Edit {
  bookingOld: Paid;
  bookingUpdated: Paid;
  creditsEmoji: string | null | undefined;
  intl: IntlShape;
}

/** What the service charged more, or gave back where it is negative. */
function getPriceDifference({ bookingOld, bookingUpdated, creditsEmoji, intl }: Edit) {
  const { billItem, transaction } = bookingUpdated;
  const getMoney = (difference: number, currencyCode: string) => ({
    difference,
    label: displayPrice(Math.abs(difference), currencyCode, intl.locale),
  });
  // An old booking without a bill counts as 0, so a new bill is charged in full. From 20 to 30
  // gives 10, a charge; from 30 to 20 gives -10, a refund.
  const bill = billItem ? billItem.grossAmount - (bookingOld.billItem?.grossAmount ?? 0) : 0;
  // An unchanged bill doesn't end the search; the transaction is looked at next.
  if (billItem && bill) return getMoney(bill, billItem.currencyCode);
  const money = transaction?.money ? transaction.money.amount - (bookingOld.transaction?.money?.amount ?? 0) : 0;
  if (transaction?.money && money) return getMoney(money, transaction.money.currencyCode);
  // Compared by size, since credits can be negative: -2 before and -3 after gives 3 - 2 = 1
  // charged.
  const credits = transaction?.credits
    ? Math.abs(transaction.credits.amount) - Math.abs(bookingOld.transaction?.credits?.amount ?? 0)
    : 0;
  // Also the result when nothing changed. The difference is then 0 and the label goes unused.
  return { difference: credits, label: displayCredits(Math.abs(credits), creditsEmoji, intl.locale) };
}

/** For the toast after a booking was changed. */
export function getBookingEditSuccessText(edit: Edit): string {
  const { intl } = edit;
  const { difference, label } = getPriceDifference(edit);
  if (difference > 0) {
    return intl.formatMessage(
      {
        id: 'suite-alerts-success-booking-edit-charge',
        defaultMessage: 'Booking changed. {priceDifferenceToPay} charged.',
      },
      { priceDifferenceToPay: label },
    );
  }
  if (difference < 0) {
    return intl.formatMessage(
      {
        id: 'suite-alerts-success-booking-edit-refund',
        defaultMessage: 'Booking changed. {priceDifferenceToRefund} refunded.',
      },
      { priceDifferenceToRefund: label },
    );
  }
  return intl.formatMessage({ id: 'suite-alerts-success-booking-edit', defaultMessage: 'Booking changed.' });
}
