/*
 * Sends each link either to the sign-in or to the page that it names, and draws nothing itself.
 */
import { useEffect, useEffectEvent } from 'react';
import { openRoute } from '@/navigation/stacks';
import { getAppRoute } from '@/platform/app-links';
import { displayMode } from '@/platform/display-mode';
import { onUrl, takeInitialUrl } from '@/platform/links';
import { useAppStore } from '@/store/store';
import { signInByLink } from '@/suite/account/sign-in/sign-in-link';

/** Follows the link that started the app, and those that reach it while it runs. */
export function Links() {
  const store = useAppStore();
  const follow = useEffectEvent((url: string | null) => {
    // On a display links lead nowhere.
    if (displayMode.get()) return;
    // A route /suite/login?a=1#b loses its fragment, then splits into /suite/login and a=1.
    // Without a route, `openRoute` gets an empty string.
    const [route = ''] = getAppRoute(url ?? '')?.split('#') ?? [];
    const [path = '', query] = route.split('?');
    if (/^\/suite\/login(\/|$)/.test(path)) void signInByLink(store, Object.fromEntries(new URLSearchParams(query)));
    else openRoute(route);
  });
  useEffect(() => {
    void takeInitialUrl().then(follow);
    return onUrl(follow);
  }, []);
  return null;
}
