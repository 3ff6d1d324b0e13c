import type { IntlShape } from 'react-intl';
import { parseDateToTimestamp } from '@/utils/dates';
import { getTimeZoneName } from '@/utils/time-zones';
import type { Tick } from './types';

/** A day or a month, also when it is written as the instant at which it begins in UTC. */
const plainDay = /^\d{4}-\d\d(-\d\d(T00:00(:00(\.0+)?)?Z)?)?$/;

/** Plain days are the same for everybody; an instant lies on a day of the location's calendar, not the device's. */
export function formatDay(
  intl: IntlShape,
  value: Tick['value'],
  timezoneId: string,
  options: Intl.DateTimeFormatOptions,
): string {
  const isPlain = plainDay.test(String(value));
  const timestamp = parseDateToTimestamp(value);
  return Number.isNaN(timestamp)
    ? ''
    : intl.formatDate(timestamp, { ...options, timeZone: isPlain ? 'UTC' : getTimeZoneName(timezoneId) });
}
