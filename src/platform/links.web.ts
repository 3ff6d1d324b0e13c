export async function getInitialUrl(): Promise<string | null> {
  return window.location.href;
}

/** In a browser a followed link loads the page anew, so none arrives while the app runs. */
export function onUrl(_listener: (url: string) => void): () => void {
  return () => undefined;
}

export async function openOutside(url: string): Promise<boolean> {
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
  else window.location.assign(url);
  return true;
}

/** The path that the app starts on. */
export const getInitialPath = () => window.location.pathname + window.location.search;
