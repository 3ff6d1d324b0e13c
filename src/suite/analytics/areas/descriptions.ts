/*
 * Builds the line of text that says which time a chart covers and, for charts over time, how often
 * it has a figure. Callers pass keys of the two message tables, so a new range or frequency needs
 * an entry there first.
 */
import { defineMessages, type IntlShape } from 'react-intl';

const ranges = defineMessages({
  allTime: { defaultMessage: 'All Time' },
  days: { defaultMessage: 'Last 90 Days' },
  months: { defaultMessage: 'Last 6 Months' },
});

const frequencies = defineMessages({
  daily: { defaultMessage: 'Daily' },
  monthly: { defaultMessage: 'Monthly' },
});

/** What time a chart's figures are of: "Date Range: Last 90 Days | Frequency: Daily". */
export function getDescription(intl: IntlShape, range: keyof typeof ranges, frequency?: keyof typeof frequencies) {
  const dateRange = `${intl.formatMessage({ defaultMessage: 'Date Range' })}: ${intl.formatMessage(ranges[range])}`;
  // Totals have no frequency, so they get "Date Range: All Time" alone.
  if (!frequency) return dateRange;
  const label = intl.formatMessage({ defaultMessage: 'Frequency' });
  return `${dateRange} | ${label}: ${intl.formatMessage(frequencies[frequency])}`;
}
