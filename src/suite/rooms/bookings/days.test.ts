/*
 * Tests the booking days of a location around its own midnight. The location lies in Auckland and
 * `now` is handed in, so neither the clock nor the time zone of the machine changes the outcome.
 */
import { createIntl } from 'react-intl';
import { EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD } from '@/store/error-types';
import type { Organization } from '@/suite/organizations/types';
import { getBookingDayErrorText, isRoomBookingDateDisabled, isRoomBookingDateLimitExceed } from './days';

const auckland = {
  roomBookingMondayEnabled: true,
  roomBookingPeriod: 'BOOKING_PERIOD_ONE_WEEK',
  timezoneId: 'Pacific/Auckland',
} as Organization;
/** Tuesday 3 March, 00:30 in Auckland; still Monday in UTC. */
const now = Date.parse('2026-03-02T11:30:00Z');

// Only Monday is switched on. At `now` it is already Tuesday in Auckland; an hour earlier it is
// Monday, 23:30.
test('days are those of the location', () => {
  expect(isRoomBookingDateDisabled(auckland, now)).toBe(true);
  expect(isRoomBookingDateDisabled(auckland, now - 60 * 60 * 1000)).toBe(false);
});

// Auckland is 13 hours ahead of UTC here: 10:59Z is 23:59 on 9 March, 11:00Z is midnight on the
// 10th. Today, the 3rd, counts as the first of the seven days.
test.each([
  ['the last minute of the seventh day', '2026-03-09T10:59:00Z', false],
  ['the first minute after it', '2026-03-09T11:00:00Z', true],
])('a week ahead ends with %s', (_, date, isExceeded) => {
  expect(isRoomBookingDateLimitExceed(auckland, Date.parse(date), now)).toBe(isExceeded);
});

// The last day is 9 March, and the text says "before", so it has to name the 10th.
test('the error names the first day that can’t be booked', () => {
  const intl = createIntl({ locale: 'en' });
  const error = { errorType: EXCEPTION_BOOKING_UNALLOWED_TIME_PERIOD, intl, now, organization: auckland };
  expect(getBookingDayErrorText(error)).toContain('March 10, 2026');
});
