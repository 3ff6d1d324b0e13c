import { type DateLength, type DateObject, getDateObjectFromDate, getLastDay } from '@/utils/dates';
import { getKeys } from '@/utils/keys';
import type { BookingPeriod, Organization, Weekday } from './types';

/** What members book by the day. Each is open on weekdays of its own, and for a time ahead of its own. */
export type Bookable = 'deskBooking' | 'roomBooking';

const weekdays: readonly Weekday[] = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** 0 is Sunday. */
export function isBookingWeekdayDisabled(organization: Organization, bookable: Bookable, weekday: number | undefined) {
  const name = weekday === undefined ? undefined : weekdays[weekday];
  return name !== undefined && !organization[`${bookable}${name}Enabled`];
}

const periods: Record<BookingPeriod, DateLength> = {
  BOOKING_PERIOD_ONE_WEEK: { days: 7 },
  BOOKING_PERIOD_TWO_WEEKS: { days: 14 },
  BOOKING_PERIOD_ONE_MONTH: { months: 1 },
  BOOKING_PERIOD_THREE_MONTHS: { months: 3 },
  BOOKING_PERIOD_SIX_MONTHS: { months: 6 },
  BOOKING_PERIOD_ONE_YEAR: { months: 12 },
};

/** How far ahead members can book. */
export const BOOKING_PERIOD_ARRAY = getKeys(periods);

/** The last day that can be booked; today, where the location has set no period. */
export function getBookingPeriodAvailabilityLimit(period: BookingPeriod | undefined, today: DateObject): DateObject {
  const length = period && periods[period];
  return length ? getLastDay(today, length) : today;
}

export const getLastBookingDay = (organization: Organization, bookable: Bookable, now: number) =>
  getBookingPeriodAvailabilityLimit(
    organization[`${bookable}Period`],
    getDateObjectFromDate(now, organization.timezoneId),
  );
