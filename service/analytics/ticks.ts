/*
 * Turns dated entries into the courses of charts and into rankings. A calendar fixes the last 90
 * days and 6 months by the clocks of one time zone; getDaily and getMonthly pass its ticks to
 * getCourse, and getPoints gathers the entries whose day begins with the same text as a tick. Days
 * are compared as texts, so they have to be written as YYYY-MM-DD.
 */
import type { Course, Point, Tick } from '@/suite/analytics/types';

/** Something that counts on a day of the location's calendar, such as 2026-10-13. */
export interface Entry {
  day: string;
  value?: number;
}

const DAYS = 90;
const MONTHS = 6;
const DAY_LENGTH = '2026-10-13'.length;
const MONTH_LENGTH = '2026-10'.length;

/** The days and months that figures are told for, up to the running ones, by the clocks of a time zone. */
export function createCalendar(timeZone: string) {
  // Swedish dates come as YYYY-MM-DD, which the split below and the comparing of prefixes rely on.
  const format = new Intl.DateTimeFormat('sv-SE', { timeZone });
  const getDay = (instant: number | string) => format.format(new Date(instant));
  // Read once: a calendar that is kept past midnight still ends on the day it was made.
  const today = getDay(Date.now());
  const [year = 0, month = 0, day = 0] = today.split('-').map(Number);
  const toText = (date: number) => new Date(date).toISOString().slice(0, DAY_LENGTH);
  // Oldest first: with a count of 6, index 0 asks for 5 back and index 5 for 0.
  const getTexts = (count: number, getDate: (back: number) => number) =>
    Array.from({ length: count }, (_, index) => toText(getDate(count - 1 - index)));
  // Date.UTC carries over what falls below the first, so day 3 less 5 lands in the month before,
  // and reckoning in UTC keeps clock changes from skipping a day.
  return {
    days: getTexts(DAYS, (back) => Date.UTC(year, month - 1, day - back)),
    getDay,
    months: getTexts(MONTHS, (back) => Date.UTC(year, month - 1 - back)),
  };
}

export type Calendar = ReturnType<typeof createCalendar>;

export const sum = (values: readonly number[]) =>
  Math.round(100 * values.reduce((total, value) => total + value, 0)) / 100;

export const isInMonth =
  (month = '') =>
  ({ day }: Entry) =>
    day.startsWith(month.slice(0, MONTH_LENGTH));

function getPoints(ticks: readonly string[], entries: readonly Entry[], length: number): Point[] {
  const totals = new Map<string, number[]>();
  // An entry without a value counts as one, so that plain events can be tallied.
  for (const { day, value = 1 } of entries) {
    const key = day.slice(0, length);
    totals.set(key, [...(totals.get(key) ?? []), value]);
  }
  // What has no entries is left out: it counts as nought.
  return ticks.flatMap((x) => {
    const values = totals.get(x.slice(0, length));
    return values ? [{ value: sum(values), x }] : [];
  });
}

function getCourse<Key extends string>(
  ticks: readonly string[],
  series: Record<Key, readonly Entry[]>,
  length: number,
): Course<Key> {
  // The axis keeps the ticks that have no points, so gaps stay visible in the course.
  const axisX: Tick[] = ticks.map((x) => ({ value: x, x }));
  const points = Object.entries<readonly Entry[]>(series).map(([key, entries]) => [
    key,
    getPoints(ticks, entries, length),
  ]);
  return { axisX, ...Object.fromEntries(points) };
}

export const getDaily = <Key extends string>({ days }: Calendar, series: Record<Key, readonly Entry[]>) =>
  getCourse(days, series, DAY_LENGTH);

export const getMonthly = <Key extends string>({ months }: Calendar, series: Record<Key, readonly Entry[]>) =>
  getCourse(months, series, MONTH_LENGTH);

const RANKS = 5;

/** The largest by their titles, and what the others come to. */
export function rank(entries: readonly { title: string; value?: number }[]) {
  const totals = new Map<string, number>();
  // Titles with equal totals keep the order in which they first came, as the sort is stable. With
  // five titles or fewer, other is 0.
  for (const { title, value = 1 } of entries) totals.set(title, sum([totals.get(title) ?? 0, value]));
  const ranked = [...totals].map(([title, value]) => ({ title, value })).sort((a, b) => b.value - a.value);
  return { other: sum(ranked.slice(RANKS).map(({ value }) => value)), ranked: ranked.slice(0, RANKS) };
}
