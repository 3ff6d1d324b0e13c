import { getDateObjectFromDate, getDateQuerystring } from '../../utils/dates';
import type { Organization, Weekday } from '../organizations/types';
import { getBookingPeriodAvailabilityLimit } from '../rooms/booking-period';

const weekdays: readonly Weekday[] = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** Whether the location's desks are closed on a weekday; 0 is Sunday. */
export function isDeskBookingWeekdayDisabled(organization: Organization, weekday: number | undefined): boolean {
  const name = weekday === undefined ? undefined : weekdays[weekday];
  return name !== undefined && !organization[`deskBooking${name}Enabled`];
}

/** Whether a day, such as 2025-10-13, lies further ahead than members may book. */
export function isDeskBookingDateLimitExceed(
  { deskBookingPeriod, timezoneId }: Organization,
  dateQuerystring: string,
  now: number,
): boolean {
  const limit = getBookingPeriodAvailabilityLimit(deskBookingPeriod, getDateObjectFromDate(now, timezoneId));
  return dateQuerystring > getDateQuerystring(limit);
}
