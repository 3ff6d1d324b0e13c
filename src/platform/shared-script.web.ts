// Sets up how pages load, which is then changed here.
import 'expo';

declare global {
  var __loadBundleAsync: (path: string) => Promise<void>;
}

const getLink = () => document.getElementById('shared-script');

/** Has a script ready that is to run later. */
function fetchScript(href: string) {
  document.head.append(Object.assign(document.createElement('link'), { as: 'script', href, rel: 'preload' }));
}

/** Lets every page wait for the script with the code that it shares with others. Only exported builds have one. */
export function loadSharedScriptWithPages() {
  const path = getLink()?.getAttribute('href');
  const { __loadBundleAsync: load } = globalThis;
  if (!path) return;
  globalThis.__loadBundleAsync = async (pagePath) => {
    fetchScript(pagePath);
    // One after the other: whoever asks for a page whose own code has run gets it at once.
    await load(path);
    await load(pagePath);
  };
}

/** For when the browser has nothing more urgent to fetch: whatever page is opened next needs it. */
export function fetchSharedScript() {
  const link = getLink();
  link?.setAttribute('as', 'script');
  link?.setAttribute('rel', 'prefetch');
}
