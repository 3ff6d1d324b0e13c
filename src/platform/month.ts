import { convertFromDaysToMsec, convertFromMsecToDays } from '@/utils/units';

/** Days are their midnights in UTC. */
const getDay = (date: Date) => Math.floor(convertFromMsecToDays(date.getTime()));

export const isSameDay = (a: Date, b: Date) => getDay(a) === getDay(b);

/** The first day of the month so many months later or earlier. */
export const shiftMonth = (date: Date, months: number) =>
  new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months, 1));

/** The days of the weeks that the month lies in. `weekStart` is 1 for Monday, 7 for Sunday. */
export function getMonthDays(date: Date, weekStart: number): Date[] {
  const first = shiftMonth(date, 0);
  const lead = (first.getUTCDay() - weekStart + 7) % 7;
  const count = Math.ceil((lead + (getDay(shiftMonth(date, 1)) - getDay(first))) / 7) * 7;
  return Array.from({ length: count }, (_, index) => new Date(first.getTime() + convertFromDaysToMsec(index - lead)));
}
