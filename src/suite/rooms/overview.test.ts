/*
 * Checks the overview of a room line by line, with real English messages from createIntl. Each
 * case overrides some fields of one base room and compares the complete list of lines, so an
 * extra, missing or misplaced row fails.
 */
import { createIntl } from 'react-intl';
import type { Company } from '@/suite/community/companies/types';
import type { Organization } from '@/suite/organizations/types';
import { getRoomDetailsOverview } from './overview';
import type { Room } from './types';

/**
 * The zero preparation time is set on purpose of the comparison: it must produce no row.
 */
const room: Room = {
  bookingRefundThreshold: 'REFUND_THRESHOLD_TWO_HOURS',
  bookingStepMinutes: 15,
  id: 'room',
  isCreditsEnabled: true,
  isMoneyEnabled: true,
  maximumTime: 1440,
  minimumTime: 60,
  moneyPriceDiscounted: 18,
  organizationRef: 'house',
  preparationMinutes: 'PROPERTY_PREPARATION_MINUTES_ZERO_MINUTES',
  priceCredits: 2,
  title: 'Room',
};
/**
 * The company 'mill' of a later case is absent here, which makes it one that the app doesn't know.
 */
const surroundings = {
  companies: [{ id: 'kiln', title: 'Kiln' } as Company, { id: 'loom', title: 'Loom' } as Company],
  creditsEmoji: '✦',
  intl: createIntl({ locale: 'en' }),
  organization: { creditsEnabled: true, currencyCode: 'EUR', id: 'house' } as Organization,
};
/**
 * These rows open each expected list, because no case changes the room's times.
 */
const limits = ['- Minimum booking time is 1 hour.', '- Maximum booking time is 1 day.'];

test('tells the times, the price and until when it is refunded', () => {
  expect(getRoomDetailsOverview(surroundings, room).split('\n')).toEqual([
    ...limits,
    '- The price of a booking is ✦ 2 or €18.00 per hour.',
    '- Bookings deleted 2 hours before a starting time will be refunded.',
  ]);
});

// A discounted money price of 0 makes the room free even though 2 credits are still set, so cases
// about other rows use it to drop price and refund. The companies are given as loom, kiln but
// expected as "Kiln and Loom", since their order follows the known companies and not the room's
// ids.
test.each<[string, Partial<Room>, string[]]>([
  ['a free room has neither price nor refund', { moneyPriceDiscounted: 0 }, []],
  [
    'what isn’t refunded',
    { bookingRefundThreshold: 'REFUND_THRESHOLD_NO_REFUND', isMoneyEnabled: false },
    ['- The price of a booking is ✦ 2 per hour.', '- Deleted bookings will not be refunded.'],
  ],
  [
    'seats, and the companies of a private room',
    { companyIds: ['loom', 'kiln'], isPrivate: true, moneyPriceDiscounted: 0, numberOfSeats: 0 },
    ['- This room can fit up to 0 people.', '- The room is private and visible only to Kiln and Loom.'],
  ],
  [
    'a private room of companies that this person doesn’t get to know',
    { companyIds: ['mill'], isPrivate: true, moneyPriceDiscounted: 0 },
    [],
  ],
  [
    'check-in',
    {
      bookingAutoReleaseEnabled: true,
      bookingAutoReleaseInterval: 'AUTO_RELEASE_INTERVAL_TYPE_TEN_MINUTES',
      bookingCheckInInterval: 'CHECK_IN_INTERVAL_TYPE_FIVE_MINUTES',
      moneyPriceDiscounted: 0,
    },
    ['- If nobody checks in, bookings auto-cancel after 10 minutes.', '- Check in starts 5 minutes before a booking.'],
  ],
])('%s', (_, fields, rows) => {
  expect(getRoomDetailsOverview(surroundings, { ...room, ...fields }).split('\n')).toEqual([...limits, ...rows]);
});
