const OPEN_INTERVAL_MSEC = 500;

type Timer = ReturnType<typeof setTimeout> | undefined;

let sinceOpening: Timer;
let sincePriceShown: Timer;

/** Runs the action unless another one ran within the interval: a double tap opens one screen, whatever it hits. */
export function callOnceInInterval(action: () => void, intervalMsec = OPEN_INTERVAL_MSEC) {
  if (sinceOpening) return;
  sinceOpening = setTimeout(() => {
    sinceOpening = undefined;
  }, intervalMsec);
  action();
}

/** For a form that a tap pays: its button may stand where the one was that opened it. */
export function onPriceShown() {
  clearTimeout(sincePriceShown);
  sincePriceShown = setTimeout(() => {
    sincePriceShown = undefined;
  }, OPEN_INTERVAL_MSEC);
}

/** Whether nobody can have read yet what a tap costs: it is the second of two that were meant to open the form. */
export const isPriceUnread = () => sincePriceShown !== undefined;

export function resetOpenGuard() {
  clearTimeout(sinceOpening);
  clearTimeout(sincePriceShown);
  sinceOpening = undefined;
  sincePriceShown = undefined;
}
