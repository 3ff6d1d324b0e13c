import type { IntlShape } from 'react-intl';
import { type DateValue, parseDateToTimestamp } from '@/utils/dates';
import { getKeys } from '@/utils/keys';
import { toServiceTime } from '@/utils/service-time';
import { convertFromMinToMsec } from '@/utils/units';
import { getRoomBookingTimeLabel } from './booking-times';
import type { RefundThreshold } from './types';

/** In minutes before the start. */
const thresholds: Record<RefundThreshold, number> = {
  REFUND_THRESHOLD_NO_REFUND: Number.POSITIVE_INFINITY,
  REFUND_THRESHOLD_ZERO_MINUTES: 0,
  REFUND_THRESHOLD_FIFTEEN_MINUTES: 15,
  REFUND_THRESHOLD_THIRTY_MINUTES: 30,
  REFUND_THRESHOLD_ONE_HOUR: 60,
  REFUND_THRESHOLD_TWO_HOURS: 120,
  REFUND_THRESHOLD_FOUR_HOURS: 240,
  REFUND_THRESHOLD_SIX_HOURS: 360,
  REFUND_THRESHOLD_TWELVE_HOURS: 720,
  REFUND_THRESHOLD_ONE_DAY: 1440,
};

export const REFUND_THRESHOLD_ARRAY = getKeys(thresholds);

/** Whether it is too late for a refund of something that starts at `dateStart`; without a threshold only its start. */
export const isRefundThresholdPassed = (
  dateStart: DateValue,
  refundThreshold: RefundThreshold | null | undefined,
  now: number,
) =>
  parseDateToTimestamp(dateStart) - convertFromMinToMsec((refundThreshold && thresholds[refundThreshold]) ?? 0) <
  toServiceTime(now);

/** Such as "2 hours"; nothing when refunds don't depend on the time. */
export const getRefundDurationLabel = (intl: IntlShape, refundThreshold: RefundThreshold | null | undefined) =>
  refundThreshold ? getRoomBookingTimeLabel(intl, thresholds[refundThreshold]) : undefined;

export function getRoomBookingRefundLabel(intl: IntlShape, refundThreshold: RefundThreshold): string | undefined {
  if (refundThreshold === 'REFUND_THRESHOLD_NO_REFUND') return intl.formatMessage({ defaultMessage: 'No Refund' });
  if (refundThreshold === 'REFUND_THRESHOLD_ZERO_MINUTES') return intl.formatMessage({ defaultMessage: 'Any Time' });
  return getRefundDurationLabel(intl, refundThreshold);
}
