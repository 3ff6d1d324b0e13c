/*
 * Checks on which weekdays desks can be booked and how far ahead, with the current time passed in
 * so that the results don't depend on the day of the run.
 */
import type { BookingPeriod } from '@/suite/organizations/types';
import { createOrganization } from '@/test/createOrganization';
import { isDeskBookingDateLimitExceed, isDeskBookingWeekdayDisabled } from './rules';

const organization = createOrganization({ deskBookingMondayEnabled: true, deskBookingTuesdayEnabled: false });

test('desks are closed on weekdays that nobody switched on', () => {
  // Sunday is 0, and 7 is no weekday at all. Like undefined, it isn't reported as closed.
  expect([0, 1, 2, 7, undefined].map((day) => isDeskBookingWeekdayDisabled(organization, day))).toEqual([
    true,
    false,
    true,
    false,
    false,
  ]);
});

// Today counts as the first day of the period: one week from the 17th ends on the 23rd, not the
// 24th. Without a period, today is the last day.
test.each<[BookingPeriod | undefined, string, string, string]>([
  [undefined, '2026-12-17T12:00Z', '2026-12-17', '2026-12-18'],
  ['BOOKING_PERIOD_ONE_WEEK', '2026-12-17T12:00Z', '2026-12-23', '2026-12-24'],
  // In Berlin the next day has begun.
  ['BOOKING_PERIOD_ONE_WEEK', '2026-12-17T23:30Z', '2026-12-24', '2026-12-25'],
  ['BOOKING_PERIOD_ONE_MONTH', '2026-03-15T12:00Z', '2026-04-14', '2026-04-15'],
])('with %s at %s the last day is %s', (deskBookingPeriod, now, last, next) => {
  // The times end in Z, so they parse to the same moment on a machine in any time zone.
  const isExceeded = (day: string) =>
    isDeskBookingDateLimitExceed({ ...organization, deskBookingPeriod }, day, Date.parse(now));
  // Tests both sides of the limit: the last day itself is still allowed.
  expect([isExceeded(last), isExceeded(next)]).toEqual([false, true]);
});
