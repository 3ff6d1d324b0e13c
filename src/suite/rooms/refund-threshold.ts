/*
 * Compares a start and a current time, both in milliseconds, after moving the start back by the
 * threshold. Unlike the function of the same name in refunds.ts, it parses no dates and uses `now`
 * as given.
 */
import { convertFromDaysToMsec, convertFromHoursToMsec, convertFromMinToMsec } from '../../utils/units';
import type { RefundThreshold } from './types';

/**
 * Infinity moves the limit before any moment, so without refunds it is too late from the outset.
 */
const beforeStartMsec: Record<RefundThreshold, number> = {
  REFUND_THRESHOLD_NO_REFUND: Number.POSITIVE_INFINITY,
  REFUND_THRESHOLD_ZERO_MINUTES: 0,
  REFUND_THRESHOLD_FIFTEEN_MINUTES: convertFromMinToMsec(15),
  REFUND_THRESHOLD_THIRTY_MINUTES: convertFromMinToMsec(30),
  REFUND_THRESHOLD_ONE_HOUR: convertFromHoursToMsec(1),
  REFUND_THRESHOLD_TWO_HOURS: convertFromHoursToMsec(2),
  REFUND_THRESHOLD_FOUR_HOURS: convertFromHoursToMsec(4),
  REFUND_THRESHOLD_SIX_HOURS: convertFromHoursToMsec(6),
  REFUND_THRESHOLD_TWELVE_HOURS: convertFromHoursToMsec(12),
  REFUND_THRESHOLD_ONE_DAY: convertFromDaysToMsec(1),
};

/** Whether it is too late to cancel what starts at `start` and get it refunded. */
export const isRefundThresholdPassed = (start: number, threshold: RefundThreshold | null | undefined, now: number) =>
  start - (threshold ? beforeStartMsec[threshold] : 0) < now;
