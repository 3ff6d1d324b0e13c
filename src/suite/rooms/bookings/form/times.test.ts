/*
 * Checks how booking times are moved, rounded and limited, and which days are refused. One
 * location, open from 8:00 to 18:00 on Mondays and Tuesdays, and one room serve most cases. The
 * zone has an offset that isn't a whole number of half hours, so arithmetic done in UTC would show
 * up as wrong results.
 */
import type { Organization } from '@/suite/organizations/types';
import type { Room } from '../../types';
import {
  getDayErrorType,
  getInitRoomBookingTimeValues,
  getNextStep,
  getTimeBounds,
  moveStart,
  moveToDay,
} from './times';

// The clocks of Kathmandu are 5 hours and 45 minutes ahead.
const timezoneId = 'Asia/Kathmandu';
const organization = {
  roomBookingFromTime: '8:00',
  roomBookingMondayEnabled: true,
  roomBookingPeriod: 'BOOKING_PERIOD_ONE_WEEK',
  roomBookingTuesdayEnabled: true,
  roomBookingUntilTime: '18:00',
  timezoneId,
} as Organization;
/**
 * All three are in minutes.
 */
const room = { bookingStepMinutes: 30, maximumTime: 120, minimumTime: 60 } as Room;

/** A Monday. */
const at = (time: string, day = '2026-10-12') => Date.parse(`${day}T${time}+05:45`);
const hourMsec = 60 * 60 * 1000;

// Every case starts from 10:00 to 11:00. A start at 08:00 would make three hours, so a member's
// end is cut to 10:00; one at 10:30 leaves half an hour, so the end goes to 11:30. For an
// administrator 08:00 to 11:00 stands, and a start at 14:00, past the old end, gets one step of 30
// minutes.
test.each([
  ['the end stays', false, '09:30', '11:00'],
  ['a member gets no more than the maximum', false, '08:00', '10:00'],
  ['a member gets no less than the minimum', false, '10:30', '11:30'],
  ['an administrator can take the whole day', true, '08:00', '11:00'],
  ['an administrator can take a single step', true, '14:00', '14:30'],
])('when the start moves, %s', (_, isAdmin, start, end) => {
  const times = { dateEnd: at('11:00'), dateStart: at('10:00') };
  const bounds = getTimeBounds(times.dateStart, { isAdmin, organization, room });
  expect(moveStart(times, at(start), bounds)).toEqual({ dateEnd: at(end), dateStart: at(start) });
});

test('a booking of a full day takes the time that the location is open', () => {
  // The start at noon is dropped too: a length of 24 hours gives 08:00 to 18:00.
  expect(getInitRoomBookingTimeValues(organization, at('12:00'), 24 * hourMsec)).toEqual({
    dateEnd: at('18:00'),
    dateStart: at('08:00'),
  });
});

test('times move in steps of the clocks on the wall', () => {
  // Half-hour steps counted in UTC would fall on 10:15 and 10:45 here. A time already on a step
  // stays, as the second case shows.
  expect(getNextStep(at('10:07'), room, timezoneId)).toBe(at('10:30'));
  expect(getNextStep(at('10:30'), room, timezoneId)).toBe(at('10:30'));
});

test('another day keeps the time of day over a clock change', () => {
  // Berlin sets its clocks back on 25 October 2026, so 11:00 there is 09:00 UTC on the 24th and
  // 10:00 UTC on the 26th. Months count from 0, so 9 is October.
  const times = { dateEnd: Date.parse('2026-10-24T10:00Z'), dateStart: Date.parse('2026-10-24T09:00Z') };
  expect(moveToDay(times, { day: 26, month: 9, year: 2026 }, 'Europe/Berlin')).toEqual({
    dateEnd: Date.parse('2026-10-26T11:00Z'),
    dateStart: Date.parse('2026-10-26T10:00Z'),
  });
});

// Seen from Monday the 12th: the 14th is a Wednesday, which isn't enabled, and the 20th is an open
// Tuesday but eight days off, beyond the one week. Administrators are held only to the closed day.
test.each([
  ['a closed day', '2026-10-14', 'EXCEPTION_BOOKING_DAY_UNAVAILABLE', 'EXCEPTION_BOOKING_DAY_UNAVAILABLE'],
  ['a day too far ahead', '2026-10-20', 'EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD', undefined],
  ['a day that is over', '2026-10-06', 'EXCEPTION_BOOKING_PAST_DATE', undefined],
  ['a day in time', '2026-10-13', undefined, undefined],
])('%s', (_, day, forMember, forAdmin) => {
  const viewer = { now: at('12:00'), organization };
  expect(getDayErrorType(at('09:00', day), { ...viewer, isAdmin: false })).toBe(forMember);
  expect(getDayErrorType(at('09:00', day), { ...viewer, isAdmin: true })).toBe(forAdmin);
});
