/*
 * Times a thousand conversions in each direction between timestamps and the clocks of Berlin, and
 * prints the median of 31 rounds. A single call would be too short for the clock, so a whole round
 * is timed.
 */
import { getDateTimeObjectFromTimestamp, getTimestampFromDate } from '@/utils/dates';
import { convertFromHoursToMsec } from '@/utils/units';
import { getMedian, print } from './report';

const timezoneId = 'Europe/Berlin';
/**
 * A thousand hours from here reach 10 April, past the change to summer time on 31 March.
 */
const start = Date.parse('2024-03-01T00:00Z');

const conversions: Record<string, (hour: number) => unknown> = {
  'from the clocks of a zone': (hour) => getTimestampFromDate({ year: 2024, month: 2, day: 1, hour }, timezoneId),
  'to the clocks of a zone': (hour) => getDateTimeObjectFromTimestamp(start + convertFromHoursToMsec(hour), timezoneId),
};

/** A thousand hours, with a clock change among them. */
export function measureDates() {
  for (const [name, convert] of Object.entries(conversions)) {
    const times = Array.from({ length: 31 }, () => {
      const before = performance.now();
      for (let hour = 0; hour < 1000; hour += 1) convert(hour);
      return performance.now() - before;
    });
    print(`1000 times ${name}`, getMedian(times), 'ms');
  }
}
