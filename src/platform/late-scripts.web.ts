// Sets up how scripts load, which is then changed here.
import 'expo';
import { ScriptMissing } from './later';
import { isOutdated } from './update.web';

declare global {
  var __loadBundleAsync: (path: string) => Promise<void>;
}

/** A line can go silent without ever being closed. */
const LOADING_MSEC = 30_000;

const getLink = () => document.getElementById('shared-script');

/** Has a script ready that is to run later. */
function fetchScript(href: string) {
  document.head.append(Object.assign(document.createElement('link'), { as: 'script', href, rel: 'preload' }));
}

/** Answers whether it ran. */
function runScript(path: string): Promise<boolean> {
  const script = Object.assign(document.createElement('script'), { src: path });
  return new Promise((resolve) => {
    const end = (hasRun: boolean) => {
      clearTimeout(timer);
      window.removeEventListener('error', onError);
      script.remove();
      resolve(hasRun);
    };
    // In place of a script that they no longer have some servers send the app's page.
    const onError = ({ filename }: ErrorEvent) => filename === script.src && end(false);
    const timer = setTimeout(() => end(false), LOADING_MSEC);
    window.addEventListener('error', onError);
    script.addEventListener('error', () => end(false));
    script.addEventListener('load', () => end(true));
    document.head.append(script);
  });
}

const scripts = new Map<string, Promise<void>>();

/** Each script once, unless it can't be fetched. */
function load(path: string): Promise<void> {
  const known = scripts.get(path);
  if (known) return known;
  const script = runScript(path).then(async (hasRun) => {
    if (hasRun) return;
    const missing = new ScriptMissing(path, await isOutdated());
    scripts.delete(path);
    throw missing;
  });
  scripts.set(path, script);
  return script;
}

/** For whoever needs some of that code without a page: its own import fetches nothing. */
export async function loadSharedScript() {
  const path = getLink()?.getAttribute('href');
  if (path) await load(path);
}

/** Lets every page wait for the script with the code that it shares with others. Only exported builds have one. */
export function arrangeLateScripts() {
  const path = getLink()?.getAttribute('href');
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
