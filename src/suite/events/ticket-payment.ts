/*
 * Turns the flat payment fields of a ticket into texts: how it was paid, and what happens to the
 * money on cancellation. The label goes through the same function as for bookings, after the
 * ticket has been brought into their shape. The refund text depends on the payment type, on the
 * moment passed in as now and on the event's threshold. Nothing is stored or requested here.
 */
import type { IntlShape } from 'react-intl';
import { displayCredits, displayPrice } from '../payments/money';
import { getPaymentLabel, type Paid } from '../payments/payment-label';
import { paymentTypeIsCard } from '../payments/payment-types';
import { isRefundThresholdPassed } from '../rooms/refunds';
import type { Event, EventUser } from './types';

/** A ticket's payment in the form that bookings have. */
function getPaid(ticket: EventUser): Paid {
  // The fields are flat on the ticket but nested in Paid, so each title, amount and currency has
  // to be moved to its place.
  const {
    billItemCompanyTitle,
    billItemCurrencyCode,
    billItemGrossAmount,
    paymentMethodLabel,
    transactionMoneyAmount,
    transactionMoneyCurrencyCode,
  } = ticket;
  // The currency code decides whether there is a bill item at all; a missing gross amount then
  // counts as 0. Money of 0 becomes undefined, whereas missing credits become 0.
  return {
    billItem: billItemCurrencyCode
      ? {
          company: { title: billItemCompanyTitle },
          currencyCode: billItemCurrencyCode,
          grossAmount: billItemGrossAmount ?? 0,
        }
      : undefined,
    paymentType: ticket.paymentType,
    transaction: {
      credits: {
        amount: ticket.transactionCreditsAmount ?? 0,
        company: { title: ticket.transactionCreditsCompanyTitle },
      },
      money: {
        amount: transactionMoneyAmount || undefined,
        currencyCode: transactionMoneyCurrencyCode,
        paymentMethodLabel,
      },
    },
  };
}

export const getEventPassPaymentLabel = (intl: IntlShape, ticket: EventUser, creditsEmoji: string | null | undefined) =>
  getPaymentLabel(intl, creditsEmoji, getPaid(ticket));

/** The service deletes such a ticket when the payment takes too long. */
export const isEventPaidByCardAndStatusPending = ({ paymentType, transactionMoneyStatus }: EventUser) =>
  paymentTypeIsCard(paymentType) && transactionMoneyStatus === 'PENDING';

/** What becomes of the payment when the ticket is cancelled now. */
export function getEventUserRefundText(
  intl: IntlShape,
  { refundThreshold, startDate }: Event,
  ticket: EventUser,
  creditsEmoji: string | null | undefined,
  now: number,
): string {
  // Holds just for the given now. A text kept on screen beyond the threshold is outdated and has
  // to be built again.
  const isLate = isRefundThresholdPassed(startDate, refundThreshold, now);
  const irreversible = intl.formatMessage({ defaultMessage: 'This action is irreversible.' });
  const notRefunded = intl.formatMessage({ defaultMessage: 'The payment will not be refunded.' });
  const getRefunded = (amount: string) =>
    intl.formatMessage({ defaultMessage: '{amount} will be refunded.' }, { amount });
  const { billItemCurrencyCode, billItemGrossAmount, paymentType, transactionCreditsAmount } = ticket;

  // Comes before the switch, so a type that counts as a card never reaches the cases below.
  if (paymentTypeIsCard(paymentType)) {
    return isLate
      ? notRefunded
      : intl.formatMessage({ defaultMessage: 'The refund is processed manually by an administrator.' });
  }
  switch (paymentType) {
    case 'PAYMENT_TYPE_CREDITS_COMPANY':
    case 'PAYMENT_TYPE_CREDITS_PERSONAL':
      // With 0 or no credits there is nothing to give back, so neither refund sentence would fit.
      if (!transactionCreditsAmount) return irreversible;
      // A charge may be stored as a negative amount: -3 is shown as 3.
      return isLate
        ? intl.formatMessage({ defaultMessage: 'No credits will be refunded.' })
        : getRefunded(displayCredits(Math.abs(transactionCreditsAmount), creditsEmoji));
    case 'PAYMENT_TYPE_CHARGE_CARD':
    case 'PAYMENT_TYPE_USER_BILL':
      if (isLate) return notRefunded;
      // A price can't be displayed without its currency, so the text then promises no amount.
      return billItemCurrencyCode
        ? getRefunded(displayPrice(billItemGrossAmount ?? 0, billItemCurrencyCode, intl.locale))
        : irreversible;
    default:
      return irreversible;
  }
}
