/*
 * Writes what people read about a plan: its title, period, repeat, end, renewal day and price. The
 * functions are pure; language, time zone and the current time come in as arguments. Calendar
 * arithmetic and the number of renewals are taken from the rules, money and taxes from payments.
 * Periods and repeats that the app doesn't know get a text of their own or count as no renewal,
 * instead of throwing.
 */
import type { IntlShape } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { formatExchangeRate } from '@/suite/payments/currencies';
import { displayCredits, displayPrice } from '@/suite/payments/money';
import { getPriceWithTaxes } from '@/suite/payments/taxes';
import type { AltCurrency } from '@/suite/payments/types';
import { isFilled, parseNumberFromString } from '@/utils/checks';
import { withoutLastDot } from '@/utils/date-labels';
import { type DateValue, getDateObjectFromDate, parseDateToTimestamp } from '@/utils/dates';
import { formatInterval, getDateConfig } from '@/utils/time-formats';
import { convertFromMsecToDays } from '@/utils/units';
import { getAddonsPrice, getPlanLastDay, getRenewalCount, PLAN_REPEAT_TYPES } from './rules';
import type { PlanAddon, PlanAssignment, PlanPeriod, PlanRepeat } from './types';

export function getPlanTitle(intl: IntlShape, title: string | null | undefined): string {
  // The title is returned untrimmed; `isFilled` only decides whether there is something to show.
  return title && isFilled(title)
    ? title
    : intl.formatMessage({ id: 'utils-plans-title-empty', defaultMessage: 'No Name' });
}

export function getPlanPeriodTranslated(intl: IntlShape, period: PlanPeriod | null | undefined): string {
  switch (period) {
    case 'DAY':
      return intl.formatMessage({ id: 'utils-plans-period-day', defaultMessage: 'Day' });
    case 'WEEK':
      return intl.formatMessage({ id: 'utils-plans-period-week', defaultMessage: 'Week' });
    case 'MONTH':
      return intl.formatMessage({ id: 'utils-plans-period-month', defaultMessage: 'Month' });
    case 'YEAR':
      return intl.formatMessage({ id: 'utils-plans-period-year', defaultMessage: 'Year' });
    // Reached by a missing period as well as by one that the app doesn't know.
    default:
      return intl.formatMessage({ id: 'utils-plans-period-unsupported', defaultMessage: 'Unsupported Period' });
  }
}

/**
 * The unit names that `Intl.NumberFormat` understands.
 */
const units = { DAY: 'day', WEEK: 'week', MONTH: 'month', YEAR: 'year' } as const;

/** How long a plan goes on after its first period: "3 months". */
export function getPlanRepeatTypeTranslated(
  intl: IntlShape,
  period: PlanPeriod | null | undefined,
  repeat: PlanRepeat,
): string {
  const renewals = getRenewalCount(repeat);
  const unit = period ? units[period] : undefined;
  // Has to come before the check of `renewals`, which is 0 for a plan that never ends and would
  // make it "Never".
  if (repeat === 'PLAN_REPEAT_FOREVER') {
    return intl.formatMessage({ id: 'utils-plans-repeat-forever', defaultMessage: 'Forever' });
  }
  if (!renewals || !unit) return intl.formatMessage({ id: 'utils-plans-repeat-never', defaultMessage: 'Never' });
  // The formatter brings the plural along: one renewal by the month is "1 month", twelve are "12
  // months".
  return intl.formatNumber(renewals, { style: 'unit', unit, unitDisplay: 'long' });
}

