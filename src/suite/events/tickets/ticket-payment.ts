/*
 * Turns the payment fields of a ticket into what people read: how it was paid, what it cost, what
 * a cancellation would give back and what it did give back. The payment type decides which fields
 * count: credits, a bill item or a money transaction. The refund functions compare the event's
 * start and threshold with a time that the caller passes in, so they never read the clock
 * themselves.
 */
import { defineMessage, type IntlShape } from 'react-intl';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPaymentLabel, type Paid } from '@/suite/payments/payment-label';
import { paymentTypeIsBill, paymentTypeIsCard, paymentTypeIsCredits } from '@/suite/payments/payment-types';
import type { Refund } from '@/suite/rooms/bookings/types';
import { isRefundThresholdPassed } from '@/suite/rooms/refunds';
import type { Event, EventUser } from '../types';

/** A ticket's payment in the form that bookings have. */
export function getPaid(ticket: EventUser): Paid {
  // The currency code decides whether there is a bill item; a bill with a currency but no amount
  // counts as 0. A money amount of 0 becomes undefined instead, so that a card payment of 0 is
  // labelled "Visa" without a price.
  const {
    billItemCompanyTitle,
    billItemCurrencyCode,
    billItemGrossAmount,
    paymentMethodLabel,
    transactionMoneyAmount,
    transactionMoneyCurrencyCode,
  } = ticket;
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

/** What a ticket has cost; nothing when it was free. */
export function getEventPassPrice(
  intl: IntlShape,
  ticket: EventUser,
  creditsEmoji: string | null | undefined,
): string | undefined {
  // Credits that were spent are stored as a negative amount, so -10 is shown as 10. Zero credits
  // still give a price, "✦ 0".
  if (paymentTypeIsCredits(ticket.paymentType)) {
    return displayCredits(Math.abs(ticket.transactionCreditsAmount ?? 0), creditsEmoji, intl.locale);
  }
  // A bill of 0 keeps its amount, while a money amount of 0 is dropped: the first still gives a
  // price, the second gives none.
  const [amount, currencyCode] = paymentTypeIsBill(ticket.paymentType)
    ? [ticket.billItemGrossAmount ?? 0, ticket.billItemCurrencyCode]
    : [ticket.transactionMoneyAmount || undefined, ticket.transactionMoneyCurrencyCode];
  // The comparison with undefined lets a bill of 0 through, which a plain truth check would drop.
  // Without a currency there is no price at all.
  return amount !== undefined && currencyCode ? displayPrice(amount, currencyCode, intl.locale) : undefined;
}

export const ticketPendingText = defineMessage({
  defaultMessage: 'The ticket is pending and will be deleted in 15 minutes if the payment is not completed.',
});

/** The service deletes such a ticket when the payment takes too long. */
export const isEventPaidByCardAndStatusPending = ({ paymentType, transactionMoneyStatus }: EventUser) =>
  paymentTypeIsCard(paymentType) && transactionMoneyStatus === 'PENDING';

/** Whether the payment comes back by itself when the ticket is cancelled at that time; one by card is given back by hand. */
export function isTicketRefundAutomatic(
  { refundThreshold, startDate }: Event,
  ticket: EventUser,
  time: number,
): boolean {
  const { billItemCurrencyCode, paymentType, transactionCreditsAmount } = ticket;
  // Zero credits are nothing to give back, so they don't count as paid. For a bill the currency
  // code is enough, whatever the amount.
  const isPaid =
    (paymentTypeIsCredits(paymentType) && Boolean(transactionCreditsAmount)) ||
    (paymentTypeIsBill(paymentType) && Boolean(billItemCurrencyCode));
  return isPaid && !isRefundThresholdPassed(startDate, refundThreshold, time);
}

/** What becomes of the payment when the ticket is cancelled now. */
export function getEventUserRefundText(
  intl: IntlShape,
  event: Event | undefined,
  ticket: EventUser,
  creditsEmoji: string | null | undefined,
  now: number,
): string {
  const irreversible = intl.formatMessage({ defaultMessage: 'This action is irreversible.' });
  // Without the event neither its start nor its threshold is known, so no refund is promised or
  // ruled out.
  if (!event) return irreversible;
  const isLate = isRefundThresholdPassed(event.startDate, event.refundThreshold, now);
  const notRefunded = intl.formatMessage({ defaultMessage: 'The payment will not be refunded.' });
  const { paymentType, transactionCreditsAmount } = ticket;

  // Cards are settled first because their text names no amount, and so needs none on the ticket.
  if (paymentTypeIsCard(paymentType)) {
    return isLate
      ? notRefunded
      : intl.formatMessage({ defaultMessage: 'The refund is processed manually by an administrator.' });
  }
  const isPaidWithCredits = paymentTypeIsCredits(paymentType) && Boolean(transactionCreditsAmount);
  // Free tickets and those for 0 credits end here, early or late, as there is no payment to speak
  // of.
  if (!isPaidWithCredits && !paymentTypeIsBill(paymentType)) return irreversible;
  if (isLate) {
    return isPaidWithCredits ? intl.formatMessage({ defaultMessage: 'No credits will be refunded.' }) : notRefunded;
  }
  // For -10 credits this gives "✦ 10", and the text becomes "✦ 10 will be refunded." A bill
  // without a currency has no price and falls back to the general warning.
  const amount = getEventPassPrice(intl, ticket, creditsEmoji);
  return amount ? intl.formatMessage({ defaultMessage: '{amount} will be refunded.' }, { amount }) : irreversible;
}

/** What was given back for a cancelled ticket; nothing where nothing was. */
export function getEventUserRefundSuccessText(
  intl: IntlShape,
  { billItemCurrencyCode, transactionMoneyCurrencyCode }: EventUser,
  { credits, money }: Refund,
  creditsEmoji: string | null | undefined,
): string | undefined {
  // Credits go first: if the refund holds both credits and money, only the credits are named. An
  // amount of 0 counts as none.
  if (credits) {
    const points = displayCredits(credits, creditsEmoji, intl.locale);
    return intl.formatMessage({ defaultMessage: '{points} successfully refunded.' }, { points });
  }
  // The refund brings an amount without a currency here, so it is taken from the ticket, the
  // transaction's before the bill's.
  const currencyCode = transactionMoneyCurrencyCode || billItemCurrencyCode;
  if (!money || !currencyCode) return undefined;
  const price = displayPrice(money, currencyCode, intl.locale);
  return intl.formatMessage({ defaultMessage: '{price} successfully refunded.' }, { price });
}
