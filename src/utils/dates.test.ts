import {
  getDateComparison,
  getDateObjectFromQuerystring,
  getDateQuerystring,
  getDateQuerystringFromDate,
  getWeekdayFromObject,
  getWeekdayLocalized,
  isDateFuture,
  isDatePast,
  isDateQuerystringFuture,
  isDateQuerystringPast,
  isDateQuerystringValid,
  isTimeInBetween,
  parseDateToTimestamp,
} from './dates';

test('a missing date has no timestamp and any other is an instant', () => {
  const timestamp = Date.UTC(2024, 0, 5, 9, 30);
  expect(parseDateToTimestamp(undefined)).toBeUndefined();
  expect(parseDateToTimestamp(null)).toBeUndefined();
  expect(
    [timestamp, new Date(timestamp), '2024-01-05T10:30:00+01:00'].map((value) => parseDateToTimestamp(value)),
  ).toEqual([timestamp, timestamp, timestamp]);
});

test.each([
  ['2024-01-05T09:29:59.999Z', '2024-01-05T09:30:00.000Z', '2024-01-05T09:30:00.001Z'],
  ['2024-01-05T09:29:59Z', '2024-01-05T09:30Z', '2024-01-05T09:30:01Z'],
  ['2024-01-05T10:29:00.000+01:00', '2024-01-05T10:30:00.000+01:00', '2024-01-05T08:31:00.000-01:00'],
  [Date.UTC(2024, 0, 5, 9), Date.UTC(2024, 0, 5, 9, 30), Date.UTC(2024, 0, 5, 10)],
])('%s is before, %s at and %s after half past nine', (...dates) => {
  const compare = getDateComparison(Date.UTC(2024, 0, 5, 9, 30));
  expect(dates.map((date) => Math.sign(compare(date)))).toEqual([-1, 0, 1]);
});

test('the text of a day counts months from 1, the day itself from 0', () => {
  const day = { year: 2024, month: 0, day: 5 };
  expect(getDateQuerystring(day)).toBe('2024-01-05');
  expect(getDateObjectFromQuerystring('2024-01-05')).toEqual(day);
});

test.each([
  ['2024-01-05', true],
  ['2024-02-29', true],
  ['2023-02-29', false],
  ['2024-13-01', false],
  ['2024-1-5', false],
  ['2024-01-05T00:00', false],
  [['2024-01-05', '2024-01-06'], false],
  [undefined, false],
])('a link may ask for the day %j: %s', (value, isValid) => {
  expect(isDateQuerystringValid(value)).toBe(isValid);
});

test('today is the day of the zone, not of the device or of UTC', () => {
  const now = Date.parse('2024-01-05T23:30Z');
  const days = ['2024-01-05', '2024-01-06', '2024-01-07'];
  expect(getDateQuerystringFromDate(now, 'Europe/Kiev')).toBe('2024-01-06');
  expect(days.map((day) => isDateQuerystringPast(day, 'Europe/Kiev', now))).toEqual([true, false, false]);
  expect(days.map((day) => isDateQuerystringFuture(day, 'Europe/Kiev', now))).toEqual([false, false, true]);
});

test('the present is neither past nor future, and an end is outside its interval', () => {
  expect([isDatePast(5, 5), isDateFuture(5, 5), isDatePast(4, 5), isDateFuture(6, 5)]).toEqual([
    false,
    false,
    true,
    true,
  ]);
  expect([1, 2, 3, 4].map((time) => isTimeInBetween(2, time, 4))).toEqual([false, true, true, false]);
});

test('weeks begin where the locale begins them', () => {
  const sunday = new Date(2021, 1, 28, 12);
  expect(getWeekdayFromObject({ year: 2021, month: 2, day: 1 })).toBe(1);
  expect(['de', 'en-GB', 'en', 'ko'].map((locale) => getWeekdayLocalized(sunday, locale))).toEqual([6, 6, 0, 0]);
});
