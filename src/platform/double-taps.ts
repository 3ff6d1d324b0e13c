/** As long as a double tap may open but one screen. */
const DOUBLE_TAP_MSEC = 500;
/** How far from the first tap the second one may land. */
const REACH = 40;

interface Tap {
  timeMsec: number;
  x: number;
  y: number;
}

let first: Tap | undefined;
let hasChanged = false;

/** Says that a screen, a step or a dialog has come or gone, so that something else lies under the finger. */
export function noteViewChange() {
  hasChanged = true;
}

/** Whether a tap was meant for what has just made room for something else: nobody can have read yet what lies there now. */
export function isForFormer(tap: Tap): boolean {
  const isSecond =
    first !== undefined &&
    Math.abs(tap.timeMsec - first.timeMsec) < DOUBLE_TAP_MSEC &&
    Math.hypot(tap.x - first.x, tap.y - first.y) < REACH;
  if (isSecond && hasChanged) return true;
  first = tap;
  hasChanged = false;
  return false;
}
