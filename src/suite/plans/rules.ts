import isEqual from 'fast-deep-equal';
import { agreesWith } from '@/store/creations/made';
import type { Organization } from '@/suite/organizations/types';
import { type DateLength, type DateObject, getLastDay } from '@/utils/dates';
import { getKeys } from '@/utils/keys';
import { compareTexts } from '@/utils/search';
import { convertFromDaysToMsec, convertFromMsecToDays } from '@/utils/units';
import type { PlanAddon, PlanAssignment, PlanPeriod, PlanRepeat } from './types';

const periodLengths: Record<PlanPeriod, DateLength> = {
  DAY: { days: 1 },
  WEEK: { days: 7 },
  MONTH: { months: 1 },
  YEAR: { months: 12 },
};

/** What administrators choose from; plans by the year come from the service alone. */
export const PLAN_PERIODS = ['DAY', 'WEEK', 'MONTH'] as const satisfies readonly PlanPeriod[];

/** Each stands at the number of its renewals. */
const countedRepeats: readonly PlanRepeat[] = [
  'PLAN_REPEAT_NEVER',
  'PLAN_REPEAT_ONE',
  'PLAN_REPEAT_TWO',
  'PLAN_REPEAT_THREE',
  'PLAN_REPEAT_FOUR',
  'PLAN_REPEAT_FIVE',
  'PLAN_REPEAT_SIX',
  'PLAN_REPEAT_SEVEN',
  'PLAN_REPEAT_EIGHT',
  'PLAN_REPEAT_NINE',
  'PLAN_REPEAT_TEN',
  'PLAN_REPEAT_ELEVEN',
  'PLAN_REPEAT_TWELVE',
];

export const PLAN_REPEAT_TYPES: readonly PlanRepeat[] = [...countedRepeats, 'PLAN_REPEAT_FOREVER'];

/** How often a plan is renewed after its first period; 0 for one that never ends, and for what the app doesn't know. */
export const getRenewalCount = (repeat: PlanRepeat | null | undefined) =>
  Math.max(0, repeat ? countedRepeats.indexOf(repeat) : 0);

/** The last day of so many periods in a row; nothing for a period that the app doesn't know. */
export function getPlanLastDay(first: DateObject, period: PlanPeriod | null | undefined, count: number) {
  const length = period ? periodLengths[period] : undefined;
  return length && getLastDay(first, { days: (length.days ?? 0) * count, months: (length.months ?? 0) * count });
}

const DAYS_OF_MONTH = 30.44;

/** How often a plan is still renewed after its running period: whoever changes a plan says it from there on. */
export function getRepeatLeft(plan: PlanAssignment): PlanRepeat | null | undefined {
  const { planDateEnd, planIntervalDateStart, planPeriod, planRepeat } = plan;
  const length = planPeriod ? periodLengths[planPeriod] : undefined;
  if (!planDateEnd || !planIntervalDateStart || !length || !getRenewalCount(planRepeat)) return planRepeat;
  const days = convertFromMsecToDays(Date.parse(planDateEnd) - Date.parse(planIntervalDateStart));
  const count = Math.round(days / ((length.days ?? 0) + (length.months ?? 0) * DAYS_OF_MONTH));
  return countedRepeats[count - 1] ?? planRepeat;
}

/** How somebody's plan is changed: a template brings its terms along, and what isn't touched ends when it did. */
export const planChange = {
  prepare: <Holder extends PlanAssignment>(holder: Holder): Holder | undefined =>
    isPlanAssigned(holder) ? { ...holder, planRepeat: getRepeatLeft(holder) } : undefined,
  related: {
    planRef: [
      'kisiGroupRef',
      'planCredits',
      'planDiscountCredits',
      'planDiscountDeskBooking',
      'planDiscountEvent',
      'planDiscountRoomBooking',
      'planDiscountService',
      'planPrice',
      'planTitle',
    ],
  },
} as const;

/** Whether a member or a company has a plan. */
export const isPlanAssigned = (holder: PlanAssignment | null | undefined) => Boolean(holder?.planPeriod);

const writeAddons = (addons: PlanAssignment['planAddons']) =>
  (addons ?? []).map(({ amount, title }) => `${amount} ${title}`).sort();

/** Whether the holder has just this plan now; one that has ended leaves its terms behind. A second try begins it later. */
export function hasPlan(holder: PlanAssignment, { planAddons, planDateStart, ...terms }: PlanAssignment) {
  const delayMsec = Date.parse(holder.planDateStart ?? '') - Date.parse(planDateStart ?? '');
  return (
    isPlanAssigned(holder) &&
    Math.abs(delayMsec) < convertFromDaysToMsec(1) &&
    agreesWith(terms, ...getKeys(terms))(holder) &&
    isEqual(writeAddons(holder.planAddons), writeAddons(planAddons))
  );
}

/** What tells one assignment from another: a form that is opened again begins at a later moment of the same day. */
export const getAssignmentSubject = <Assignment extends PlanAssignment>(assignment: Assignment) => ({
  ...assignment,
  planDateStart: assignment.planDateStart?.slice(0, 10),
});

export const isCompanyCreditBalance = (
  company: { creditsBalance?: number | null },
  organization: Pick<Organization, 'creditsEnabled'> | undefined,
) => Boolean(organization?.creditsEnabled) && typeof company.creditsBalance === 'number';

/** By title; of equal titles the latest first. */
export const compareByTitle = (
  first: { createDate?: string; title: string },
  second: { createDate?: string; title: string },
) => compareTexts(first.title, second.title) || compareTexts(second.createDate, first.createDate);

export const getSortedPlanAddons = (addons: readonly PlanAddon[] | null | undefined) =>
  [...(addons ?? [])].sort(compareByTitle);

export const getAddonsPrice = (addons: readonly PlanAddon[]) => addons.reduce((sum, { amount }) => sum + amount, 0);
