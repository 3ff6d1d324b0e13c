import type { IntlShape } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { isBalanceEnough } from '@/suite/payments/credits-shortage';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { paymentTypeIsCredits, paymentTypeIsMoney } from '@/suite/payments/payment-types';
import { getGrossPrice } from '@/suite/payments/taxes';
import type { PaymentOption } from '@/suite/payments/types';
import { parseNumberFromString } from '@/utils/checks';
import { convertFromMsecToHours } from '@/utils/units';

/** More digits are only noise: three hours at 1.1 credits aren't 3.3000000000000003. */
const SIGNIFICANT_DIGITS = 12;

/** Of a booking's whole time, in credits or in money; rounded to no currency yet. */
export function getBookingPrice(hourlyPrice: number | null | undefined, fromMsec: number, toMsec: number): number {
  const hours = Math.max(0, convertFromMsecToHours(toMsec - fromMsec));
  return Number(((hourlyPrice ?? 0) * hours).toPrecision(SIGNIFICANT_DIGITS));
}

/** Whether the chosen credits are enough for the price in the form; other ways to pay have no balance. */
export function isBalanceCreditsValid(bookingPriceCredits: string, paymentMethod: PaymentOption | undefined): boolean {
  const price = parseNumberFromString(bookingPriceCredits);
  return isBalanceEnough(paymentMethod, price ?? Number.POSITIVE_INFINITY);
}

/** Whether credits can be spent at a location at all: another one's only where the network lends them. */
export const isCreditsQuoteValid = (paymentMethod: PaymentOption | undefined, organizationId: string) =>
  !paymentTypeIsCredits(paymentMethod?.type) ||
  paymentMethod?.organizationRef === organizationId ||
  (paymentMethod?.quotePercent ?? 0) > 0;

interface Checkout {
  /** As the form holds them. */
  bookingPriceCredits: string;
  bookingPriceMoney: string;
  intl: IntlShape;
  organization: Organization;
  paymentMethod: PaymentOption | undefined;
}

/** Says what the tap will cost, taxes included. */
export function getBookingButtonLabel({
  bookingPriceCredits,
  bookingPriceMoney,
  intl,
  organization,
  paymentMethod,
}: Checkout): string {
  const type = paymentMethod?.type;
  const credits = paymentTypeIsCredits(type) ? parseNumberFromString(bookingPriceCredits) : undefined;
  const money = paymentTypeIsMoney(type) ? parseNumberFromString(bookingPriceMoney) : undefined;
  if (type === 'PAYMENT_TYPE_FREE' || money === 0) {
    return intl.formatMessage({
      id: 'suite-modal-organization-bookings-booking-create-book-for-free',
      defaultMessage: 'Book for free',
    });
  }
  if (credits !== undefined) {
    return intl.formatMessage(
      { id: 'suite-modal-organization-bookings-booking-create-book-for-points', defaultMessage: 'Book for {balance}' },
      { balance: displayCredits(credits, paymentMethod?.creditsEmoji, intl.locale) },
    );
  }
  if (money !== undefined) {
    return intl.formatMessage(
      { id: 'suite-modal-organization-bookings-booking-create-book-for-cash', defaultMessage: 'Book for {price}' },
      { price: displayPrice(getGrossPrice(money, organization), organization.currencyCode, intl.locale) },
    );
  }
  return intl.formatMessage({ id: 'suite-modal-organization-bookings-booking-create-book', defaultMessage: 'Book' });
}
