import type { IntlShape } from 'react-intl';
import { getDateObjectFromDate } from './dates';
import { getDateYearMonthNumericDayConfig } from './time-formats';

/** Only the first letter changes: German nouns keep theirs. */
export const capitalize = (text: string) => text.charAt(0).toLocaleUpperCase() + text.slice(1);

/** A date at the end of a sentence: a Russian one ends with a dot itself. */
export const withoutLastDot = (date: string) => date.replace(/\.$/, '');

/** The language's own word for the current day, such as "Today". */
export const getTodayLabel = (intl: IntlShape) => capitalize(intl.formatRelativeTime(0, 'day', { numeric: 'auto' }));

/** For what is going on. */
export const getNowUntilLabel = (intl: IntlShape, timeUntil: string) =>
  intl.formatMessage(
    { id: 'component-button-booking-interval-now-until', defaultMessage: 'Now until {timeUntil}' },
    { timeUntil },
  );

/** A whole day of any calendar, such as 2025-10-13. */
export const getDayLabel = (intl: IntlShape, date: string) =>
  intl.formatDate(`${date.slice(0, 10)}T00:00:00Z`, getDateYearMonthNumericDayConfig('UTC'));

/** The month that it is at a place, or one before it, such as "October". */
export function getMonthName(intl: IntlShape, now: number, timezoneId: string, monthsAgo = 0) {
  const { month, year } = getDateObjectFromDate(now, timezoneId);
  return capitalize(intl.formatDate(Date.UTC(year, month - monthsAgo), { month: 'long', timeZone: 'UTC' }));
}

/** French writes "1er février", where dates come as "1 février". */
export const withFrenchFirsts = (intl: IntlShape): IntlShape => ({
  ...intl,
  formatDate: (...date) => {
    const text = intl.formatDate(...date);
    return intl.locale === 'fr' ? text.replace(/\b1(?=\s\p{L})/u, '1er') : text;
  },
});
