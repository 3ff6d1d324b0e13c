import type { IntlShape } from 'react-intl';
import { isGiven } from '@/utils/is-given';

/** How many seats a room or a desk has: "1 seat", "12 seats". */
export function displaySeatsLabel(intl: IntlShape, seats: number | null | undefined): string | undefined {
  if (!isGiven(seats)) return undefined;
  const values = { number: String(seats) };
  return intl.formatPlural(seats) === 'one'
    ? intl.formatMessage({ id: 'utils-labels-seats-single', defaultMessage: '{number} seat' }, values)
    : intl.formatMessage({ id: 'utils-labels-seats-plural', defaultMessage: '{number} seats' }, values);
}
