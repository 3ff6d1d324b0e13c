import { convertFromSecToMsec } from './units';

/** The service has several clocks, which may differ by so much. */
export const serviceToleranceMsec = convertFromSecToMsec(5);

/** How far the service's clock is ahead of the device's, by all that its answers say: at least `from`, at most `to`. */
let ahead: { from: number; to: number } | undefined;

/**
 * Takes the `Date` of an answer; some browsers hide it, and then the device's own clock has to do. The service wrote it,
 * in whole seconds, at some moment between the sending and now: on a slow line that is a long time.
 */
export function learnServiceTime(date: string | null, sentDate: number) {
  const time = date ? Date.parse(date) : Number.NaN;
  if (Number.isNaN(time)) return;
  const latest = { from: time - Date.now(), to: time + convertFromSecToMsec(1) - sentDate };
  const held = ahead;
  // Where they contradict each other, one of the clocks has been set.
  const isOutdated = !held || latest.from > held.to || latest.to < held.from;
  ahead = isOutdated ? latest : { from: Math.max(held.from, latest.from), to: Math.min(held.to, latest.to) };
}

/** What the service's clock shows when the device's shows `now`: where money depends on it, the service's counts. */
export const toServiceTime = (now: number) => now + (ahead ? (ahead.from + ahead.to) / 2 : 0);
