import { defineMessage } from 'react-intl';
import { displayMode } from './display-mode';
import { showToast } from './toast';
import { hasUnsavedWork } from './unsaved-work';

const noInternet = defineMessage({
  id: 'suite-alerts-errors-no-internet',
  defaultMessage: 'No internet connection.',
});

const SCRIPTS = '/_expo/';
const ANSWER_MSEC = 5000;
/** Under it the window keeps which build it has reloaded. */
const renewedKey = 'renewedBuild';

/** The names of the scripts that the page began with: each build has its own. */
function getBuild(): string[] {
  const tags = document.querySelectorAll('body > script[src], #shared-script');
  return Array.from(tags, (tag) => tag.getAttribute('src') ?? tag.getAttribute('href') ?? '').filter((path) =>
    path.startsWith(SCRIPTS),
  );
}

/** The page as the server has it now; nothing when it doesn't answer. */
async function fetchPage(): Promise<string | undefined> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), ANSWER_MSEC);
  try {
    const answer = await fetch(window.location.pathname, { cache: 'reload', signal: controller.signal });
    return answer.ok ? await answer.text() : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

/** Whether the server hands out another build than the one that runs. */
export async function isOutdated(): Promise<boolean> {
  const page = await fetchPage();
  // A Wi-Fi's sign-in page names no scripts of the app.
  return page?.includes(SCRIPTS) === true && getBuild().some((path) => !page.includes(path));
}

/**
 * Loads the newest build in place of the one that runs, but only once, never from under what somebody types, and never on
 * a display, which would end with the page. Answers whether it does.
 */
export function renewPage(): boolean {
  const build = String(getBuild());
  if (displayMode.get() || hasUnsavedWork() || window.sessionStorage.getItem(renewedKey) === build) return false;
  window.sessionStorage.setItem(renewedKey, build);
  loadNewestBuild();
  return true;
}

/** Whether a reload would bring anything. A browser without a line has only its own page to show, and no way back. */
export async function canReload(): Promise<boolean> {
  const isThere = (await fetchPage()) !== undefined;
  if (!isThere) showToast(noInternet);
  return isThere;
}

export const loadNewestBuild = () => window.location.reload();

/** The server hands out the newest build. */
export async function startUpdate(): Promise<boolean> {
  if (await canReload()) loadNewestBuild();
  return true;
}
