/**
 * Runs once the mouse or finger that is down has been lifted, if one is. In browsers a press takes the focus away
 * before it counts as a click: what moves the page in between makes it miss.
 */
export function afterPress(run: () => void) {
  // Firefox says that something is pressed only once the focus has gone.
  setTimeout(() => {
    if (document.querySelector(':active')) window.addEventListener('mouseup', () => setTimeout(run), { once: true });
    else run();
  });
}
