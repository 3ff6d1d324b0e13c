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

const getMonthNumber = (instant: Date) => instant.getFullYear() * 12 + instant.getMonth();

/** The months that lie wholly between two days, negative for the past. */
function getWholeMonths(from: Date, to: Date): number {
  const months = getMonthNumber(to) - getMonthNumber(from);
  const isLastWhole = months < 0 ? to.getDate() <= from.getDate() : to.getDate() >= from.getDate();
  return isLastWhole ? months : months - Math.sign(months);
}

type RelativeTime = [value: number, unit: Intl.RelativeTimeFormatUnit, options?: Intl.RelativeTimeFormatOptions];

/**
 * The unit beside this one on the calendar has a word of its own, such as "last week". Farther away only whole units
 * count: eight days can reach from one week into the next but one, and aren't two weeks.
 */
const count = (onCalendar: number, whole: number, unit: Intl.RelativeTimeFormatUnit): RelativeTime =>
  Math.abs(onCalendar) === 1 ? [onCalendar, unit] : [Math.trunc(whole), unit, { numeric: 'always' }];

/**
 * Days and longer units are counted on the device's calendar, because their words are meant so: on Wednesday morning,
 * Monday evening isn't "yesterday", though it is nearer to one day ago than to two.
 */
function getRelativeTime(timestamp: number, now: number): RelativeTime {
  const from = new Date(now);
  const to = new Date(timestamp);
  const years = to.getFullYear() - from.getFullYear();
  const months = getMonthNumber(to) - getMonthNumber(from);
  const wholeMonths = getWholeMonths(from, to);
  const days = getDayNumber(to) - getDayNumber(from);
  const hours = Math.trunc(convertFromMsecToHours(timestamp - now));
  const minutes = Math.trunc(convertFromMsecToMin(timestamp - now));

  if (Math.abs(days) >= 365 && years) return count(years, wholeMonths / 12, 'year');
  if (Math.abs(days) >= 28 && months) return count(months, wholeMonths, 'month');
  if (Math.abs(days) >= 7) return count(getWeekNumber(to) - getWeekNumber(from), days / 7, 'week');
  if (Math.abs(hours) >= 24 && days) return [days, 'day'];
  if (hours) return [hours, 'hour'];
  return minutes ? [minutes, 'minute'] : [0, 'second'];
}

/** An instant as seen from now, such as "yesterday" or "in 3 hours"; less than a minute away it is "now". */
export function formatDateTimeRelative(
  timestamp: number,
  formatRelativeTime: IntlShape['formatRelativeTime'],
  now: number,
) {
  const [value, unit, options] = getRelativeTime(timestamp, now);
  return formatRelativeTime(value, unit, { numeric: 'auto', ...options });
}