/** How a plan that somebody has goes on. */
export function getPlanRepeatText(
  intl: IntlShape,
  { planDateEnd, planPeriod, planRepeat }: PlanAssignment,
  timezoneId: string,
): string {
  // Answered first, because such a plan needs no end date.
  if (planRepeat === 'PLAN_REPEAT_FOREVER') {
    // "Month" stands in the middle of the sentence here, so it becomes "month" by the rules of the
    // locale.
    const period = getPlanPeriodTranslated(intl, planPeriod).toLocaleLowerCase(intl.locale);
    return intl.formatMessage({ defaultMessage: 'Repeating forever every {period}.' }, { period });
  }
  // `getRenewalCount` gives 0 for an unknown repeat, just as for `PLAN_REPEAT_NEVER`; without this
  // check the plan would be shown as one that isn't renewed.
  if (!planRepeat || !PLAN_REPEAT_TYPES.includes(planRepeat)) {
    return intl.formatMessage({ defaultMessage: "Update app. Your version of the app couldn't display this." });
  }
  // Some locales end a date with a dot, which would double the one that closes the sentence. A
  // dash stands in for a missing end.
  const dateEnd = planDateEnd ? withoutLastDot(intl.formatDate(planDateEnd, getDateConfig(timezoneId))) : '–';
  const repeat = getRenewalCount(planRepeat);
  return repeat
    ? intl.formatMessage({ defaultMessage: 'Repeating {repeat} time(s) until {dateEnd}.' }, { dateEnd, repeat })
    : intl.formatMessage({ defaultMessage: 'Until {dateEnd}.' }, { dateEnd });
}

/** Until when somebody has their plan, and which of its periods is running. */
export function getPlanTimes(intl: IntlShape, plan: PlanAssignment, timezoneId: string): string[] {
  const { planDateEnd, planIntervalDateEnd, planIntervalDateStart } = plan;
  const format = (date: string) => intl.formatDate(date, getDateConfig(timezoneId));
  // Ends up with no, one or two lines: a plan without an end skips the first, one without a
  // complete interval the second.
  const lines: string[] = [];
  if (planDateEnd) {
    lines.push(intl.formatMessage({ defaultMessage: 'Until {endDate}' }, { endDate: format(planDateEnd) }));
  }
  if (planIntervalDateStart && planIntervalDateEnd) {
    const interval = formatInterval(format(planIntervalDateStart), format(planIntervalDateEnd));
    lines.push(`${intl.formatMessage({ defaultMessage: 'Current Period' })}: ${interval}`);
  }
  return lines;
}

/**
 * What the end of a plan is worked out from, before the service has given it an end date.
 */
interface Course {
  dateStart: DateValue;
  planPeriod: PlanPeriod | null | undefined;
  planRepeat: PlanRepeat | null | undefined;
  timezoneId: string;
}

/** When a plan ends that starts and repeats like this. */
export function getPlanEndDate(intl: IntlShape, { dateStart, planPeriod, planRepeat, timezoneId }: Course): string {
  // Such a plan has 0 renewals, so further down it would seem to end after one period.
  if (planRepeat === 'PLAN_REPEAT_FOREVER') return intl.formatMessage({ defaultMessage: 'Never Ends.' });
  // The plan begins on the day that the location's calendar shows: 23:30 UTC on March 1 is March 2
  // in Auckland.
  const first = getDateObjectFromDate(parseDateToTimestamp(dateStart), timezoneId);
  // One more than the renewals, for the first period: `PLAN_REPEAT_TWO` by the week makes 3 weeks,
  // from March 1 to March 21.
  const last = getPlanLastDay(first, planPeriod, getRenewalCount(planRepeat) + 1);
  if (!last) return intl.formatMessage({ defaultMessage: 'Unknown.' });
  // The day is already the location's own. It is built and formatted in UTC so that no time zone
  // moves it again.
  const endDate = intl.formatDate(Date.UTC(last.year, last.month, last.day), getDateConfig('UTC'));
  return intl.formatMessage({ defaultMessage: 'Until {endDate}' }, { endDate });
}

