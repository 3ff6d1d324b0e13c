/*
 * Checks the last bookable day against worked dates, including ones that cross a month or a year.
 */
import { getDateObjectFromQuerystring, getDateQuerystring } from '@/utils/dates';
import { getBookingPeriodAvailabilityLimit } from './booking-days';
import type { BookingPeriod } from './types';

// Today counts as the first day, so a week from 10 March ends on the 16th. Months end a day before
// the same date: 10 March gives 9 April.
test.each<[BookingPeriod | undefined, string, string]>([
  [undefined, '2025-03-10', '2025-03-10'],
  ['BOOKING_PERIOD_ONE_WEEK', '2025-03-10', '2025-03-16'],
  ['BOOKING_PERIOD_TWO_WEEKS', '2025-12-24', '2026-01-06'],
  ['BOOKING_PERIOD_ONE_MONTH', '2025-03-10', '2025-04-09'],
  ['BOOKING_PERIOD_ONE_MONTH', '2025-03-01', '2025-03-31'],
  ['BOOKING_PERIOD_THREE_MONTHS', '2025-12-01', '2026-02-28'],
  ['BOOKING_PERIOD_ONE_YEAR', '2025-03-10', '2026-03-09'],
])('%s from %s lasts until %s', (period, today, last) => {
  const limit = getBookingPeriodAvailabilityLimit(period, getDateObjectFromQuerystring(today));
  expect(getDateQuerystring(limit)).toBe(last);
});
