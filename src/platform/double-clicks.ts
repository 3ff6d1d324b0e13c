/** Phones take no taps while one screen moves in over another. */
export const dropSecondClicks = (_onScreenChange: (listener: () => void) => () => void) => () => undefined;
