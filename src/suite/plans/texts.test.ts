/*
 * Checks the texts about plans as people read them: end dates, repeats, renewal days, prices and
 * titles. Most cases turn on the time zone, since the same instant can fall on different days.
 */
import { createIntl } from 'react-intl';
import {
  getPlanEndDate,
  getPlanPrice,
  getPlanRenewalDateFormatted,
  getPlanRepeatText,
  getPlanRepeatTypeTranslated,
  getPlanTitle,
  getPlanTotalText,
} from './texts';
import type { PlanPeriod, PlanRepeat } from './types';

/**
 * Has no messages of its own, so the default messages are what the tests compare.
 */
const intl = createIntl({ locale: 'en' });

// The first period comes on top of the renewals: a weekly plan with two of them runs three weeks,
// March 1 to 21. A repeat that the app doesn't know counts as no renewal, so it ends with its
// first month.
test.each<[string, PlanPeriod | undefined, PlanRepeat | 'PLAN_REPEAT_FIFTY', string, string]>([
  ['2026-03-01T09:00Z', 'MONTH', 'PLAN_REPEAT_NEVER', 'Europe/Berlin', 'Until Mar 31, 2026'],
  ['2026-03-01T09:00Z', 'WEEK', 'PLAN_REPEAT_TWO', 'Europe/Berlin', 'Until Mar 21, 2026'],
  ['2026-03-01T09:00Z', 'MONTH', 'PLAN_REPEAT_TWELVE', 'Europe/Berlin', 'Until Mar 31, 2027'],
  // There the next day has begun.
  ['2026-03-01T23:30Z', 'DAY', 'PLAN_REPEAT_NEVER', 'Pacific/Auckland', 'Until Mar 2, 2026'],
  ['2026-03-01T09:00Z', undefined, 'PLAN_REPEAT_FOREVER', 'Europe/Berlin', 'Never Ends.'],
  ['2026-03-01T09:00Z', undefined, 'PLAN_REPEAT_NEVER', 'Europe/Berlin', 'Unknown.'],
  ['2026-03-01T09:00Z', 'MONTH', 'PLAN_REPEAT_FIFTY', 'Europe/Berlin', 'Until Mar 31, 2026'],
])('a plan from %s by the %s with %s in %s: %s', (dateStart, planPeriod, planRepeat, timezoneId, text) => {
  const course = { dateStart, planPeriod, planRepeat: planRepeat as PlanRepeat, timezoneId };
  expect(getPlanEndDate(intl, course)).toBe(text);
});

// 22:30 UTC on March 31 is already 00:30 on April 1 in Berlin. The unknown repeat is offered as
// "Never", having no renewals, but for a plan that somebody has the text asks for an update.
test.each<[PlanRepeat | 'PLAN_REPEAT_FIFTY', string, string]>([
  ['PLAN_REPEAT_FOREVER', 'Forever', 'Repeating forever every month.'],
  ['PLAN_REPEAT_NEVER', 'Never', 'Until Apr 1, 2026.'],
  ['PLAN_REPEAT_ONE', '1 month', 'Repeating 1 time(s) until Apr 1, 2026.'],
  ['PLAN_REPEAT_TWELVE', '12 months', 'Repeating 12 time(s) until Apr 1, 2026.'],
  ['PLAN_REPEAT_FIFTY', 'Never', "Update app. Your version of the app couldn't display this."],
])('%s is offered as "%s", and shown as "%s"', (repeat, label, text) => {
  const planRepeat = repeat as PlanRepeat;
  const plan = { planDateEnd: '2026-03-31T22:30:00Z', planPeriod: 'MONTH', planRepeat } as const;
  expect(getPlanRepeatTypeTranslated(intl, 'MONTH', planRepeat)).toBe(label);
  expect(getPlanRepeatText(intl, plan, 'Europe/Berlin')).toBe(text);
});

// The Russian date ends in "г."; with the dot of the sentence there would be two.
test('a date with a dot of its own ends a sentence like any other', () => {
  const plan = { planDateEnd: '2026-03-31T12:00:00Z', planRepeat: 'PLAN_REPEAT_NEVER' } as const;
  expect(getPlanRepeatText(createIntl({ locale: 'ru' }), plan, 'UTC')).toBe('Until 31 мар. 2026 г.');
});

// Whole calendar days count, not hours: from 00:10 on March 10 it is almost 47 hours to 23:00 on
// the 11th, and that is still "tomorrow".
test.each([
  ['2026-03-11T08:00', 'tomorrow'],
  ['2026-03-11T23:00', 'tomorrow'],
  ['2026-03-10T00:30', 'today'],
  ['2026-03-09T23:30', 'yesterday'],
  ['2026-03-30T00:30', 'in 20 days'],
])('a renewal on %s reads "%s" all day long', (date, text) => {
  // Asks just after midnight and just before the next one, with the same expected text for both.
  const texts = ['2026-03-10T00:10', '2026-03-10T23:50'].map((now) =>
    getPlanRenewalDateFormatted(intl, `${date}Z`, Date.parse(`${now}Z`), 'UTC'),
  );
  expect(texts).toEqual([text, text]);
});

// The tax is mentioned only where it comes on top of the price.
test.each([
  [false, 'The total price is €149.00 (excl. 19% tax)'],
  [true, 'The total price is €149.00'],
])('the total of a plan whose price includes taxes: %s', (taxIsInclusive, text) => {
  const organization = { currencyCode: 'EUR', taxEnabled: true, taxIsInclusive, taxRate: 19 };
  expect(getPlanTotalText(intl, organization, 149)).toBe(text);
});

// With credits switched off, the 10 credits that are passed leave no trace in the text.
test('a plan’s price names its credits where there are any', () => {
  const place = { creditsEmoji: '✦', intl, organization: { creditsEnabled: true, currencyCode: 'EUR' } };
  expect(getPlanPrice(place, 95, 10)).toBe('€95.00, +✦ 10');
  const withoutCredits = { ...place, organization: { creditsEnabled: false, currencyCode: 'EUR' } };
  expect(getPlanPrice(withoutCredits, 95, 10)).toBe('€95.00');
});

// A title of mere spaces counts as empty, but one with a name in it keeps the spaces around it.
test.each([
  [undefined, 'No Name'],
  ['  ', 'No Name'],
  [' Flex ', ' Flex '],
])('the title %j is shown as %j', (title, shown) => {
  expect(getPlanTitle(intl, title)).toBe(shown);
});
