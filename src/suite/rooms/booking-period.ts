import { addDays, addMonths, type DateObject } from '../../utils/dates';
import type { BookingPeriod } from '../organizations/types';

const periods: Record<BookingPeriod, { days?: number; months?: number }> = {
  BOOKING_PERIOD_ONE_WEEK: { days: 7 },
  BOOKING_PERIOD_TWO_WEEKS: { days: 14 },
  BOOKING_PERIOD_ONE_MONTH: { months: 1 },
  BOOKING_PERIOD_THREE_MONTHS: { months: 3 },
  BOOKING_PERIOD_SIX_MONTHS: { months: 6 },
  BOOKING_PERIOD_ONE_YEAR: { months: 12 },
};

/** How far ahead members can book. */
export const BOOKING_PERIOD_ARRAY = Object.keys(periods) as BookingPeriod[];

/** The last day that can be booked; today, where the location has set no period. */
export function getBookingPeriodAvailabilityLimit(period: BookingPeriod | undefined, today: DateObject): DateObject {
  const length = period && periods[period];
  if (!length) return today;
  // The calendar is the device's, but at noon none has a clock change: only days are counted.
  const yesterday = new Date(today.year, today.month, today.day - 1, 12);
  const limit = addMonths(addDays(yesterday, length.days ?? 0), length.months ?? 0);
  return { year: limit.getFullYear(), month: limit.getMonth(), day: limit.getDate() };
}
