import { convertFromDaysToMsec, convertFromSecToMsec } from './units';

const secondMsec = convertFromSecToMsec(1);
const dayMsec = convertFromDaysToMsec(1);

interface Zone {
  formatter: Intl.DateTimeFormat;
  /** What the device calls it; nothing when it doesn't know it, and its own zone stands in. */
  name?: string;
  /** Offsets at the starts of days, by the days' numbers in UTC. */
  offsets: Map<number, number>;
}

/** Devices with older data know a renamed zone by its former name alone. */
const formerNames: Partial<Record<string, string>> = {
  'Africa/Asmara': 'Africa/Asmera',
  'America/Argentina/Buenos_Aires': 'America/Buenos_Aires',
  'America/Argentina/Catamarca': 'America/Catamarca',
  'America/Argentina/Cordoba': 'America/Cordoba',
  'America/Argentina/Jujuy': 'America/Jujuy',
  'America/Argentina/Mendoza': 'America/Mendoza',
  'America/Atikokan': 'America/Coral_Harbour',
  'America/Indiana/Indianapolis': 'America/Indianapolis',
  'America/Kentucky/Louisville': 'America/Louisville',
  'America/Nuuk': 'America/Godthab',
  'Asia/Ho_Chi_Minh': 'Asia/Saigon',
  'Asia/Kathmandu': 'Asia/Katmandu',
  'Asia/Kolkata': 'Asia/Calcutta',
  'Asia/Yangon': 'Asia/Rangoon',
  'Atlantic/Faroe': 'Atlantic/Faeroe',
  'Europe/Kyiv': 'Europe/Kiev',
  'Pacific/Chuuk': 'Pacific/Truk',
  'Pacific/Kanton': 'Pacific/Enderbury',
  'Pacific/Pohnpei': 'Pacific/Ponape',
};

const createFormatter = (timeZone?: string) =>
  new Intl.DateTimeFormat('en-US', {
    timeZone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    second: 'numeric',
  });

function createZone(timezoneId: string): Zone {
  for (const name of [timezoneId, formerNames[timezoneId]]) {
    try {
      if (name) return { formatter: createFormatter(name), name, offsets: new Map() };
    } catch {
      // The device refuses the name.
    }
  }
  return { formatter: createFormatter(), offsets: new Map() };
}

/** Making a formatter takes a hundred times as long as a conversion. */
const zones = new Map<string, Zone>();

function getZone(timezoneId: string): Zone {
  const zone = zones.get(timezoneId) ?? createZone(timezoneId);
  zones.set(timezoneId, zone);
  return zone;
}

/** A zone for the device's own formatters, which throw at a name that they don't know. */
export const getTimeZoneName = (timezoneId?: string) => (timezoneId ? getZone(timezoneId).name : undefined);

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
