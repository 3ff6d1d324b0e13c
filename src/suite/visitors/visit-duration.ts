import type { IntlShape } from 'react-intl';
import { parseDateToTimestamp } from '@/utils/dates';
import { humanizeTime } from '@/utils/durations';
import type { Visit } from './types';

/** How long the visitor stayed; nothing until they have come and gone. */
export function getVisitDuration(intl: IntlShape, { checkInDate, checkOutDate }: Visit): string | undefined {
  if (!checkInDate || !checkOutDate) return undefined;
  return humanizeTime(parseDateToTimestamp(checkOutDate) - parseDateToTimestamp(checkInDate), intl.formatNumber);
}
