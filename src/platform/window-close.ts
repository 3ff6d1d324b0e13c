/** Only browsers have windows that close. */
export const onWindowClose = (_listener: () => void) => () => undefined;
