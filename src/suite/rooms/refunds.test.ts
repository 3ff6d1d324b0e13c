import { createIntl } from 'react-intl';
import { getRoomBookingRefundLabel, isRefundThresholdPassed } from './refunds';
import type { RefundThreshold } from './types';

const now = Date.parse('2026-03-02T10:00:00Z');

test.each<[RefundThreshold, string, string, boolean]>([
  ['REFUND_THRESHOLD_NO_REFUND', 'No Refund', '2026-04-02T10:00:00Z', true],
  ['REFUND_THRESHOLD_ZERO_MINUTES', 'Any Time', '2026-03-02T10:00:00Z', false],
  ['REFUND_THRESHOLD_ZERO_MINUTES', 'Any Time', '2026-03-02T09:59:00Z', true],
  ['REFUND_THRESHOLD_TWELVE_HOURS', '12 hours', '2026-03-02T22:00:00Z', false],
  ['REFUND_THRESHOLD_TWELVE_HOURS', '12 hours', '2026-03-02T21:59:00Z', true],
])('%s (%s) is over for a start at %s: %s', (threshold, label, dateStart, isPassed) => {
  expect(getRoomBookingRefundLabel(createIntl({ locale: 'en' }), threshold)).toBe(label);
  expect(isRefundThresholdPassed(dateStart, threshold, now)).toBe(isPassed);
});
