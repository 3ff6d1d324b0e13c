import whiteLabel from '../../config/white-label.json';
import { onAppLink } from './app-links';

export const expectInitialUrl = () => undefined;

/** The address of the browser opens its page by itself. Only a sign-in, which has none, is left to be followed. */
export async function takeInitialUrl(): Promise<string | null> {
  const { pathname, search } = window.location;
  return pathname.startsWith('/suite/login') ? `${whiteLabel.config.scheme}:/${pathname}${search}` : null;
}

/** A link followed outside the app loads the page anew, so that only the app's own ones arrive here. */
export function onUrl(listener: (url: string) => void): () => void {
  return onAppLink(listener);
}

/** What else a link may begin with would run as a script of this page. */
const handedOver = /^(mailto|tel|sms):/i;

export async function openOutside(url: string): Promise<boolean> {
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
  else if (handedOver.test(url)) window.location.assign(url);
  else return false;
  return true;
}

/** The path that the app starts on. */
export const getInitialPath = () => window.location.pathname + window.location.search;

export const goBackInHistory = () => window.history.back();
export const goForwardInHistory = () => window.history.forward();

/** Leaves the browser's "forward" nothing to lead to. */
export const forgetForward = () => window.history.pushState(window.history.state, '');

/** Gives the home page a place before the page that the app starts on, which the browser's "back" leads to. */
export function addHomeToHistory() {
  const { history, location } = window;
  // A reloaded page has that place already.
  if (history.state) return;
  const { href } = location;
  history.replaceState({}, '', '/');
  history.pushState({}, '', href);
}

/** What closes a tab that the app has opened for one page. A browser lets no page close a tab with a way back. */
export function getTabCloser(): (() => void) | undefined {
  const isOfApp = window.history.length === 1 && document.referrer.startsWith(window.location.origin);
  return isOfApp ? () => window.close() : undefined;
}
