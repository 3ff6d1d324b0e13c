import type { IntlShape } from 'react-intl';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { paymentTypeIsBill, paymentTypeIsCard, paymentTypeIsCredits } from '@/suite/payments/payment-types';
import type { Refund, RoomBooking } from '../types';

/** How a room or a desk was paid. */
export type Charged = Pick<RoomBooking, 'billItem' | 'paymentType' | 'transaction'>;

interface Context {
  /** The sign of the network's credits. */
  creditsEmoji: string | null | undefined;
  intl: IntlShape;
}

/** Whether a refund comes by itself; one to a card is made by hand. */
export const isRefundAutomatic = ({ billItem, paymentType, transaction }: Charged) =>
  (paymentTypeIsCredits(paymentType) && Boolean(transaction?.credits?.amount)) ||
  (paymentTypeIsBill(paymentType) && Boolean(billItem));

/** Asks whether to delete a booking, and says what will become of its payment. */
export function getBookingDeleteText(
  { creditsEmoji, intl }: Context,
  { billItem, paymentType, transaction }: Charged,
  isTooLateForRefund: boolean,
): string {
  const askWithAmount = (amount: string) =>
    intl.formatMessage(
      { defaultMessage: 'Are you sure you want to delete this booking? {amount} will be refunded.' },
      { amount },
    );
  const credits = paymentTypeIsCredits(paymentType) && transaction?.credits;
  if (credits && credits.amount !== 0) {
    return isTooLateForRefund
      ? intl.formatMessage({
          defaultMessage: 'Are you sure you want to delete this booking? No credits will be refunded.',
        })
      : askWithAmount(displayCredits(Math.abs(credits.amount), creditsEmoji, intl.locale));
  }
  const bill = paymentTypeIsBill(paymentType) && billItem;
  const isCard = paymentTypeIsCard(paymentType);
  if (!bill && !isCard) {
    return intl.formatMessage({
      id: 'alert-confirmation-organization-booking-delete-text',
      defaultMessage: 'Are you sure you want to delete this booking? This action is irreversible.',
    });
  }
  if (isTooLateForRefund) {
    return intl.formatMessage({
      defaultMessage: 'Are you sure you want to delete this booking? The payment will not be refunded.',
    });
  }
  return bill
    ? askWithAmount(displayPrice(bill.grossAmount, bill.currencyCode, intl.locale))
    : intl.formatMessage({
        defaultMessage:
          'Are you sure you want to delete this booking? The refund is processed manually by an administrator.',
      });
}

interface Receipt {
  /** The location's, which refunds are made in. */
  currencyCode: string;
  /** Whether the money comes back to whoever reads this. */
  isOwner: boolean;
}

/** What was given back for a deleted booking; nothing where nothing was. */
export function getRefundText(
  { creditsEmoji, intl }: Context,
  { credits, money }: Refund,
  { currencyCode, isOwner }: Receipt,
): string | undefined {
  if (credits && credits > 0) {
    return isOwner
      ? intl.formatMessage(
          { id: 'suite-alerts-refund-booking-credits-for-owner', defaultMessage: '{points} successfully refunded.' },
          { points: displayCredits(credits, creditsEmoji, intl.locale) },
        )
      : intl.formatMessage({
          id: 'suite-alerts-refund-booking-credits-for-admin',
          defaultMessage: 'Booking owner got 100% refund of credits.',
        });
  }
  if (!money || money <= 0) return undefined;
  return isOwner
    ? intl.formatMessage(
        { id: 'suite-alerts-refund-booking-money-for-owner', defaultMessage: '{price} successfully refunded.' },
        { price: displayPrice(money, currencyCode, intl.locale) },
      )
    : intl.formatMessage({
        id: 'suite-alerts-refund-booking-money-for-admin',
        defaultMessage: 'Booking owner got 100% refund of money.',
      });
}
