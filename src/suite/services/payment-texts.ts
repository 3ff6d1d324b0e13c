import type { IntlShape } from 'react-intl';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPaymentLabel, type Paid } from '@/suite/payments/payment-label';
import { paymentTypeIsCard, paymentTypeIsCredits } from '@/suite/payments/payment-types';
import type { ServiceApplication } from './types';

type Order = Pick<ServiceApplication, 'billItem' | 'paymentType' | 'transaction'>;

/** Orders have one transaction for credits and money alike. */
export function getPaid({ billItem, paymentType, transaction }: Order): Paid {
  if (!transaction) return { billItem, paymentType };
  const { amount, company, currencyCode, paymentMethodLabel } = transaction;
  return {
    billItem,
    paymentType,
    transaction: paymentTypeIsCredits(paymentType)
      ? { credits: { amount, company } }
      : { money: { amount: amount || undefined, currencyCode, paymentMethodLabel } },
  };
}

/** How an order was paid, such as "Personal Credits (✦ 2)". */
export const getServiceApplicationPaymentLabel = (
  intl: IntlShape,
  creditsEmoji: string | null | undefined,
  order: Order,
) => getPaymentLabel(intl, creditsEmoji, getPaid(order));

/** What an order has cost; nothing when it was free. */
export function getServiceApplicationPrice(intl: IntlShape, creditsEmoji: string | null | undefined, order: Order) {
  const { billItem, transaction } = getPaid(order);
  if (billItem) return displayPrice(billItem.grossAmount, billItem.currencyCode, intl.locale);
  const { credits, money } = transaction ?? {};
  if (credits) return displayCredits(Math.abs(credits.amount), creditsEmoji, intl.locale);
  return money?.amount && money.currencyCode ? displayPrice(money.amount, money.currencyCode, intl.locale) : undefined;
}

/** An order that isn't paid in the payment window is deleted after a while. */
export const isServiceApplicationPaidByCardAndStatusPending = ({ paymentType, transaction }: Order) =>
  paymentTypeIsCard(paymentType) && transaction?.status === 'PENDING';
