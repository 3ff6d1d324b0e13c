/*
 * Checks both texts that tell a room's price: the short label on its card and the sentence in the
 * booking form. The label's table overrides fields of a shared room and organization, so a case
 * names only what differs from 10 credits or €18.00 an hour. The sentence's table passes the
 * hourly price in directly.
 */
import { createIntl } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import type { Room } from '../types';
import { displayRoomPriceLabel, getRoomBookingPriceSentence } from './price-labels';

const organization = {
  creditsEnabled: true,
  currencyCode: 'EUR',
  taxEnabled: true,
  taxIsInclusive: false,
  taxRate: 19,
} as Organization;
const texts = { creditsEmoji: '✦', intl: createIntl({ locale: 'en' }), organization };
const room = {
  isCreditsEnabled: true,
  isMoneyEnabled: true,
  minimumTime: 60,
  moneyPriceDiscounted: 18,
  priceCredits: 10,
} as Room;

// Hourly prices are scaled by the shortest booking: 18 yen for 15 minutes are 4.5, shown as ¥5,
// and 0.3 for 45 minutes are 0.225, shown as €0.23. A money price of 0 drops the credits as well.
test.each<[string, Partial<Room>, Partial<Organization>, string | undefined]>([
  ['both', {}, {}, '✦ 10 • €18.00 / hr'],
  ['a short room', { isMoneyEnabled: false, minimumTime: 30 }, {}, '✦ 5 / 30 min'],
  ['a location without credits', {}, { creditsEnabled: false }, '€18.00 / hr'],
  ['yen', { isCreditsEnabled: false, minimumTime: 15 }, { currencyCode: 'JPY' }, '¥5 / 15 min'],
  [
    'half a cent, which is charged as one',
    { isCreditsEnabled: false, minimumTime: 45, moneyPriceDiscounted: 0.3 },
    {},
    '€0.23 / 45 min',
  ],
  ['a room that costs no money, though it has a price in credits', { moneyPriceDiscounted: 0 }, {}, undefined],
  ['a room without prices', { isCreditsEnabled: false, isMoneyEnabled: false }, {}, undefined],
])('%s', (_, fields, place, label) => {
  const there = { ...texts, organization: { ...organization, ...place } };
  expect(displayRoomPriceLabel(there, { ...room, ...fields })).toBe(label);
});

// Units stop at an hour, so a minimum of 120 minutes still names the hourly €18.00.
test.each([
  [{ credits: 2, money: 18 }, 60, 'The price of a booking is ✦ 2 or €18.00 (excl. 19% tax) per hour.'],
  [{ credits: 2, money: null }, 30, 'The price of a booking is ✦ 1 per 30 minutes.'],
  [{ money: 18 }, 120, 'The price of a booking is €18.00 (excl. 19% tax) per hour.'],
  [{}, 60, undefined],
])('%j for at least %d minutes', (price, minimumTime, sentence) => {
  expect(getRoomBookingPriceSentence(texts, price, minimumTime)).toBe(sentence);
});
