import type { IntlShape } from 'react-intl';
import { isGiven } from '../../utils/is-given';
import type { Organization } from '../organizations/types';
import { displayCredits, displayPrice } from '../payments/money';
import type { Desk, DeskSeat } from './types';

/** The price of one seat for one day; nothing for a desk that is free. */
export function displayDeskPriceLabel(
  intl: IntlShape,
  { creditsPrice, isCreditsEnabled, isMoneyEnabled, moneyPriceDiscounted }: Desk,
  { creditsEnabled, currencyCode }: Organization,
  creditsEmoji: string | null | undefined,
): string | undefined {
  const isFree = isMoneyEnabled && moneyPriceDiscounted === 0;
  const prices = [
    isCreditsEnabled && creditsEnabled && !isFree && displayCredits(creditsPrice ?? 0, creditsEmoji),
    isMoneyEnabled && !isFree && displayPrice(moneyPriceDiscounted ?? 0, currencyCode, intl.locale),
  ];
  return prices.filter(Boolean).join(' • ') || undefined;
}

/** Which seats are booked: "Seat 7", "Seats: 2 and 5". */
export function displayDeskSeatsLabel(intl: IntlShape, seats: readonly Pick<DeskSeat, 'number'>[]): string {
  const numbers = seats.map(({ number }) => number).sort((first, second) => first - second);
  if (numbers.length === 1) {
    return intl.formatMessage(
      { id: 'utils-labels-desk-seats-single', defaultMessage: 'Seat {seat}' },
      { seat: String(numbers[0]) },
    );
  }
  return intl.formatMessage(
    { id: 'utils-labels-desk-seats-plural', defaultMessage: 'Seats: {seats}' },
    { seats: intl.formatList(numbers.map(String), { type: 'conjunction' }) },
  );
}

/** How many seats there are: "1 seat", "12 seats". */
export function displaySeatsLabel(intl: IntlShape, seats: number | null | undefined): string | undefined {
  if (!isGiven(seats)) return undefined;
  const values = { number: String(seats) };
  return intl.formatPlural(seats) === 'one'
    ? intl.formatMessage({ id: 'utils-labels-seats-single', defaultMessage: '{number} seat' }, values)
    : intl.formatMessage({ id: 'utils-labels-seats-plural', defaultMessage: '{number} seats' }, values);
}
