/*
 * Checks the texts made from instants and durations, mostly in English. Relative times get a fixed
 * `now`, so that the results don't hang on the day of the run; durations are tried in a rough and
 * an exact form, and clock times in named zones.
 */
import { createIntl } from 'react-intl';
import { humanizeDate, humanizeTime } from './durations';
import { formatDateTimeRelative, formatInterval, getTimeConfig } from './time-formats';
import { convertFromHoursToMsec, convertFromMinToMsec, convertFromSecToMsec } from './units';

const intl = createIntl({ locale: 'en' });

// Two rows with eight days between them differ by the calendar alone. From Monday the 15th back to
// Sunday the 7th is two calendar weeks but one whole week, so it reads "1 week ago"; from Sunday
// the 14th to Saturday the 6th is one calendar week, which has the words "last week".
test.each([
  ['2024-01-10T09:00', '2024-01-10T08:59:30', 'now'],
  ['2024-01-10T09:00', '2024-01-10T08:01', '59 minutes ago'],
  ['2024-01-10T09:00', '2024-01-10T12:30', 'in 3 hours'],
  ['2024-01-10T09:00', '2024-01-09T08:00', 'yesterday'],
  ['2024-01-10T09:00', '2024-01-08T23:00', '2 days ago'],
  ['2024-01-10T23:30', '2024-01-12T00:30', 'in 2 days'],
  ['2024-01-10T09:00', '2024-01-03T09:00', 'last week'],
  ['2024-01-31T09:00', '2024-01-01T09:00', '4 weeks ago'],
  ['2024-01-15T09:00', '2024-01-07T09:00', '1 week ago'],
  ['2024-01-14T09:00', '2024-01-06T09:00', 'last week'],
  ['2024-01-10T09:00', '2023-11-30T09:00', '1 month ago'],
  ['2024-01-30T09:00', '2023-11-30T09:00', '2 months ago'],
  ['2024-01-02T09:00', '2022-12-31T09:00', '1 year ago'],
  ['2024-01-02T09:00', '2026-01-02T09:00', 'in 2 years'],
  ['2024-01-10T09:00', '2025-03-01T09:00', 'next year'],
])('at %s, %s is "%s"', (now, instant, text) => {
  // Neither text names an offset, so Date.parse reads both in the device's zone, whose calendar
  // the function counts on.
  expect(formatDateTimeRelative(Date.parse(instant), intl.formatRelativeTime, Date.parse(now))).toBe(text);
});

// The rough form rounds to a single unit: 133 hours are 5.54 days and give 6. The exact form
// rounds to minutes, and both drop the sign.
test.each([
  [convertFromHoursToMsec(5 * 24 + 13), '6 days', '133 hours'],
  [convertFromHoursToMsec(26), '1 day', '26 hours'],
  [convertFromHoursToMsec(24) - convertFromMinToMsec(10), '1 day', '23 hours 50 minutes'],
  [-convertFromMinToMsec(130), '2 hours', '2 hours 10 minutes'],
  [convertFromMinToMsec(90), '2 hours', '1 hour 30 minutes'],
  [convertFromHoursToMsec(1) - convertFromSecToMsec(20), '1 hour', '1 hour'],
  [0, '0 minutes', '0 minutes'],
])('%i ms last about "%s", exactly "%s"', (msec, rough, exact) => {
  expect(humanizeDate(msec, intl.formatNumber)).toBe(rough);
  expect(humanizeTime(msec, intl.formatNumber)).toBe(exact);
});

test('durations follow the language', () => {
  const texts = ['ko', 'ru', 'de'].map((locale) =>
    humanizeTime(convertFromMinToMsec(150), createIntl({ locale }).formatNumber),
  );
  expect(texts).toEqual(['2시간 30분', '2 часа 30 минут', '2 Stunden 30 Minuten']);
});

test('an interval names equal ends once', () => {
  expect(formatInterval('9 May', '12 May')).toBe('9 May \u2013 12 May');
  expect(formatInterval('9 May', '9 May')).toBe('9 May');
});

test('times are shown by the clocks of the zone', () => {
  const noon = Date.parse('2024-01-05T12:00Z');
  const german = createIntl({ locale: 'de' });
  expect(['UTC', 'Asia/Kolkata'].map((zone) => german.formatTime(noon, getTimeConfig(zone)))).toEqual([
    '12:00',
    '17:30',
  ]);
});
