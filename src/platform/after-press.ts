/** Runs at once: a tap on a phone leaves the focus where it is. */
export const afterPress = (run: () => void) => run();
