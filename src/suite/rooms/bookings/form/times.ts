import {
  EXCEPTION_BOOKING_DAY_UNAVAILABLE,
  EXCEPTION_BOOKING_PAST_DATE,
  EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD,
} from '@/store/error-types';
import { getBookingWindow } from '@/suite/organizations/booking-window';
import type { Organization } from '@/suite/organizations/types';
import {
  type DateObject,
  getDateObjectFromDate,
  getDateQuerystringFromDate,
  getDateTimeObjectFromTimestamp,
  getTimestampFromDate,
} from '@/utils/dates';
import { convertFromMinToMsec, convertFromMsecToMin } from '@/utils/units';
import { getRoomBookingMinimumTimeMsec, getRoomBookingMsecRoundedDown, isFullDayInMinutes } from '../../booking-times';
import type { Room } from '../../types';
import { isRoomBookingDateDisabled, isRoomBookingDateLimitExceed } from '../days';

/** In epoch milliseconds. */
export interface BookingTimes {
  dateEnd: number;
  dateStart: number;
}

interface Booker {
  isAdmin: boolean;
  organization: Organization;
  room: Room;
}

/** Where a booking can lie on its day, and how long it can be. */
export interface TimeBounds {
  closing: number;
  maximumMsec: number;
  minimumMsec: number;
  opening: number;
}

export function getTimeBounds(dateStart: number, { isAdmin, organization, room }: Booker): TimeBounds {
  const date = getDateObjectFromDate(dateStart, organization.timezoneId);
  const { from, until } = getBookingWindow(organization, dateStart);
  return {
    closing: until,
    maximumMsec: isAdmin ? Number.POSITIVE_INFINITY : convertFromMinToMsec(room.maximumTime),
    minimumMsec: getRoomBookingMinimumTimeMsec({ date, membershipIsAdmin: isAdmin, organization, room }),
    opening: from,
  };
}

/** The times that a form starts with: those that were asked for, or the whole time that the location is open. */
export function getInitRoomBookingTimeValues(
  organization: Organization,
  dateStart: number,
  durationMsec: number,
): BookingTimes {
  if (!isFullDayInMinutes(convertFromMsecToMin(durationMsec))) return { dateEnd: dateStart + durationMsec, dateStart };
  const { from, until } = getBookingWindow(organization, dateStart);
  return { dateEnd: until, dateStart: from };
}

/** The end stays where it is, as long as the booking gets neither too short nor too long. */
export function moveStart(
  { dateEnd }: BookingTimes,
  dateStart: number,
  { maximumMsec, minimumMsec }: TimeBounds,
): BookingTimes {
  return { dateEnd: Math.min(Math.max(dateEnd, dateStart + minimumMsec), dateStart + maximumMsec), dateStart };
}

/** The same time of day on another day. */
export function moveToDay({ dateEnd, dateStart }: BookingTimes, day: DateObject, timezoneId: string): BookingTimes {
  const { hour, minute } = getDateTimeObjectFromTimestamp(dateStart, timezoneId);
  const moved = getTimestampFromDate({ ...day, hour, minute }, timezoneId);
  return { dateEnd: moved + dateEnd - dateStart, dateStart: moved };
}

/** The first time from an instant on at which the room's bookings can begin or end. */
export function getNextStep(timestamp: number, { bookingStepMinutes }: Room, timezoneId: string): number {
  const step = getRoomBookingMsecRoundedDown(bookingStepMinutes, timestamp, timezoneId);
  return step < timestamp ? step + convertFromMinToMsec(bookingStepMinutes) : step;
}

/** Why a booking can't be moved to its new day. */
export function getDayErrorType(
  dateStart: number,
  { isAdmin, now, organization }: Omit<Booker, 'room'> & { now: number },
): string | undefined {
  if (isRoomBookingDateDisabled(organization, dateStart)) return EXCEPTION_BOOKING_DAY_UNAVAILABLE;
  if (isAdmin) return undefined;
  if (isRoomBookingDateLimitExceed(organization, dateStart, now)) return EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD;
  const getDay = (timestamp: number) => getDateQuerystringFromDate(timestamp, organization.timezoneId);
  return getDay(dateStart) < getDay(now) ? EXCEPTION_BOOKING_PAST_DATE : undefined;
}
