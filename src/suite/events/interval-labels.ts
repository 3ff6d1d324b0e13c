/*
 * Turns an event's start and end into labels on the clocks of its own time zone. The full interval
 * writes out both ends, while the short one asks first whether the event is over, then whether it
 * is going on, and drops what can be taken for granted. The caller hands in the present moment, so
 * labels built with the same one agree with each other.
 */
import type { IntlShape } from 'react-intl';
import { getNowUntilLabel, getTodayLabel } from '@/utils/date-labels';
import { getDateObjectFromDate, isDatePast, isTimeInBetween, parseDateToTimestamp } from '@/utils/dates';
import {
  formatDateTimeRelative,
  formatInterval,
  getDateConfig,
  getDateTimeConfig,
  getTimeConfig,
} from '@/utils/time-formats';
import type { Event } from './types';

type Times = Pick<Event, 'endDate' | 'startDate' | 'timezoneId'>;

export const isEventNow = ({ endDate, startDate }: Times, now: number) =>
  isTimeInBetween(parseDateToTimestamp(startDate), now, parseDateToTimestamp(endDate));

/** On the event's own clocks; the present year goes without saying. */
function formatDateTime(intl: IntlShape, date: string, timezoneId: string, now: number): string {
  // The year is split off and put back only where it differs from the present one. Both years are
  // read in the event's zone, which matters around New Year: 2026-12-31T23:30Z is already 2027 in
  // Berlin.
  const { year, ...config } = getDateTimeConfig(timezoneId);
  const getYear = (timestamp: number) => getDateObjectFromDate(timestamp, timezoneId).year;
  const isThisYear = getYear(parseDateToTimestamp(date)) === getYear(now);
  return intl.formatDate(date, isThisYear ? config : { ...config, year });
}

export const getEventStart = (intl: IntlShape, { startDate, timezoneId }: Times, now: number) =>
  formatDateTime(intl, startDate, timezoneId, now);

/** From when until when, in full. */
export const getEventInterval = (intl: IntlShape, { endDate, startDate, timezoneId }: Times, now: number) =>
  formatInterval(formatDateTime(intl, startDate, timezoneId, now), formatDateTime(intl, endDate, timezoneId, now));

/** As short as it can be told now: "yesterday", "Now until 21:00", "Today, 19:00 – 21:00". */
export function getEventShortInterval(intl: IntlShape, event: Times, now: number): string {
  const { endDate, startDate, timezoneId } = event;
  // Comes first, since an event that is over needs neither times nor days, only how long ago it
  // ended.
  if (isDatePast(endDate, now)) {
    return formatDateTimeRelative(parseDateToTimestamp(endDate), intl.formatRelativeTime, now);
  }
  const formatDay = (date: number | string) => intl.formatDate(date, getDateConfig(timezoneId));
  const formatTime = (date: string) => intl.formatTime(date, getTimeConfig(timezoneId));
  const day = formatDay(startDate);
  // An end on the day of the start needs just its time, as in "19:00 – 21:00". Otherwise it brings
  // its own date, as in "31 Dec, 19:00 – 1 Jan 2027, 02:00".
  const end = day === formatDay(endDate) ? formatTime(endDate) : formatDateTime(intl, endDate, timezoneId, now);
  if (isEventNow(event, now)) return getNowUntilLabel(intl, end);
  const start =
    day === formatDay(now)
      ? `${getTodayLabel(intl)}, ${formatTime(startDate)}`
      : formatDateTime(intl, startDate, timezoneId, now);
  return formatInterval(start, end);
}
