import type { PlanAssignment, PlanPeriod, PlanRepeat } from '@/suite/plans/types';
import { getInstant } from '../time';

/** Each stands at the number of its renewals. */
const repeats = 'NEVER ONE TWO THREE FOUR FIVE SIX SEVEN EIGHT NINE TEN ELEVEN TWELVE'.split(' ');

const dayCounts: Partial<Record<PlanPeriod, number>> = { DAY: 1, WEEK: 7 };

/** The day on which the period after so many others begins. */
function addPeriods(start: Date, period: PlanPeriod, count: number): Date {
  const result = new Date(start);
  const days = dayCounts[period];
  if (days) result.setUTCDate(start.getUTCDate() + days * count);
  else result.setUTCMonth(start.getUTCMonth() + (period === 'YEAR' ? 12 : 1) * count);
  // Where the month lacks that day, its last one counts.
  if (!days && result.getUTCDate() !== start.getUTCDate()) result.setUTCDate(0);
  return result;
}

interface Course {
  planDateStart: string;
  planPeriod: PlanPeriod;
  planRepeat: PlanRepeat;
}

/** When a plan ends, if it does, and which of its periods is running. */
export function getPlanDates(course: Course, now: Date, timeZone: string): PlanAssignment {
  const { planDateStart, planPeriod, planRepeat } = course;
  const day = new Intl.DateTimeFormat('sv-SE', { dateStyle: 'short', timeZone }).format(new Date(planDateStart));
  const firstNoon = new Date(`${day}T12:00Z`);
  const getEnd = (count: number) => getInstant(addPeriods(firstNoon, planPeriod, count), -1, '23:59', timeZone);
  const getStart = (index: number) => getInstant(addPeriods(firstNoon, planPeriod, index), 0, '00:00', timeZone);

  let count = 1;
  while (getEnd(count) < now) count += 1;
  const renewals = repeats.indexOf(planRepeat.replace('PLAN_REPEAT_', ''));
  return {
    planDateEnd: renewals < 0 ? null : getEnd(renewals + 1).toISOString(),
    planDateStart,
    planIntervalDateEnd: getEnd(count).toISOString(),
    planIntervalDateStart: count === 1 ? planDateStart : getStart(count - 1).toISOString(),
  };
}
