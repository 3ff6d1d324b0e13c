import { defineMessage } from 'react-intl';
import { getLastBookingDay, isBookingWeekdayDisabled } from '@/suite/organizations/booking-days';
import type { Organization } from '@/suite/organizations/types';
import {
  getDateObjectFromQuerystring,
  getDateQuerystring,
  getWeekdayFromObject,
  isDateQuerystringPast,
} from '@/utils/dates';

/** Whether the location's desks are closed on a weekday; 0 is Sunday. */
export const isDeskBookingWeekdayDisabled = (organization: Organization, weekday: number | undefined) =>
  isBookingWeekdayDisabled(organization, 'deskBooking', weekday);

/** Whether a day, such as 2025-10-13, lies further ahead than members may book. */
export const isDeskBookingDateLimitExceed = (organization: Organization, dateQuerystring: string, now: number) =>
  dateQuerystring > getDateQuerystring(getLastBookingDay(organization, 'deskBooking', now));

const closed = defineMessage({
  id: 'suite-page-organization-desks-main-section-bookings-error-day-is-disabled',
  defaultMessage: 'Desk booking is disabled for this day.',
});
const past = defineMessage({
  id: 'suite-page-organization-desks-main-section-bookings-error-day-past',
  defaultMessage: "Can't book in the past.",
});

interface Booker {
  /** Administrators book as far ahead as they like. */
  isAdmin: boolean;
  now: number;
}

/** Why nobody, or not this person, can book on a day; nothing when they can. */
export function getDayClosure(organization: Organization, date: string, { isAdmin, now }: Booker) {
  const weekday = getWeekdayFromObject(getDateObjectFromQuerystring(date));
  if (isDeskBookingWeekdayDisabled(organization, weekday)) return closed;
  if (!isAdmin && isDeskBookingDateLimitExceed(organization, date, now)) return closed;
  return isDateQuerystringPast(date, organization.timezoneId, now) ? past : undefined;
}
