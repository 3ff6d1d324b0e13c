export const hourMsec = 60 * 60 * 1000;

const wallClocks = new Map<string, Intl.DateTimeFormat>();

function getWallClock(timeZone: string): Intl.DateTimeFormat {
  const known = wallClocks.get(timeZone);
  if (known) return known;
  const created = new Intl.DateTimeFormat('sv-SE', { dateStyle: 'short', timeStyle: 'medium', timeZone });
  wallClocks.set(timeZone, created);
  return created;
}

/** What clocks in the time zone show, written as if it were UTC. */
const toWallClock = (instant: Date, timeZone: string) =>
  new Date(`${getWallClock(timeZone).format(instant).replace(' ', 'T')}Z`);

/** The instant of a time of day, such as 09:30, some days away from now, where the time zone's clocks count. */
export function getInstant(now: Date, dayOffset: number, time: string, timeZone: string): Date {
  const day = toWallClock(now, timeZone);
  day.setUTCDate(day.getUTCDate() + dayOffset);
  const wanted = new Date(`${day.toISOString().slice(0, 10)}T${time}Z`);
  const offset = toWallClock(wanted, timeZone).getTime() - wanted.getTime();
  return new Date(wanted.getTime() - offset);
}
