/*
 * Checks that opening and closing times are read on the clocks of the location's time zone, here
 * Cairo, two hours ahead of UTC.
 */
import { createOrganization } from '@/test/createOrganization';
import { getOrganizationCustomDateFromMsec, getOrganizationCustomDateToMsec } from './booking-window';

const organization = createOrganization({
  roomBookingFromTime: '8:0:00',
  roomBookingUntilTime: '24:0:00',
  timezoneId: 'Africa/Cairo',
});

test('rooms open and close by the location’s own clocks', () => {
  // Months count from zero, so 2 is March.
  const date = { year: 2024, month: 2, day: 5 };
  expect(getOrganizationCustomDateFromMsec(organization, date)).toBe(Date.parse('2024-03-05T06:00Z'));
  expect(getOrganizationCustomDateToMsec(organization, date)).toBe(Date.parse('2024-03-05T22:00Z'));
});
