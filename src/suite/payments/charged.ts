import type { IntlShape } from 'react-intl';
import { alertError } from '@/components/feedback/alerts';
import type { Organization } from '@/suite/organizations/types';
import { parseNumberFromString } from '@/utils/checks';
import { type DateValue, parseDateToTimestamp } from '@/utils/dates';
import { isGiven } from '@/utils/is-given';
import { serviceToleranceMsec } from '@/utils/service-time';
import { getCurrencyFractionSizeByCode, roundTo } from './currencies';
import { displayCredits, displayPrice } from './money';
import type { Paid } from './payment-label';
import { paymentTypeIsCredits, paymentTypeIsMoney } from './payment-types';
import { getGrossPrice } from './taxes';
import type { PaymentOption, PaymentType, Price } from './types';

/** Money in a currency, or credits, which have none. */
export interface Sum {
  amount: number;
  currencyCode?: string;
}

/** As forms hold it in which administrators change a price. */
export const getTypedPrice = ({ priceCredits, priceMoney }: { priceCredits: string; priceMoney: string }): Price => ({
  credits: parseNumberFromString(priceCredits),
  money: parseNumberFromString(priceMoney),
});

/** What a purchase will cost by the price that the person sees, for the way to pay that they have chosen. */
export function getSumToPay(
  paymentMethod: PaymentOption | undefined,
  { credits, money }: Price,
  organization: Organization,
): number | undefined {
  if (paymentTypeIsCredits(paymentMethod?.type)) return credits ?? undefined;
  return paymentTypeIsMoney(paymentMethod?.type) && isGiven(money)
    ? getGrossPrice(Number(money), organization)
    : undefined;
}

/** What it has cost. */
export function getCharged({ billItem, paymentType, transaction }: Paid): Sum | undefined {
  if (billItem) return { amount: billItem.grossAmount, currencyCode: billItem.currencyCode };
  const { credits, money } = transaction ?? {};
  if (paymentTypeIsCredits(paymentType)) return credits ? { amount: Math.abs(credits.amount) } : undefined;
  return money?.currencyCode && money.amount !== undefined
    ? { amount: money.amount, currencyCode: money.currencyCode }
    : undefined;
}

/** Whether something can be what was bought then: the service may be late to tell of the newest. */
export const isMadeSince = (date: DateValue, sentDate: number) =>
  parseDateToTimestamp(date) > sentDate - serviceToleranceMsec;

/** The service and the app may round differently: by a cent, or by a whole unit where a currency has no cents. */
const getTolerance = (currencyCode = '') => (getCurrencyFractionSizeByCode(currencyCode) === 0 ? 1 : 0.01);

interface Expected {
  paymentType: PaymentType;
  /** What the person was told that it costs. */
  sumToPay: number | undefined;
}

/**
 * The price may have been changed since the person saw it, or an earlier try, whose answer got lost, has paid in another
 * way than is chosen now: then they learn what they have paid.
 */
export function tellOtherPrice(
  { creditsEmoji, intl }: { creditsEmoji: string | null | undefined; intl: IntlShape },
  { paymentType, sumToPay }: Expected,
  charged: Sum | undefined,
) {
  if (!charged || sumToPay === undefined) return;
  const { amount, currencyCode } = charged;
  const isSameUnit = paymentTypeIsCredits(paymentType) === !currencyCode;
  if (isSameUnit && roundTo(2, Math.abs(amount - sumToPay)) <= getTolerance(currencyCode)) return;
  const price = currencyCode
    ? displayPrice(amount, currencyCode, intl.locale)
    : displayCredits(amount, creditsEmoji, intl.locale);
  alertError({
    text: intl.formatMessage({ defaultMessage: 'You have been charged {price}.' }, { price }),
    title: isSameUnit
      ? intl.formatMessage({ defaultMessage: 'Price Has Changed' })
      : intl.formatMessage({ defaultMessage: 'Payment' }),
  });
}
