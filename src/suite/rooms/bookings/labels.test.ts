/*
 * Checks the label of a booking's time against a fixed present of 10:24 in Berlin, with times
 * given in UTC that have to come out two hours later.
 */
import { createIntl } from 'react-intl';
import { getRoomBookingInterval } from './labels';

/**
 * British English gives the 24-hour clock and the day before the month.
 */
const intl = createIntl({ defaultLocale: 'en-GB', locale: 'en-GB' });
/** 10:24 in Berlin. */
const now = Date.parse('2026-10-13T08:24:00Z');

test.each([
  ['later today', '2026-10-13T09:00Z', '2026-10-13T10:00Z', 'Today, 11:00 – 12:00'],
  ['going on', '2026-10-13T08:00Z', '2026-10-13T09:00Z', 'Now until 11:00'],
  ['on another day', '2026-10-14T09:00Z', '2026-10-14T10:00Z', '14 Oct 2026, 11:00 – 12:00'],
  ['until midnight', '2026-10-13T21:00Z', '2026-10-13T22:00Z', 'Today, 23:00 – 14 Oct 2026, 00:00'],
  ['since yesterday', '2026-10-12T21:00Z', '2026-10-13T21:00Z', '12 Oct 2026, 23:00 – 13 Oct 2026, 23:00'],
])('%s', (_, dateStart, dateEnd, label) => {
  expect(getRoomBookingInterval(intl, { dateEnd, dateStart }, 'Europe/Berlin', now)).toBe(label);
});
