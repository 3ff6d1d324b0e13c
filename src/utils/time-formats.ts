import type { IntlShape } from 'react-intl';
import { getTimeZoneName } from './time-zones';
import { convertFromMinToMsec, convertFromMsecToDays, convertFromMsecToHours, convertFromMsecToMin } from './units';

type Options = Intl.DateTimeFormatOptions;

const date = { day: 'numeric', month: 'short', year: 'numeric' } as const satisfies Options;
const dateLong = { ...date, month: 'long' } as const satisfies Options;
const time = { hour: 'numeric', minute: 'numeric' } as const satisfies Options;

const inZone = <Config extends Options>(config: Config, timezoneId?: string) => ({
  ...config,
  timeZone: getTimeZoneName(timezoneId),
});

// Each takes the zone whose clocks the text shows; without one these are the device's.
export const getDateConfig = (timezoneId?: string) => inZone(date, timezoneId);
export const getTimeConfig = (timezoneId?: string) => inZone(time, timezoneId);
export const getDateTimeConfig = (timezoneId?: string) => inZone({ ...date, ...time }, timezoneId);
export const getDateYearMonthNumericDayConfig = (timezoneId?: string) => inZone(dateLong, timezoneId);
export const getDateTimeLongConfig = () => ({ ...dateLong, ...time, weekday: 'long' }) as const;

/** Two ends that are already texts; ends that read alike are written once. */
export const formatInterval = (from: string, to: string) => (from === to ? from : `${from} – ${to}`);

const getDayNumber = (instant: Date) =>
  Math.floor(convertFromMsecToDays(instant.getTime() - convertFromMinToMsec(instant.getTimezoneOffset())));

// The first day of 1970 was a Thursday: with three days more, weeks begin on Mondays.
const getWeekNumber = (instant: Date) => Math.floor((getDayNumber(instant) + 3) / 7);

/**
 * Days and longer units are counted on the device's calendar, because their words are meant so: on Wednesday morning,
 * Monday evening isn't "yesterday", though it is nearer to one day ago than to two.
 */
function getRelativeTime(timestamp: number, now: number): [value: number, unit: Intl.RelativeTimeFormatUnit] {
  const from = new Date(now);
  const to = new Date(timestamp);
  const years = to.getFullYear() - from.getFullYear();
  const months = years * 12 + to.getMonth() - from.getMonth();
  const days = getDayNumber(to) - getDayNumber(from);
  const hours = Math.trunc(convertFromMsecToHours(timestamp - now));
  const minutes = Math.trunc(convertFromMsecToMin(timestamp - now));

  if (Math.abs(days) >= 365 && years) return [years, 'year'];
  if (Math.abs(days) >= 28 && months) return [months, 'month'];
  if (Math.abs(days) >= 7) return [getWeekNumber(to) - getWeekNumber(from), 'week'];
  if (Math.abs(hours) >= 24 && days) return [days, 'day'];
  if (hours) return [hours, 'hour'];
  return minutes ? [minutes, 'minute'] : [0, 'second'];
}

/** An instant as seen from now, such as "yesterday" or "in 3 hours"; less than a minute away it is "now". */
export const formatDateTimeRelative = (
  timestamp: number,
  formatRelativeTime: IntlShape['formatRelativeTime'],
  now: number,
) => formatRelativeTime(...getRelativeTime(timestamp, now), { numeric: 'auto' });