/** A day as seen from now on the location's calendar: "tomorrow" from morning to night. */
export function getPlanRenewalDateFormatted(intl: IntlShape, date: DateValue, now: number, timezoneId: string): string {
  // Both instants are first reduced to their day at the location, then counted as whole days in
  // UTC, where a day has 24 hours even when the location changes its clocks. 23:00 on March 11
  // seen from 00:10 on March 10 is therefore 1 day.
  const [day, today] = [parseDateToTimestamp(date), now].map((instant) => {
    const { day, month, year } = getDateObjectFromDate(instant, timezoneId);
    return convertFromMsecToDays(Date.UTC(year, month, day));
  }) as [number, number];
  // `numeric: 'auto'` gives "tomorrow" for 1 and "yesterday" for -1, where there would otherwise
  // be "in 1 day" and "1 day ago".
  return intl.formatRelativeTime(day - today, 'day', { numeric: 'auto' });
}

interface Place {
  creditsEmoji: string | null | undefined;
  intl: IntlShape;
  organization: Pick<Organization, 'creditsEnabled' | 'currencyCode'>;
}

/** What a period costs, and the credits that it brings where the location has credits: "€95.00, +✦ 10". */
export function getPlanPrice(
  { creditsEmoji, intl, organization: { creditsEnabled, currencyCode } }: Place,
  price: number | null | undefined,
  credits: number | null | undefined,
): string {
  const priceText = displayPrice(price ?? 0, currencyCode, intl.locale);
  // Where credits are enabled they are named even if there are none: missing credits count as 0.
  return creditsEnabled ? `${priceText}, +${displayCredits(credits ?? 0, creditsEmoji, intl.locale)}` : priceText;
}

/** What a plan costs with its add-ons, before the tax that comes on top. */
export function getPlanTotalText(
  intl: IntlShape,
  { currencyCode, ...taxes }: Pick<Organization, 'currencyCode' | 'taxEnabled' | 'taxIsInclusive' | 'taxRate'>,
  amount: number,
): string {
  // The price is formatted before the tax is added as a note: 149 with 19% on top reads "€149.00
  // (excl. 19% tax)", and the amount itself stays the same.
  const price = getPriceWithTaxes(intl, displayPrice(amount, currencyCode, intl.locale), taxes);
  return intl.formatMessage({ defaultMessage: 'The total price is {price}' }, { price });
}

/**
 * What the total is worked out from while a plan is being filled in.
 */
interface Total {
  altCurrency?: Pick<AltCurrency, 'currencyCode' | 'exchangeRate'> | null;
  /** What was changed is billed from the next renewal on. */
  isPriceChanged?: boolean;
  organization: Organization;
  planAddons: readonly PlanAddon[];
  /** As typed. */
  price: string;
}

/** What a plan costs together with its add-ons, and what else there is to say of that. */
export function getPlanTotal(intl: IntlShape, { altCurrency, isPriceChanged, organization, planAddons, price }: Total) {
  const amount = parseNumberFromString(price);
  // Compared with `undefined`, so that a price of 0 still counts as one.
  const hasPrice = amount !== undefined;
  // Each note that doesn't apply is a falsy value here and is filtered out below, so the lines
  // that remain have no gaps. The one on changes needs a readable price, the one on the exchange
  // rate doesn't.
  const notes = [
    hasPrice &&
      isPriceChanged &&
      intl.formatMessage({ defaultMessage: 'Changes will apply on the next renewal date.' }),
    altCurrency &&
      intl.formatMessage(
        {
          defaultMessage:
            'Amounts are converted into the selected currency when the bill becomes ready for payment. Exchange rate: {exchangeRate} {currencyCode}/{baseCurrencyCode}.',
        },
        {
          baseCurrencyCode: organization.currencyCode,
          currencyCode: altCurrency.currencyCode,
          exchangeRate: formatExchangeRate(intl, altCurrency.exchangeRate),
        },
      ),
  ];
  // `total` is false without add-ons or without a readable price. The price "90" with an add-on of
  // 15 gives the text for 105; `notes` is an empty string when nothing applies.
  return {
    notes: notes.filter(Boolean).join('\n'),
    total:
      hasPrice && planAddons.length > 0 && getPlanTotalText(intl, organization, amount + getAddonsPrice(planAddons)),
  };
}
