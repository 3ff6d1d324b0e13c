/*
 * Pins down the English texts for seat numbers, seat counts and desk prices, including the cases
 * in which no text is given at all.
 */
import { createIntl } from 'react-intl';
import { displaySeatsLabel } from '@/suite/rooms/seats-label';
import { createOrganization } from '@/test/createOrganization';
import { displayDeskPriceLabel, displayDeskSeatsLabel } from './labels';
import type { Desk } from './types';

const intl = createIntl({ locale: 'en' });

test('seats are named in their order, and counted', () => {
  // Out of order on purpose: the label has to sort them, and slice(1) then leaves the 2 for the
  // singular text.
  const seats = [{ number: 5 }, { number: 2 }];
  expect(displayDeskSeatsLabel(intl, seats)).toBe('Seats: 2 and 5');
  expect(displayDeskSeatsLabel(intl, seats.slice(1))).toBe('Seat 2');
  expect([undefined, 0, 1, 12].map((count) => displaySeatsLabel(intl, count))).toEqual([
    undefined,
    '0 seats',
    '1 seat',
    '12 seats',
  ]);
});

// Each row holds the test's name, the price fields, whether the location has credits, and the
// expected label. In the last row money isn't enabled, so a money price of 0 doesn't make the desk
// free and the credits still show.
test.each<[string, Partial<Desk>, boolean, string | undefined]>([
  ['both prices', { isCreditsEnabled: true, isMoneyEnabled: true, moneyPriceDiscounted: 12 }, true, '✦ 2 • €12.00'],
  [
    'no credits in the location',
    { isCreditsEnabled: true, isMoneyEnabled: true, moneyPriceDiscounted: 12 },
    false,
    '€12.00',
  ],
  [
    'free for money is free',
    { isCreditsEnabled: true, isMoneyEnabled: true, moneyPriceDiscounted: 0 },
    true,
    undefined,
  ],
  ['credits alone', { isCreditsEnabled: true, moneyPriceDiscounted: 0 }, true, '✦ 2'],
])('%s', (_, prices, creditsEnabled, label) => {
  // The row's fields are spread last, over a desk that costs 2 credits and has neither way of
  // paying enabled.
  const desk = { creditsPrice: 2, id: 'desk', organizationRef: 'here', seats: [], title: 'Window', ...prices };
  const organization = createOrganization({ creditsEnabled });
  expect(displayDeskPriceLabel(intl, desk, organization, '✦')).toBe(label);
});
