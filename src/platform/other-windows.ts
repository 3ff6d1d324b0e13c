/** Only browsers show the app in several windows. */
export const joinOtherWindows = (_onTold: (message: string) => void) => (_message: string) => undefined;
