const DOUBLE_CLICK_MSEC = 300;

/**
 * Browsers show the next screen at once, so that the second click of a double click would hit whatever lies there
 * under the mouse.
 */
export function dropSecondClicks(onScreenChange: (listener: () => void) => () => void): () => void {
  let changedAt = 0;
  const forget = onScreenChange(() => {
    changedAt = performance.now();
  });
  const onClick = (event: MouseEvent) => {
    if (event.detail < 2 || performance.now() - changedAt > DOUBLE_CLICK_MSEC) return;
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', onClick, true);
  return () => {
    forget();
    window.removeEventListener('click', onClick, true);
  };
}
