/*
 * Checks the plan rules with fixed dates and small fixtures: last days, renewals left, the order
 * of add-ons, company credits, and whether a holder already has a plan.
 */
import { getDateObjectFromQuerystring, getDateQuerystring } from '@/utils/dates';
import { getPlanLastDay, getRepeatLeft, getSortedPlanAddons, hasPlan, isCompanyCreditBalance } from './rules';
import type { PlanAssignment, PlanPeriod, PlanRepeat } from './types';

// The last day is the one before the next period would begin: three days from December 30 end on
// January 1. Where a month is too short, its last day stands in: a month from January 31 leads to
// February 28, so the plan ends on the 27th.
test.each<[PlanPeriod, number, string, string]>([
  ['DAY', 1, '2026-03-01', '2026-03-01'],
  ['DAY', 3, '2026-12-30', '2027-01-01'],
  // Clocks change in that time.
  ['WEEK', 3, '2026-03-14', '2026-04-03'],
  ['MONTH', 1, '2026-03-01', '2026-03-31'],
  ['MONTH', 2, '2026-03-15', '2026-05-14'],
  ['MONTH', 1, '2026-01-31', '2026-02-27'],
  ['MONTH', 1, '2028-02-29', '2028-03-28'],
  ['MONTH', 13, '2026-08-01', '2027-08-31'],
  ['YEAR', 1, '2028-02-29', '2029-02-27'],
  ['YEAR', 2, '2027-03-01', '2029-02-28'],
])('a plan by the %s, %i in a row from %s on, ends on %s', (period, count, first, last) => {
  const lastDay = getPlanLastDay(getDateObjectFromQuerystring(first), period, count);
  // An unknown period gives no day, and the row then fails on `undefined` instead of throwing.
  expect(lastDay && getDateQuerystring(lastDay)).toBe(last);
});

const months = { planIntervalDateStart: '2027-01-01T00:00:00+01:00', planPeriod: 'MONTH' } as const;

// January alone is 31 / 30.44, rounded 1 period, so no renewal is left. Up to the end of January
// 2028 it is 396 / 30.44, rounded 13, so twelve are left. The days from March 27 to April 1 lose
// an hour to the clock change, and rounding still makes them 6, so five. The last two rows lack an
// end or a start and keep their repeat.
test.each<[PlanRepeat, PlanAssignment, PlanRepeat]>([
  ['PLAN_REPEAT_TWO', { ...months, planDateEnd: '2027-01-31T23:59:00+01:00' }, 'PLAN_REPEAT_NEVER'],
  ['PLAN_REPEAT_TWELVE', { ...months, planDateEnd: '2028-01-31T23:59:00+01:00' }, 'PLAN_REPEAT_TWELVE'],
  [
    'PLAN_REPEAT_NINE',
    { planDateEnd: '2027-04-01T23:59:00+02:00', planIntervalDateStart: '2027-03-27T00:00:00+01:00', planPeriod: 'DAY' },
    'PLAN_REPEAT_FIVE',
  ],
  ['PLAN_REPEAT_FOREVER', { ...months, planDateEnd: null }, 'PLAN_REPEAT_FOREVER'],
  ['PLAN_REPEAT_TWO', { planDateEnd: '2027-01-31T23:59:00+01:00', planPeriod: 'MONTH' }, 'PLAN_REPEAT_TWO'],
])('a plan with %s goes on from its running period until its end', (planRepeat, plan, expected) => {
  expect(getRepeatLeft({ ...plan, planRepeat })).toBe(expected);
});

test('add-ons stand by title, equal titles the latest first', () => {
  // The trailing space in "locker " must not count, or the dates would not decide between the two.
  const addons = [
    { amount: 1, createDate: '2026-01-01T00:00:00Z', id: 'old', title: 'locker ' },
    { amount: 1, id: 'desk', title: 'Desk' },
    { amount: 1, createDate: '2026-02-01T00:00:00Z', id: 'new', title: 'locker' },
  ];
  expect(getSortedPlanAddons(addons).map(({ id }) => id)).toEqual(['desk', 'new', 'old']);
  // The list that was passed in keeps its order.
  expect(addons[0]?.id).toBe('old');
});

// A balance of 0 is still a balance; only a missing one, or credits switched off, means none.
test.each([
  [0, true, true],
  [null, true, false],
  [undefined, true, false],
  [12, false, false],
])('a company with the balance %s, credits on: %s, has credits: %s', (creditsBalance, creditsEnabled, expected) => {
  expect(isCompanyCreditBalance({ creditsBalance }, { creditsEnabled })).toBe(expected);
});

const locker = { amount: 15, id: 'locker', title: 'Locker' };
/**
 * Has no `planPeriod`, so the period isn't among the terms compared; the holder below gets one,
 * without which it would count as having no plan.
 */
const flex: PlanAssignment = {
  billRoomBookingEnabled: false,
  planAddons: [locker],
  planCredits: 0,
  planDateStart: '2027-01-04T23:59:00Z',
  planPrice: 90,
  planRef: null,
  planRepeat: 'PLAN_REPEAT_FOREVER',
  planTitle: 'Flex',
};

// The first row holds although the start is a minute later, the add-on has a `createDate` and the
// credits are null instead of 0. February 1 is more than a day away from the start, so it is
// another assignment.
test.each<[PlanAssignment, boolean]>([
  // A minute later it is tried again, and the service knows more of it.
  [{ planAddons: [{ ...locker, createDate: '2027-01-05' }], planCredits: null, planDateStart: '2027-01-05' }, true],
  [{ planAddons: [] }, false],
  [{ planAddons: [{ ...locker, amount: 20 }] }, false],
  [{ planCredits: 10 }, false],
  [{ planDateStart: '2027-02-01' }, false],
  [{ billRoomBookingEnabled: true }, false],
  [{ planPeriod: null }, false],
])('whoever has a plan with %j has just the one that is being assigned: %s', (difference, expected) => {
  // `difference` is spread last, so that `planPeriod: null` can undo the month.
  expect(hasPlan({ ...flex, planPeriod: 'MONTH', ...difference }, flex)).toBe(expected);
});
