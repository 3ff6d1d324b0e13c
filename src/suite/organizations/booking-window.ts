import { type DateObject, getDateObjectFromDate, getTimestampFromDate } from '@/utils/dates';
import type { Organization } from './types';

function getInstantOfDay(time: string, date: DateObject, timezoneId: string) {
  const [hour, minute] = time.split(':').map(Number);
  return getTimestampFromDate({ ...date, hour, minute }, timezoneId);
}

/** When the location's rooms open for booking on a day. */
export const getOrganizationCustomDateFromMsec = (
  { roomBookingFromTime, timezoneId }: Organization,
  date: DateObject,
) => getInstantOfDay(roomBookingFromTime ?? '0:00', date, timezoneId);

/** When they close, at the latest at the midnight that ends the day. */
export const getOrganizationCustomDateToMsec = ({ roomBookingUntilTime, timezoneId }: Organization, date: DateObject) =>
  getInstantOfDay(roomBookingUntilTime ?? '24:00', date, timezoneId);

/** Both, for the day of an instant. */
export function getBookingWindow(organization: Organization, instant: number) {
  const date = getDateObjectFromDate(instant, organization.timezoneId);
  return {
    from: getOrganizationCustomDateFromMsec(organization, date),
    until: getOrganizationCustomDateToMsec(organization, date),
  };
}
