import { Linking, Platform } from 'react-native';
import { onAppLink } from './app-links';

let isInitialUrlTaken = false;

/**
 * A new window may open while the app's process lives on. Android says by which link, perhaps by the same one; an iPhone
 * only ever tells the link that started the app.
 */
export function expectInitialUrl() {
  if (Platform.OS === 'android') isInitialUrlTaken = false;
}

/** The link that opened the app's window. It counts once, however often the home page is set up anew. */
export async function takeInitialUrl(): Promise<string | null> {
  if (isInitialUrlTaken) return null;
  isInitialUrlTaken = true;
  return Linking.getInitialURL();
}

/** Links that reach the app while it runs. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  const forget = onAppLink(listener);
  return () => {
    subscription.remove();
    forget();
  };
}

/** Hands an address to the system: a web page, a mail, a call, a store. Answers whether anything took it. */
export async function openOutside(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

/** The path that the app starts on. Phones bring theirs as a link. */
export const getInitialPath = () => '/';

// Only browsers keep a history of their own.
export const addHomeToHistory = () => undefined;
export const goBackInHistory = () => undefined;
export const goForwardInHistory = () => undefined;
export const forgetForward = () => undefined;

export const getTabCloser = (): (() => void) | undefined => undefined;
