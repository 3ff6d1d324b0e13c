/** Phones leave a screen by their own gestures and buttons. */
export const onEscapeKey = (_listener: () => void) => () => undefined;
