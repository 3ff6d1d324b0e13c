/*
 * Turns desks, seats and prices into short texts in the reader's language. Prices are formatted
 * first, with the location's currency or the credits emoji, and then joined or set into a sentence
 * that fits the ways of paying at hand. Seat labels rest on a sort by number that the desk form
 * uses as well. Where there is no price to name, the price functions return undefined rather than
 * an empty text.
 */
import type { IntlShape } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPriceWithTaxes } from '@/suite/payments/taxes';
import type { Price } from '@/suite/payments/types';
import { isGiven } from '@/utils/is-given';
import type { Desk, DeskSeat } from './types';

/** The price of one seat for one day; nothing for a desk that is free. */
export function displayDeskPriceLabel(
  intl: IntlShape,
  { creditsPrice, isCreditsEnabled, isMoneyEnabled, moneyPriceDiscounted }: Desk,
  { creditsEnabled, currencyCode }: Organization,
  creditsEmoji: string | null | undefined,
): string | undefined {
  // Exactly 0 makes a desk free, and then its credits price is hidden too. A missing money price
  // doesn't count as free: it is shown as a price of 0.
  const isFree = isMoneyEnabled && moneyPriceDiscounted === 0;
  // An entry is false when its way of paying is off. Credits have to be enabled on the desk and in
  // the location.
  const prices = [
    isCreditsEnabled && creditsEnabled && !isFree && displayCredits(creditsPrice ?? 0, creditsEmoji, intl.locale),
    isMoneyEnabled && !isFree && displayPrice(moneyPriceDiscounted ?? 0, currencyCode, intl.locale),
  ];
  // With both entries false the joined text is empty, which becomes undefined here.
  return prices.filter(Boolean).join(' • ') || undefined;
}

/**
 * Sorts a copy, since sort works in place and the caller's list is readonly. The type parameter
 * keeps the other fields of a seat, such as its id, in the result.
 */
export const getSortedDeskSeats = <Seat extends Pick<DeskSeat, 'number'>>(seats: readonly Seat[]): Seat[] =>
  [...seats].sort((first, second) => first.number - second.number);

/** Which seats are booked: "Seat 7", "Seats: 2 and 5". */
export function displayDeskSeatsLabel(intl: IntlShape, seats: readonly Pick<DeskSeat, 'number'>[]): string {
  // Sorted first, so seats 5 and 2 read "2 and 5" whatever the order of booking.
  const numbers = getSortedDeskSeats(seats).map(({ number }) => number);
  if (numbers.length === 1) {
    return intl.formatMessage(
      { id: 'utils-labels-desk-seats-single', defaultMessage: 'Seat {seat}' },
      { seat: String(numbers[0]) },
    );
  }
  // An empty list ends up here as well, not in the singular. The numbers become strings because a
  // list formatter joins texts.
  return intl.formatMessage(
    { id: 'utils-labels-desk-seats-plural', defaultMessage: 'Seats: {seats}' },
    { seats: intl.formatList(numbers.map(String), { type: 'conjunction' }) },
  );
}

/**
 * What the sentence needs besides the price itself: the language, the currency with its taxes, and
 * the sign for credits.
 */
interface PriceTexts {
  creditsEmoji: string | null | undefined;
  intl: IntlShape;
  organization: Organization;
}

/** What a seat costs in this checkout, taxes named; nothing without a price. */
export function getDeskSeatPriceSentence(
  { creditsEmoji, intl, organization }: PriceTexts,
  { credits, money }: Price,
): string | undefined {
  // Either part is false when its amount isn't given, and the branches below choose the sentence
  // by that.
  const priceCredits = isGiven(credits) && displayCredits(credits, creditsEmoji, intl.locale);
  const priceMoney =
    isGiven(money) &&
    getPriceWithTaxes(intl, displayPrice(money, organization.currencyCode, intl.locale), organization);
  // Has to come before the check for credits alone, which would otherwise catch this case and
  // leave out the money.
  if (priceCredits && priceMoney) {
    return intl.formatMessage(
      {
        id: 'suite-modal-organization-desks-booking-create-price-points-and-money',
        defaultMessage: 'The price is {priceMoney} or {priceCredits} per seat per day.',
      },
      { priceCredits, priceMoney },
    );
  }
  if (priceCredits) {
    return intl.formatMessage(
      {
        id: 'suite-modal-organization-desks-booking-create-price-points',
        defaultMessage: 'The price is {priceCredits} per seat per day.',
      },
      { priceCredits },
    );
  }
  // Credits are ruled out by now, so without money there is nothing to say.
  if (!priceMoney) return undefined;
  return intl.formatMessage(
    {
      id: 'suite-modal-organization-desks-booking-create-price-money',
      defaultMessage: 'The price is {priceMoney} per seat per day.',
    },
    { priceMoney },
  );
}
