import {
  getOrganizationCustomDateFromMsec,
  getOrganizationCustomDateToMsec,
} from '@/suite/organizations/booking-window';
import type { Organization } from '@/suite/organizations/types';
import {
  getDateObjectFromQuerystring,
  getDateQuerystringFromDate,
  getTimestampFromDate,
  getWeekdayLocalized,
} from '@/utils/dates';
import { convertFromDaysToMsec } from '@/utils/units';
import { isRoomBookingDateDisabled, isRoomBookingDateLimitExceed } from '../bookings/days';
import type { TimeSpan } from './free-time';

// Days are named as in links, such as "2026-10-13": these texts have no time zone to go wrong in.

/** A day of a location, from its rooms' opening to their closing. */
export interface BookingDay extends TimeSpan {
  date: string;
  /** It is closed, or lies too far ahead for whoever looks. */
  isDisabled: boolean;
}

export const moveDate = (date: string, days: number) =>
  getDateQuerystringFromDate(Date.parse(date) + convertFromDaysToMsec(days), 'UTC');

/** The seven days of the date's week, as the locale counts weeks. */
export function getWeek(date: string, locale: string): string[] {
  const age = getWeekdayLocalized(new Date(`${date}T12:00`), locale);
  return Array.from({ length: 7 }, (_, index) => moveDate(date, index - age));
}

interface Viewer {
  isAdmin: boolean;
  today: string;
}

export function getBookingDay(organization: Organization, date: string, { isAdmin, today }: Viewer): BookingDay {
  const dateObject = getDateObjectFromQuerystring(date);
  const getNoon = (day: string) =>
    getTimestampFromDate({ ...getDateObjectFromQuerystring(day), hour: 12 }, organization.timezoneId);
  const noon = getNoon(date);
  return {
    date,
    from: getOrganizationCustomDateFromMsec(organization, dateObject),
    isDisabled:
      isRoomBookingDateDisabled(organization, noon) ||
      (!isAdmin && isRoomBookingDateLimitExceed(organization, noon, getNoon(today))),
    until: getOrganizationCustomDateToMsec(organization, dateObject),
  };
}
