import type { IntlShape } from 'react-intl';
import { getBookingWindow } from '@/suite/organizations/booking-window';
import type { Organization } from '@/suite/organizations/types';
import { getDateObjectFromDate, parseDateToTimestamp } from '@/utils/dates';
import { humanizeTime } from '@/utils/durations';
import { formatDateTimeRelative } from '@/utils/time-formats';
import { convertFromHoursToMsec, convertFromMinToMsec } from '@/utils/units';
import {
  convertFromCheckInIntervalToMin,
  getRoomBookingMinimumTimeMsec,
  isRoomBookingInInterval,
} from '../booking-times';
import { isRoomBookingDateDisabled } from '../bookings/days';
import { isOfUser } from '../bookings/own';
import type { RoomBooking } from '../bookings/types';
import type { Room } from '../types';
import { getFreeTime, type TimeSpan } from './free-time';

export type AvailabilityStatus =
  /** Can be booked from now. */
  | 'AVAILABILITY_STATUS_FREE'
  /** Taken, but can be booked within an hour. */
  | 'AVAILABILITY_STATUS_SOON'
  | 'AVAILABILITY_STATUS_BUSY'
  /** Nobody books here at this time, or on this day. */
  | 'AVAILABILITY_STATUS_UNAVAILABLE';

const SOON_MSEC = convertFromHoursToMsec(1);

/** The times in which the room can be booked. What is left at closing time counts however short it is. */
const getGaps = (bookings: readonly RoomBooking[], day: TimeSpan, minimumMsec: number) =>
  getFreeTime(bookings, day).filter(({ from, until }) => until === day.until || until - from >= minimumMsec);

interface RoomNow {
  /** What a room is called that the signed-in person's own booking holds. */
  inUseLabel?: string;
  intl: IntlShape;
  now: number;
  organization: Organization;
  room: Room;
  /** The room's, from the earliest. */
  roomBookings: readonly RoomBooking[] | undefined;
  userRef?: string;
}

export interface Availability {
  /** For how long, or when: "Available for 2 hours". */
  label: string;
  status: AvailabilityStatus;
}

/** How a room stands at this moment, for its members. */
export function getRoomAvailability({
  inUseLabel,
  intl,
  now: instant,
  organization,
  room,
  roomBookings = [],
  userRef,
}: RoomNow): Availability {
  // By the minutes that clocks show: at 10:00 what ends at 10:20 ends in 20 minutes, however many seconds have gone.
  const now = instant - (instant % convertFromMinToMsec(1));
  const today = getDateObjectFromDate(now, organization.timezoneId);
  const { from, until } = getBookingWindow(organization, now);
  const unavailable = intl.formatMessage({ defaultMessage: 'Unavailable' });
  const getAvailableLabel = (timestamp: number) =>
    intl.formatMessage(
      { defaultMessage: 'Available {time}' },
      { time: formatDateTimeRelative(timestamp, intl.formatRelativeTime, now) },
    );
  const getDuration = (timestamp: number) => humanizeTime(timestamp - now, intl.formatNumber);

  if (isRoomBookingDateDisabled(organization, now) || now >= until) {
    return { label: unavailable, status: 'AVAILABILITY_STATUS_UNAVAILABLE' };
  }
  if (now < from) return { label: getAvailableLabel(from), status: 'AVAILABILITY_STATUS_UNAVAILABLE' };

  const bookings = roomBookings.filter((booking) => isRoomBookingInInterval(booking, from, until));
  const minimumMsec = getRoomBookingMinimumTimeMsec({ date: today, organization, room });
  const gap = getGaps(bookings, { from, until }, minimumMsec).find((each) => each.until > now);
  if (gap && gap.from <= now) {
    const label = intl.formatMessage({ defaultMessage: 'Available for {time}' }, { time: getDuration(gap.until) });
    return { label, status: 'AVAILABILITY_STATUS_FREE' };
  }

  const isSoon = gap !== undefined && gap.from < now + SOON_MSEC;
  const status = isSoon ? 'AVAILABILITY_STATUS_SOON' : 'AVAILABILITY_STATUS_BUSY';
  const current = bookings.find(({ dateEnd }) => parseDateToTimestamp(dateEnd) > now);
  if (inUseLabel && current && isOfUser(current, userRef)) return { label: inUseLabel, status };
  if (!gap) return { label: unavailable, status };
  const label = isSoon
    ? getAvailableLabel(gap.from)
    : intl.formatMessage({ defaultMessage: 'Unavailable for {time}' }, { time: getDuration(gap.from) });
  return { label, status };
}

/** Whether people can check in at the room's door before their booking begins. */
export const isRoomBookingInCheckInInterval = (
  { dateStart }: Pick<RoomBooking, 'dateStart'>,
  { bookingCheckInInterval }: Pick<Room, 'bookingCheckInInterval'>,
  now: number,
) =>
  parseDateToTimestamp(dateStart) < now + convertFromMinToMsec(convertFromCheckInIntervalToMin(bookingCheckInInterval));
