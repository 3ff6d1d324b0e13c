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
  const withOffsetOf = (instant: Date) =>
    new Date(wanted.getTime() - (toWallClock(instant, timeZone).getTime() - instant.getTime()));
  // Far from Greenwich the clocks may have changed between the two.
  return withOffsetOf(withOffsetOf(wanted));
}

/** How much goes on from Sunday to Saturday. */
const busyness = [0, 2, 3, 4, 3, 2, 1];
const HISTORY_DAYS = 170;

/** What people did over and over until a week ago: some of their habits on each day. */
export const getHistory = <Habit>(now: Date, habits: readonly Habit[]): [dayOffset: number, habit: Habit][] =>
  Array.from({ length: HISTORY_DAYS }, (_, index) => -8 - index).flatMap((dayOffset) => {
    const weekday = new Date(now.getTime() + dayOffset * 24 * hourMsec).getUTCDay();
    const first = -dayOffset % habits.length;
    return [...habits.slice(first), ...habits.slice(0, first)]
      .slice(0, busyness[weekday])
      .map((habit): [number, Habit] => [dayOffset, habit]);
  });
