import whiteLabel from '../../config/white-label.json';

const { associatedDomain, scheme } = whiteLabel.config;

/** Everything that a link of this app can begin with; others, however alike, lead nowhere. */
const origins = [`${scheme}://`, `https://${associatedDomain}/`, `http://${associatedDomain}/`];

/** The path inside the app that a link leads to. */
export function getAppRoute(url: string): string | undefined {
  const origin = origins.find((each) => url.toLowerCase().startsWith(each));
  const path = origin && url.slice(origin.length);
  return path && /^suite([/?#]|$)/.test(path) ? `/${path}` : undefined;
}

type Listener = (url: string) => void;

const listeners = new Set<Listener>();

/** Links into the app's own pages that were tapped inside the app. */
export function onAppLink(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function openAppLink(url: string) {
  for (const listener of listeners) listener(url);
}
