/*
 * Turns a booking's title and times into text for people. Days are compared as formatted in the
 * location's time zone, so the reader's own zone doesn't decide what "Today" is.
 */
import type { IntlShape } from 'react-intl';
import { getNowUntilLabel, getTodayLabel } from '@/utils/date-labels';
import { isTimeInBetween, parseDateToTimestamp } from '@/utils/dates';
import { formatInterval, getDateConfig, getDateTimeConfig, getTimeConfig } from '@/utils/time-formats';
import type { RoomBooking } from './types';

type Times = Pick<RoomBooking, 'dateEnd' | 'dateStart'>;

/** What the booking is for. */
export const getRoomBookingTitle = (intl: IntlShape, { title }: Pick<RoomBooking, 'title'>) =>
  title?.trim() ? title : intl.formatMessage({ defaultMessage: 'No Title' });

export const isRoomBookingNow = ({ dateEnd, dateStart }: Times, now: number) =>
  isTimeInBetween(parseDateToTimestamp(dateStart), now, parseDateToTimestamp(dateEnd));

/** When the booking takes place, on the clocks of its location: "Today, 11:00 – 12:00". */
export function getRoomBookingInterval(intl: IntlShape, booking: Times, timezoneId: string, now: number): string {
  const { dateEnd, dateStart } = booking;
  const formatDay = (date: number | string) => intl.formatDate(date, getDateConfig(timezoneId));
  const formatTime = (date: number | string) => intl.formatTime(date, getTimeConfig(timezoneId));
  const formatDateTime = (date: number | string) => intl.formatDate(date, getDateTimeConfig(timezoneId));
  const dayStart = formatDay(dateStart);
  // Equal texts mean the same day at the location: 22:30 UTC on 13 October is already the 14th in
  // Berlin.
  const isToday = dayStart === formatDay(now);
  const startToday = `${getTodayLabel(intl)}, ${formatTime(dateStart)}`;

  // Comes before the check for a running booking, so one that crosses midnight shows both days
  // even while it goes on. An end at exactly 00:00 counts as the next day: "Today, 23:00 – 14 Oct
  // 2026, 00:00".
  if (dayStart !== formatDay(dateEnd)) {
    return formatInterval(isToday ? startToday : formatDateTime(dateStart), formatDateTime(dateEnd));
  }
  if (isRoomBookingNow(booking, now)) return getNowUntilLabel(intl, formatTime(dateEnd));
  return formatInterval(isToday ? startToday : `${dayStart}, ${formatTime(dateStart)}`, formatTime(dateEnd));
}
