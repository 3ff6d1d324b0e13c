import { getInstant, getWallClock } from './time-zones';

/** A day of the calendar; January is month 0. */
export interface DateObject {
  year: number;
  month: number;
  day: number;
}

export interface DateTimeObject extends DateObject {
  hour: number;
  minute: number;
}

/** What the service sends for an instant or a day, or the instant itself. */
export type DateValue = string | number | Date;

// Functions that compare with the present take it as `now`: a component has it from `useNow()`, so that what it shows
// keeps up with the time.

export function parseDateToTimestamp(value: DateValue): number;
export function parseDateToTimestamp(value: DateValue | null | undefined): number | undefined;
export function parseDateToTimestamp(value: DateValue | null | undefined) {
  if (value === null || value === undefined) return undefined;
  return typeof value === 'string' ? Date.parse(value) : Number(value);
}

/**
 * Compares dates with one instant: negative before it, positive after it. Texts in UTC, as the service writes them, sort
 * by their time, so that thousands of them needn't be read one by one.
 */
export function getDateComparison(timestamp: number) {
  const text = new Date(timestamp).toISOString();
  return (value: DateValue) => {
    const isComparable = typeof value === 'string' && value.length === text.length && value.endsWith('Z');
    if (!isComparable) return parseDateToTimestamp(value) - timestamp;
    return value < text ? -1 : Number(value > text);
  };
}

export const isDateFuture = (value: DateValue, now: number) => parseDateToTimestamp(value) > now;

export const isDatePast = (value: DateValue, now: number) => parseDateToTimestamp(value) < now;

/** The end lies outside, so that of two bookings in a row one at most is going on. */
export const isTimeInBetween = (start: number, time: number, end: number) => start <= time && time < end;

/** Fields may run over: hour 24 is the next day's midnight, day 32 of January is 1 February. */
export function getTimestampFromDate(date: DateObject & Partial<DateTimeObject>, timezoneId: string) {
  const { year, month, day, hour = 0, minute = 0 } = date;
  return getInstant(Date.UTC(year, month, day, hour, minute), timezoneId);
}

export function getDateTimeObjectFromTimestamp(timestamp: number, timezoneId: string): DateTimeObject {
  const wallClock = getWallClock(timestamp, timezoneId);
  return {
    year: wallClock.getUTCFullYear(),
    month: wallClock.getUTCMonth(),
    day: wallClock.getUTCDate(),
    hour: wallClock.getUTCHours(),
    minute: wallClock.getUTCMinutes(),
  };
}

export function getDateObjectFromDate(date: number | Date, timezoneId: string): DateObject {
  const { year, month, day } = getDateTimeObjectFromTimestamp(Number(date), timezoneId);
  return { year, month, day };
}

const pad = (value: number, length: number) => String(value).padStart(length, '0');

/** The day as links and desk bookings write it: 2024-01-05 is 5 January 2024. Such texts sort by their days. */
export const getDateQuerystring = ({ year, month, day }: DateObject) =>
  `${pad(year, 4)}-${pad(month + 1, 2)}-${pad(day, 2)}`;

export const getDateQuerystringFromDate = (date: number | Date, timezoneId: string) =>
  getDateQuerystring(getDateObjectFromDate(date, timezoneId));

export function getDateObjectFromQuerystring(text: string): DateObject {
  const [year = 0, month = 0, day = 0] = text.split('-').map(Number);
  return { year, month: month - 1, day };
}

/** Whether a link's value names a day that exists. */
export function isDateQuerystringValid(value: unknown): value is string {
  if (typeof value !== 'string' || !/^\d{4}-\d\d-\d\d$/.test(value)) return false;
  const day = new Date(`${value}T00:00Z`);
  return !Number.isNaN(day.getTime()) && day.toISOString().startsWith(value);
}

export const isDateQuerystringPast = (date: string, timezoneId: string, now: number) =>
  date < getDateQuerystringFromDate(now, timezoneId);

export const isDateQuerystringFuture = (date: string, timezoneId: string, now: number) =>
  date > getDateQuerystringFromDate(now, timezoneId);

/** 0 is Sunday. */
export const getWeekdayFromObject = ({ year, month, day }: DateObject) =>
  new Date(Date.UTC(year, month, day)).getUTCDay();

export const getWeekdayFromTimestamp = (timestamp: number, timezoneId: string) =>
  getWeekdayFromObject(getDateObjectFromDate(timestamp, timezoneId));

const localesWithSundayFirst: readonly string[] = ['en', 'ko', 'pt'];

/** The first day of the locale's week: 1 is Monday, 7 Sunday. */
export const getWeekStart = (locale: string) => (localesWithSundayFirst.includes(locale) ? 7 : 1);

/** How many days the date's week is old on that day, by the device's calendar. */
export const getWeekdayLocalized = (date: Date, locale: string) => (date.getDay() - getWeekStart(locale) + 7) % 7;

/** The same time of day so many days later (or earlier) by the device's calendar. */
export function addDays(date: Date, days: number) {
  const result = new Date(date);
  result.setDate(date.getDate() + days);
  return result;
}

/** The same day so many months later (or earlier), or the month's last where it lacks that day. */
export function addMonths(date: Date, months: number) {
  const result = new Date(date);
  result.setMonth(date.getMonth() + months);
  if (result.getDate() !== date.getDate()) result.setDate(0);
  return result;
}

export interface DateLength {
  days?: number;
  months?: number;
}

/** The day so much later (or earlier), or the month's last where it lacks that day. */
export function moveDay({ day, month, year }: DateObject, { days = 0, months = 0 }: DateLength): DateObject {
  // The calendar is the device's, but at noon none has a clock change: only days are counted.
  const moved = addMonths(addDays(new Date(year, month, day, 12), days), months);
  return { year: moved.getFullYear(), month: moved.getMonth(), day: moved.getDate() };
}

/** The last day of a time that begins with a day: a month from 1 March on ends on the 31st. */
export const getLastDay = (first: DateObject, length: DateLength): DateObject =>
  moveDay(moveDay(first, length), { days: -1 });
