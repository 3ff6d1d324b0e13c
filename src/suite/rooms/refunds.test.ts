/*
 * Checks the labels of refund thresholds and the moment at which each one passes, including the
 * correction by the service's clock.
 */
import { createIntl } from 'react-intl';
import { learnServiceTime } from '@/utils/service-time';
import { getRoomBookingRefundLabel, isRefundThresholdPassed } from './refunds';
import type { RefundThreshold } from './types';

const now = Date.parse('2026-03-02T10:00:00Z');

// The pairs a minute apart pin the strict comparison: twelve hours before 22:00 is exactly `now`
// and still in time, before 21:59 it is too late.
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

test('the service’s clock says whether it is too late, whatever the device shows', () => {
  const isTooLate = () => isRefundThresholdPassed('2026-03-02T12:00:00Z', 'REFUND_THRESHOLD_ONE_HOUR', now);
  jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(isTooLate()).toBe(false);
  // The service is now 90 minutes ahead, so 10:00 on the device counts as 11:30, past the 11:00
  // limit of a 12:00 start.
  learnServiceTime('Mon, 02 Mar 2026 11:30:00 GMT', now);
  expect(isTooLate()).toBe(true);
  // The learned difference outlives the call, so it is set back to zero for whatever runs next.
  learnServiceTime(new Date(now).toUTCString(), now);
});
