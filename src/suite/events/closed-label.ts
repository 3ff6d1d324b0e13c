import type { IntlShape } from 'react-intl';
import { isDatePast } from '@/utils/dates';
import { isEventSoldOut } from './rules';
import type { Event } from './types';

/** Why nobody can join an event any more; nothing while they can. */
export function getClosedLabel(intl: IntlShape, { cancelDate, endDate, ...places }: Event, now: number) {
  if (cancelDate) return intl.formatMessage({ defaultMessage: 'Event Canceled' });
  if (isDatePast(endDate, now)) return intl.formatMessage({ defaultMessage: 'Event Passed' });
  return isEventSoldOut(places) ? intl.formatMessage({ defaultMessage: 'Sold Out' }) : undefined;
}
