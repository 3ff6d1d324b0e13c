let aheadMsec = 0;

/** Takes the `Date` of an answer; some browsers hide it, and then the device's own clock has to do. */
export function learnServiceTime(date: string | null) {
  const time = date ? Date.parse(date) : Number.NaN;
  if (!Number.isNaN(time)) aheadMsec = time - Date.now();
}

/** What the service's clock shows when the device's shows `now`: where money depends on it, the service's counts. */
export const toServiceTime = (now: number) => now + aheadMsec;
