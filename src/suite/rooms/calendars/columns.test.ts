/*
 * Checks how bookings become blocks in a day's column, and the reckoning with days behind it. The
 * draw helper sends bookings through getBookingDay, getColumn and getBlocks and writes the result
 * as short texts to compare. Several dates are those on which the clocks change in Berlin, where
 * minutes of the day and time passed differ.
 */
import type { Organization } from '@/suite/organizations/types';
import type { RoomBooking } from '../bookings/types';
import type { Room } from '../types';
import { getBlocks, getColumn, getInstantOfMinute } from './columns';
import { getBookingDay, getWeek } from './days';

/**
 * Open around the clock, so that blocks are cut just where a case sets other hours. Sunday is the
 * one weekday enabled, which matters for the closed days at the end.
 */
const organization = {
  roomBookingFromTime: '0:00',
  roomBookingPeriod: 'BOOKING_PERIOD_ONE_WEEK',
  roomBookingSundayEnabled: true,
  roomBookingUntilTime: '24:00',
  timezoneId: 'Europe/Berlin',
} as Organization;

/** Each block as "from-until lane/lanes", in hours. */
function draw(date: string, times: [start: string, end: string][], changes?: Partial<Organization>) {
  const location = { ...organization, ...changes };
  const bookings = times.map(
    ([dateStart, dateEnd], index): RoomBooking => ({
      dateEnd: `${date}T${dateEnd}`,
      dateStart: `${date}T${dateStart}`,
      id: String(index),
      organizationRef: 'house',
      roomRef: 'room',
    }),
  );
  const day = getBookingDay(location, date, { isAdmin: false, today: date });
  // Lanes count from 0 in the code and from 1 in the texts, so "2/2" is the second of two.
  return getBlocks(getColumn(day, { id: 'room' } as Room, bookings), location.timezoneId).map(
    ({ from, lane, laneCount, until }) => `${from / 60}-${until / 60} ${lane + 1}/${laneCount}`,
  );
}

// Side by side, 11-13 takes the second lane again, as 10-11 has left it, while 13-14 touches
// nothing and gets the full width. When the clocks go back, 02:45 to 02:15 is half an hour and is
// drawn from 2.75 to 3.25, since its end by the clock would lie above its start.
test.each<[string, string[], ...Parameters<typeof draw>]>([
  [
    'one below the other',
    ['9-10 1/1', '10-11 1/1'],
    '2026-03-02',
    [
      ['09:00+01:00', '10:00+01:00'],
      ['10:00+01:00', '11:00+01:00'],
    ],
  ],
  [
    'side by side while they overlap',
    ['9-12 1/2', '10-11 2/2', '11-13 2/2', '13-14 1/1'],
    '2026-03-02',
    [
      ['09:00+01:00', '12:00+01:00'],
      ['10:00+01:00', '11:00+01:00'],
      ['11:00+01:00', '13:00+01:00'],
      ['13:00+01:00', '14:00+01:00'],
    ],
  ],
  [
    'within the opening hours',
    ['8-9.5 1/1', '17-18 1/1'],
    '2026-03-02',
    [
      ['06:00+01:00', '08:00+01:00'],
      ['07:00+01:00', '09:30+01:00'],
      ['17:00+01:00', '19:00+01:00'],
    ],
    { roomBookingFromTime: '8:00', roomBookingUntilTime: '18:00' },
  ],
  [
    'by the clocks after an hour was skipped',
    ['1-4 1/1', '11-12 1/1'],
    '2026-03-29',
    [
      ['01:00+01:00', '04:00+02:00'],
      ['11:00+02:00', '12:00+02:00'],
    ],
  ],
  ['in full when the clocks go back in between', ['2.75-3.25 1/1'], '2026-10-25', [['02:45+02:00', '02:15+01:00']]],
])('bookings stand %s', (_, expected, ...drawing) => {
  expect(draw(...drawing)).toEqual(expected);
});

test('a tap beside 11:00 means 11:00, also on the day when clocks change', () => {
  // On this day 11:00 is 10 hours after midnight. Adding 660 minutes to midnight would give 12:00.
  expect(getInstantOfMinute(11 * 60, '2026-03-29', 'Europe/Berlin')).toBe(Date.parse('2026-03-29T11:00+02:00'));
});

test('weeks begin as the locale counts them', () => {
  // March 1 is a Sunday: the first day of the week in English, the last in German.
  expect(getWeek('2026-03-01', 'en')).toEqual(expect.arrayContaining(['2026-03-01', '2026-03-07']));
  expect(getWeek('2026-03-01', 'de')).toEqual(expect.arrayContaining(['2026-02-23', '2026-03-01']));
});

// With a period of one week, March 8 is a day too far for members but open to administrators.
// March 7 is a Saturday, which isn't enabled, so it is closed to administrators too.
test.each([
  ['2026-03-01', false, false],
  ['2026-03-08', false, true],
  ['2026-03-08', true, false],
  ['2026-03-07', true, true],
])('%s, asked on 1 March by an administrator (%s), is closed: %s', (date, isAdmin, isDisabled) => {
  expect(getBookingDay(organization, date, { isAdmin, today: '2026-03-01' }).isDisabled).toBe(isDisabled);
});
