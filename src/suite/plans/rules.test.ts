import { getDateObjectFromQuerystring, getDateQuerystring } from '../../utils/dates';
import { getPlanLastDay, getSortedPlanAddons, isCompanyCreditBalance } from './rules';
import type { PlanPeriod } from './types';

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
  expect(lastDay && getDateQuerystring(lastDay)).toBe(last);
});

test('add-ons stand by title, equal titles the latest first', () => {
  const addons = [
    { amount: 1, createDate: '2026-01-01T00:00:00Z', id: 'old', title: 'locker ' },
    { amount: 1, id: 'desk', title: 'Desk' },
    { amount: 1, createDate: '2026-02-01T00:00:00Z', id: 'new', title: 'locker' },
  ];
  expect(getSortedPlanAddons(addons).map(({ id }) => id)).toEqual(['desk', 'new', 'old']);
  expect(addons[0]?.id).toBe('old');
});

test.each([
  [0, true, true],
  [null, true, false],
  [undefined, true, false],
  [12, false, false],
])('a company with the balance %s, credits on: %s, has credits: %s', (creditsBalance, creditsEnabled, expected) => {
  expect(isCompanyCreditBalance({ creditsBalance }, { creditsEnabled })).toBe(expected);
});
