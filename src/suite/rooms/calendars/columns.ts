import {
  getOrganizationCustomDateFromMsec,
  getOrganizationCustomDateToMsec,
} from '@/suite/organizations/booking-window';
import type { Organization } from '@/suite/organizations/types';
import { getDateObjectFromQuerystring, getTimestampFromDate, parseDateToTimestamp } from '@/utils/dates';
import { getWallClock } from '@/utils/time-zones';
import { convertFromMsecToMin } from '@/utils/units';
import { isRoomBookingInInterval } from '../booking-times';
import type { RoomBooking } from '../bookings/types';
import type { Room } from '../types';
import type { BookingDay } from './days';
import type { TimeSpan } from './free-time';

export const ROW_MINUTES = 15;
export const ROW_HEIGHT = 28;

/** How high a span of time is drawn. */
export const getBookingRowHeight = (minutes: number) => (minutes * ROW_HEIGHT) / ROW_MINUTES;

/** A room on a day. */
export interface CalendarColumn {
  /** Those that take some of the day's opening hours, from the earliest. */
  bookings: readonly RoomBooking[];
  day: BookingDay;
  id: string;
  room: Room;
}

/** The bookings are the room's, from the earliest. */
export const getColumn = (day: BookingDay, room: Room, bookings: readonly RoomBooking[] = []): CalendarColumn => ({
  bookings: bookings.filter((booking) => isRoomBookingInInterval(booking, day.from, day.until)),
  day,
  id: `${day.date} ${room.id}`,
  room,
});

/** When rooms open and close, in minutes since midnight; the clocks say the same every day. */
export function getOpeningHours(organization: Organization): TimeSpan {
  const firstDay = { year: 1970, month: 0, day: 1 };
  const onWallClock = { ...organization, timezoneId: 'UTC' };
  return {
    from: convertFromMsecToMin(getOrganizationCustomDateFromMsec(onWallClock, firstDay)),
    until: convertFromMsecToMin(getOrganizationCustomDateToMsec(onWallClock, firstDay)),
  };
}

/**
 * What the location's clocks show, in minutes since the day's midnight. Columns are drawn by it and not by the time
 * that has passed: on the days of clock changes 11:00 still stands beside 11:00.
 */
export const getMinuteOfDay = (instant: number, date: string, timezoneId: string) =>
  convertFromMsecToMin(getWallClock(instant, timezoneId).getTime() - Date.parse(date));

export const getInstantOfMinute = (minute: number, date: string, timezoneId: string) =>
  getTimestampFromDate({ ...getDateObjectFromQuerystring(date), minute }, timezoneId);

/** Where a booking stands in its column, in minutes since midnight. */
export interface Block extends TimeSpan {
  booking: RoomBooking;
  /** Bookings at the same time stand side by side, each in its lane. */
  lane: number;
  laneCount: number;
}

/** Puts every block of the group, which overlap one another, into the first lane that is free. */
function setLanes(group: readonly Block[]) {
  const lanes: number[] = [];
  for (const block of group) {
    const free = lanes.findIndex((until) => until <= block.from);
    block.lane = free < 0 ? lanes.length : free;
    lanes[block.lane] = block.until;
  }
  for (const block of group) block.laneCount = lanes.length;
}

export function getBlocks({ bookings, day }: CalendarColumn, timezoneId: string): Block[] {
  const blocks = bookings.map((booking): Block => {
    const start = Math.max(day.from, parseDateToTimestamp(booking.dateStart));
    const end = Math.min(day.until, parseDateToTimestamp(booking.dateEnd));
    const from = getMinuteOfDay(start, day.date, timezoneId);
    const until = getMinuteOfDay(end, day.date, timezoneId);
    // In the hour that the clocks show twice a booking can end, by the clocks, before it began.
    return {
      booking,
      from,
      lane: 0,
      laneCount: 1,
      until: until > from ? until : from + convertFromMsecToMin(end - start),
    };
  });
  blocks.sort((first, second) => first.from - second.from);

  let group: Block[] = [];
  let groupUntil = Number.NEGATIVE_INFINITY;
  for (const block of blocks) {
    if (block.from >= groupUntil) {
      setLanes(group);
      group = [];
    }
    group.push(block);
    groupUntil = Math.max(groupUntil, block.until);
  }
  setLanes(group);
  return blocks;
}
