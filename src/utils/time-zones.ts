import { convertFromDaysToMsec, convertFromSecToMsec } from './units';

const secondMsec = convertFromSecToMsec(1);
const dayMsec = convertFromDaysToMsec(1);

interface Zone {
  formatter: Intl.DateTimeFormat;
  /** Offsets at the starts of days, by the days' numbers in UTC. */
  offsets: Map<number, number>;
}

/** Making a formatter takes a hundred times as long as a conversion. */
const zones = new Map<string, Zone>();

function getZone(timezoneId: string): Zone {
  let zone = zones.get(timezoneId);
  if (!zone) {
    const formatter = new Intl.DateTimeFormat('en-US', {
      timeZone: timezoneId,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    zone = { formatter, offsets: new Map() };
    zones.set(timezoneId, zone);
  }
  return zone;
}

function readOffset({ formatter }: Zone, timestamp: number): number {
  const [month = 1, day, year = 1970, hour = 0, minute, second] =
    formatter.format(timestamp).match(/\d+/g)?.map(Number) ?? [];
  // Some engines write midnight as 24 of the day that begins.
  const wallClock = Date.UTC(year, month - 1, day, hour % 24, minute, second);
  return wallClock - Math.floor(timestamp / secondMsec) * secondMsec;
}

function getDayOffset(zone: Zone, dayNumber: number): number {
  let offset = zone.offsets.get(dayNumber);
  if (offset === undefined) {
    offset = readOffset(zone, dayNumber * dayMsec);
    zone.offsets.set(dayNumber, offset);
  }
  return offset;
}

/** How far the zone's clocks are ahead of UTC at an instant. */
function getOffset(timestamp: number, timezoneId: string): number {
  const zone = getZone(timezoneId);
  const dayNumber = Math.floor(timestamp / dayMsec);
  const offset = getDayOffset(zone, dayNumber);
  return offset === getDayOffset(zone, dayNumber + 1) ? offset : readOffset(zone, timestamp);
}

/** A date whose UTC fields are what the zone's clocks and calendars show at an instant. */
export const getWallClock = (timestamp: number, timezoneId: string) =>
  new Date(timestamp + getOffset(timestamp, timezoneId));

/**
 * The instant at which the zone's clocks show a time, given as if it were UTC. Of a time that they show twice it is
 * the first; a time that they skip counts on from the clock change, so that 2:30 becomes 3:30.
 */
export function getInstant(wallClock: number, timezoneId: string): number {
  const offsetBefore = getOffset(wallClock - dayMsec, timezoneId);
  const offsetAfter = getOffset(wallClock + dayMsec, timezoneId);
  const isShownAfterChange = getOffset(wallClock - offsetAfter, timezoneId) === offsetAfter;
  const isShownBeforeChange = getOffset(wallClock - offsetBefore, timezoneId) === offsetBefore;
  return wallClock - (isShownAfterChange && !isShownBeforeChange ? offsetAfter : offsetBefore);
}
