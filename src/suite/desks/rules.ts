import { getDateQuerystring } from '../../utils/dates';
import { getLastBookingDay, isBookingWeekdayDisabled } from '../organizations/booking-days';
import type { Organization } from '../organizations/types';

/** Whether the location's desks are closed on a weekday; 0 is Sunday. */
export const isDeskBookingWeekdayDisabled = (organization: Organization, weekday: number | undefined) =>
  isBookingWeekdayDisabled(organization, 'deskBooking', weekday);

/** Whether a day, such as 2025-10-13, lies further ahead than members may book. */
export const isDeskBookingDateLimitExceed = (organization: Organization, dateQuerystring: string, now: number) =>
  dateQuerystring > getDateQuerystring(getLastBookingDay(organization, 'deskBooking', now));
