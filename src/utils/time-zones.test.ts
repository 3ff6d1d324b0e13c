/*
 * Checks the conversion between instants and the clocks of a zone in both directions, then the
 * adding of days and months on the device's calendar. Fixed rows cover the clock changes, random
 * instants the time from 1970 to 2030. One test makes the device refuse zone names, another limits
 * the time that conversions take.
 */
import { createRandom } from '@/test/random';
import { addDays, addMonths, getDateTimeObjectFromTimestamp, getTimestampFromDate } from './dates';
import { getTimeConfig } from './time-formats';
import { convertFromHoursToMsec, convertFromMinToMsec, convertFromMsecToMin } from './units';

/**
 * Turns a text such as '2024-03-31 01:59' into the fields that the date functions use, with months
 * counted from 0. Parts that are left out become 0, so a bare date means its midnight. Nothing is
 * checked, which lets hour 24 and day 32 through to the code under test.
 */
const read = (text: string) => {
  const [year = 0, month = 0, day = 0, hour = 0, minute = 0] = text.split(/\D/).map(Number);
  return { year, month: month - 1, day, hour, minute };
};

test.each([
  ['Europe/Berlin', '2024-03-31 01:59', '2024-03-31T00:59Z'],
  ['Europe/Berlin', '2024-03-31 03:00', '2024-03-31T01:00Z'],
  ['Europe/Berlin', '2024-10-27 03:00', '2024-10-27T02:00Z'],
  ['America/New_York', '2024-11-03 23:30', '2024-11-04T04:30Z'],
  ['Australia/Lord_Howe', '2024-04-07 12:00', '2024-04-07T01:30Z'],
  ['Asia/Kolkata', '2024-01-05 00:00', '2024-01-04T18:30Z'],
  ['Asia/Kathmandu', '2024-01-05 00:00', '2024-01-04T18:15Z'],
  ['UTC', '2024-02-29 23:59', '2024-02-29T23:59Z'],
])('in %s the clocks show %s at %s', (timezoneId, wallClock, instant) => {
  const timestamp = Date.parse(instant);
  expect(getTimestampFromDate(read(wallClock), timezoneId)).toBe(timestamp);
  expect(getDateTimeObjectFromTimestamp(timestamp, timezoneId)).toEqual(read(wallClock));
});

// These rows go one way only, since the clocks never show such a time, show it twice, or write it
// otherwise. In Berlin 02:30 is skipped on 31 March: with the offset before the change, one hour,
// it becomes 01:30 UTC, when the clocks show 03:30.
test.each([
  ['skipped time counts on from the change', 'Europe/Berlin', '2024-03-31 02:30', '2024-03-31T01:30Z'],
  ['day that begins at one begins there', 'America/Santiago', '2024-09-08 00:00', '2024-09-08T04:00Z'],
  ['doubled time is its first', 'Europe/Berlin', '2024-10-27 02:30', '2024-10-27T00:30Z'],
  ['doubled time is its first', 'America/New_York', '2024-11-03 01:30', '2024-11-03T05:30Z'],
  ['skipped day counts on from the change', 'Pacific/Apia', '2011-12-30 12:00', '2011-12-30T22:00Z'],
  ['hour 24 is the next midnight', 'Asia/Seoul', '2024-12-31 24:00', '2024-12-31T15:00Z'],
  ['day past the month is in the next', 'Asia/Seoul', '2024-01-32 00:00', '2024-01-31T15:00Z'],
])('a %s (%s, %s)', (_, timezoneId, wallClock, instant) => {
  expect(new Date(getTimestampFromDate(read(wallClock), timezoneId))).toEqual(new Date(instant));
});

test('a device reckons and shows the times of a zone that it knows by its former name, or not at all', () => {
  // Taken before the spy replaces it; otherwise the mock would call itself without end.
  const { DateTimeFormat } = Intl;
  // getZone keeps each zone it has made, so this works only as long as no earlier test in here
  // asks for 'Europe/Kyiv'.
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation((locales, options) => {
    if (options?.timeZone === 'Europe/Kyiv') throw new RangeError('Invalid time zone specified: Europe/Kyiv');
    return new DateTimeFormat(locales, options);
  });
  const instant = new Date('2024-07-05T21:30Z');
  const show = (timezoneId: string) => [
    getDateTimeObjectFromTimestamp(Number(instant), timezoneId).hour,
    instant.toLocaleTimeString('en-GB', getTimeConfig(timezoneId)),
  ];
  expect(show('Europe/Kyiv')).toEqual([0, '00:30']);
  // An unknown zone falls back to the device's own, for reckoning and for showing alike.
  expect(show('Mars/Olympus_Mons')).toEqual([instant.getHours(), instant.toLocaleTimeString('en-GB', getTimeConfig())]);
});

/**
 * Counted in minutes, as the wall clock objects have no seconds to bring back.
 */
const minutesUntil2030 = convertFromMsecToMin(Date.UTC(2030, 0));
const zones = ['Europe/Kiev', 'America/St_Johns', 'Australia/Lord_Howe', 'Pacific/Chatham', 'America/Sao_Paulo', 'UTC'];

test.each(zones)('any instant survives the way to the clocks of %s and back', (timezoneId) => {
  const getRandom = createRandom();
  for (let round = 0; round < 500; round++) {
    const timestamp = convertFromMinToMsec(getRandom(minutesUntil2030));
    const wallClock = getDateTimeObjectFromTimestamp(timestamp, timezoneId);
    const back = getTimestampFromDate(wallClock, timezoneId);
    expect(getDateTimeObjectFromTimestamp(back, timezoneId)).toEqual(wallClock);
    // Of an hour that the clocks show twice, the first comes back.
    expect([0, convertFromHoursToMsec(0.5), convertFromHoursToMsec(1)]).toContain(timestamp - back);
  }
});

test('a thousand conversions take less than 5 ms', () => {
  const start = Date.parse('2024-03-01T00:00Z');
  const times = Array.from({ length: 10 }, () => {
    const before = performance.now();
    // A thousand hours from 1 March reach into 11 April and cross Berlin's change on 31 March, the
    // one day in this span for which getOffset can't use the kept offsets of day starts.
    for (let hour = 0; hour < 1000; hour++) {
      getDateTimeObjectFromTimestamp(start + convertFromHoursToMsec(hour), 'Europe/Berlin');
    }
    return performance.now() - before;
  });
  // The others may have waited for a busy machine.
  expect(Math.min(...times)).toBeLessThan(5);
});

test('days are added on the calendar', () => {
  const date = new Date(2024, 2, 30, 12);
  const getRandom = createRandom();
  for (let round = 0; round < 200; round++) {
    const days = getRandom(2000) - 1000;
    const moved = addDays(date, days);
    // Across a clock change a day has 23 or 25 hours, so adding multiples of 24 hours would move
    // noon.
    expect(moved.getHours()).toBe(12);
    expect(addDays(moved, -days)).toEqual(date);
  }
});

// A day that the target month lacks becomes its last: 31 January and 13 months give 28 February
// 2025.
test.each([
  ['2024-01-31', 1, '2024-02-29'],
  ['2024-01-31', 13, '2025-02-28'],
  ['2024-03-31', -1, '2024-02-29'],
  ['2024-02-29', 12, '2025-02-28'],
  ['2024-11-15', 3, '2025-02-15'],
])('%s and %i months are %s', (from, months, to) => {
  const { year, month, day } = read(to);
  // With a time but no offset the text is read in the device's zone; a bare date would be read as
  // UTC.
  expect(addMonths(new Date(`${from}T12:00`), months)).toEqual(new Date(year, month, day, 12));
});
