const OPEN_INTERVAL_MSEC = 500;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Runs the action unless another one ran within the interval: a double tap opens one screen, whatever it hits. */
export function callOnceInInterval(action: () => void, intervalMsec = OPEN_INTERVAL_MSEC) {
  if (timer) return;
  timer = setTimeout(resetOpenGuard, intervalMsec);
  action();
}

export function resetOpenGuard() {
  clearTimeout(timer);
  timer = undefined;
}
