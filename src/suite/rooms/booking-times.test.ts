/*
 * Checks the arithmetic of booking times: rounding on a location's clock, overlaps, the shortest
 * booking of a day and the labels of intervals.
 */
import { createIntl } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { getDateObjectFromQuerystring } from '@/utils/dates';
import {
  getRoomBookingMinimumTimeMsec,
  getRoomBookingMsecRoundedDown,
  getRoomPreparationTimeIntervalLabel,
  isRoomBookingInInterval,
} from './booking-times';

const hourMsec = 60 * 60 * 1000;

// In the last row 04:44 UTC is 10:29 in Kathmandu, which rounds down to 10:00 there, or 04:15 UTC.
// Rounding in UTC would give 04:30 instead.
test.each([
  ['10:07:30 in London', 15, '2026-01-05T10:07:30Z', 'Europe/London', '2026-01-05T10:00:00Z'],
  ['10:15 in London', 15, '2026-01-05T10:15:00Z', 'Europe/London', '2026-01-05T10:15:00Z'],
  ['10:00 in Kathmandu, 45 minutes off UTC', 30, '2026-01-05T04:15:00Z', 'Asia/Kathmandu', '2026-01-05T04:15:00Z'],
  ['10:29 in Kathmandu', 30, '2026-01-05T04:44:00Z', 'Asia/Kathmandu', '2026-01-05T04:15:00Z'],
])('%s keeps to steps of %d minutes', (_, step, picked, timezoneId, rounded) => {
  expect(getRoomBookingMsecRoundedDown(step, Date.parse(picked), timezoneId)).toBe(Date.parse(rounded));
});

// From 9 to 10 and from 12 to 13 only touch the interval and take nothing of it; from 8 to 14
// counts although neither of its ends lies inside.
test.each([
  [9, 10, false],
  [9, 11, true],
  [8, 14, true],
  [12, 13, false],
])('a booking from %d to %d takes time between 10 and 12: %s', (dateStart, dateEnd, isTaken) => {
  expect(isRoomBookingInInterval({ dateEnd, dateStart }, 10, 12)).toBe(isTaken);
});

/**
 * It has no booking hours, which makes the location open all day; the cast allows leaving out the
 * other fields.
 */
const always = { timezoneId: 'Europe/Berlin' } as Organization;
const byDay = { ...always, roomBookingFromTime: '8:00:00', roomBookingUntilTime: '18:30:00' };

// A minimum of 1440 stands for the open time of the day: 8:00 to 18:30 gives 10.5 hours. Where the
// location is always open, Berlin's clock changes make it 23 or 25. The administrator's row
// ignores the minimum of 120 and gives one step of 15 minutes, a quarter of an hour.
test.each([
  ['two hours', 120, byDay, '2026-03-02', false, 2],
  ['one step for an administrator', 120, byDay, '2026-03-02', true, 0.25],
  ['a day of the location', 1440, byDay, '2026-03-02', false, 10.5],
  ['a day that is always open', 1440, always, '2026-03-02', false, 24],
  ['the day on which clocks go forward', 1440, always, '2026-03-29', false, 23],
  ['the day on which they go back', 1440, always, '2026-10-25', false, 25],
])('the shortest booking is %s', (_, minimumTime, organization, day, membershipIsAdmin, hours) => {
  const room = { bookingStepMinutes: 15, minimumTime };
  const date = getDateObjectFromQuerystring(day);
  const minimumMsec = getRoomBookingMinimumTimeMsec({ date, membershipIsAdmin, organization, room });
  expect(minimumMsec / hourMsec).toBe(hours);
});

test('times between bookings have labels, and none is one of them', () => {
  const intl = createIntl({ locale: 'en' });
  // The parameter's type is taken from the function under test, so a misspelt value fails type
  // checking.
  const getLabel = (value: Parameters<typeof getRoomPreparationTimeIntervalLabel>[1]) =>
    getRoomPreparationTimeIntervalLabel(intl, value);
  expect(getLabel('PROPERTY_PREPARATION_MINUTES_ZERO_MINUTES')).toBe('None');
  expect(getLabel('ROOM_PREPARATION_MINUTES_TEN_MINUTES')).toBe('10 minutes');
});
