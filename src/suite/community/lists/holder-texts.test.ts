/*
 * Checks the texts for balances and plans against a fixed clock and an English `intl`, so that
 * relative dates come out the same on each run. Each table row gives a holder and the exact text
 * expected, with undefined where nothing should be shown.
 */
import { createIntl } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { createOrganization } from '@/test/createOrganization';
import { getBalances, getPlanEnd, getPlanRenewal, type Place } from './holder-texts';
import type { Holder } from './sorting';

const now = Date.parse('2027-03-10T10:00:00Z');
/**
 * Credits are on unless a case turns them off. Only the holder with id 7 has bills in dollars,
 * which the case with another currency relies on.
 */
const getPlace = (fields: Partial<Organization> = {}): Place => ({
  creditsEmoji: '✦',
  debtCurrencies: new Map([['7', 'USD']]),
  intl: createIntl({ locale: 'en' }),
  now,
  organization: createOrganization({ creditsEnabled: true, ...fields }),
});

test.each<[string, Holder, Partial<Organization>, string]>([
  ['nothing owed', { billBalanceTotal: 0, creditsBalance: 24 }, {}, '✦ 24'],
  ['a debt', { billBalanceTotal: -180, creditsBalance: 12 }, {}, '✦ 12 ∙ Unpaid Bills €180.00'],
  ['a debt and no credit balance', { billBalanceTotal: -180 }, {}, 'Unpaid Bills €180.00'],
  [
    'a location without credits',
    { billBalanceTotal: -5, creditsBalance: 12 },
    { creditsEnabled: false },
    'Unpaid Bills €5.00',
  ],
  ['bills in another currency', { billBalanceTotal: -5, id: 7 }, {}, 'Unpaid Bills $5.00'],
  ['nothing at all', {}, {}, ''],
])('balances: %s', (_, holder, organization, expected) => {
  expect(getBalances(getPlace(organization), holder)).toBe(expected);
});

const plan = {
  planDateEnd: '2027-05-31T21:59:00Z',
  planDateStart: '2027-01-01T00:00:00Z',
  planPeriod: 'MONTH',
} as const;

// Renewals count from a minute after the period ends: 23:59 on March 14 becomes midnight on March
// 15, five days after March 10. The last case has a single period but begins on March 13, so its
// start is told instead.
test.each<[string, Holder, string | undefined, string | undefined]>([
  ['none', {}, undefined, undefined],
  [
    'one that renews',
    { ...plan, planIntervalDateEnd: '2027-03-14T23:59:00Z', planRepeat: 'PLAN_REPEAT_TWO' },
    'in 5 days',
    'May 31, 2027',
  ],
  [
    'one that never ends',
    { ...plan, planIntervalDateEnd: '2027-03-10T23:59:00Z', planRepeat: 'PLAN_REPEAT_FOREVER' },
    'tomorrow',
    undefined,
  ],
  ['one period', { ...plan, planRepeat: 'PLAN_REPEAT_NEVER' }, undefined, 'May 31, 2027'],
  [
    'one period that is still to come',
    { ...plan, planDateStart: '2027-03-13T00:00:00Z', planRepeat: 'PLAN_REPEAT_NEVER' },
    'in 3 days',
    'May 31, 2027',
  ],
])('plan: %s', (_, holder, renewal, end) => {
  expect([getPlanRenewal(getPlace(), holder), getPlanEnd(getPlace(), holder)]).toEqual([renewal, end]);
});
