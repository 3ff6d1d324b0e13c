/*
 * Puts the short and the full event label through one table of cases, seen from one fixed moment,
 * so the results don't hang on the day of the run.
 */
import { createIntl } from 'react-intl';
import { getEventInterval, getEventShortInterval } from './interval-labels';

const intl = createIntl({ defaultLocale: 'en-GB', locale: 'en-GB' });
/** 10:24 in Berlin. */
const now = Date.parse('2026-12-13T09:24:00Z');

// Start and end are in UTC, followed by the short and the full label. Berlin is an hour ahead in
// December, so 18:00Z reads 19:00.
test.each([
  ['over', '2026-12-12T08:00Z', '2026-12-12T09:00Z', 'yesterday', '12 Dec, 09:00 – 12 Dec, 10:00'],
  ['going on', '2026-12-13T09:00Z', '2026-12-13T20:00Z', 'Now until 21:00', '13 Dec, 10:00 – 13 Dec, 21:00'],
  [
    'until another day',
    '2026-12-13T09:00Z',
    '2026-12-14T20:00Z',
    'Now until 14 Dec, 21:00',
    '13 Dec, 10:00 – 14 Dec, 21:00',
  ],
  ['later today', '2026-12-13T18:00Z', '2026-12-13T20:00Z', 'Today, 19:00 – 21:00', '13 Dec, 19:00 – 13 Dec, 21:00'],
  [
    'on another day',
    '2026-12-20T18:00Z',
    '2026-12-20T20:00Z',
    '20 Dec, 19:00 – 21:00',
    '20 Dec, 19:00 – 20 Dec, 21:00',
  ],
  [
    'into the next year',
    '2026-12-31T18:00Z',
    '2027-01-01T01:00Z',
    '31 Dec, 19:00 – 1 Jan 2027, 02:00',
    '31 Dec, 19:00 – 1 Jan 2027, 02:00',
  ],
])('%s', (_, startDate, endDate, short, full) => {
  // The zone comes with the event, so the labels mustn't follow the clock of the machine.
  const event = { endDate, startDate, timezoneId: 'Europe/Berlin' };
  expect([getEventShortInterval(intl, event, now), getEventInterval(intl, event, now)]).toEqual([short, full]);
});
