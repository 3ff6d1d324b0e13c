/** Nobody sees faster what has come. */
const NEW_MSEC = 500;
/** What comes back is known: two quick taps on "Back" may well mean two pages. */
const KNOWN_MSEC = 250;
/** How far from the last tap the next one may land and still be in the same place. */
const REACH = 40;

interface Place {
  x: number;
  y: number;
}

let last: Place | undefined;
let isRepeated = false;
let unseenUntil = 0;

function waitUntilSeen(msec: number) {
  unseenUntil = Math.max(unseenUntil, Date.now() + msec);
}

/** Says that something new may lie under the finger: a screen, a step or a dialog. */
export const noteNewView = () => waitUntilSeen(NEW_MSEC);

/** Says that a screen or dialog has gone, and what lay below it is there again. */
export const noteFormerView = () => waitUntilSeen(KNOWN_MSEC);

/** Whether a tap is the second of a double tap, or an impatient one, and meant for what was there at the last. */
export function isForFormer(place: Place): boolean {
  const waitMsec = unseenUntil - Date.now();
  // Somebody may have put the device's clock back.
  const isUnseen = waitMsec > 0 && waitMsec <= NEW_MSEC;
  const isInPlace = last !== undefined && Math.hypot(place.x - last.x, place.y - last.y) < REACH;
  if (isUnseen && isInPlace) return true;
  isRepeated = isInPlace;
  last = place;
  unseenUntil = 0;
  return false;
}

/** Whether the last tap repeats the one before, and comes too soon for somebody who has read what shows since then. */
export const isUnread = (shownAt: number) => isRepeated && Math.abs(Date.now() - shownAt) < NEW_MSEC;
