import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { type App, appName, openApp } from './app';
import { paths } from './paths';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

/** Opens every page in a few tabs side by side, and answers what was wrong with each. */
async function visitAll(as: string | undefined, inspect: (page: Page) => Promise<string[]>) {
  const waiting = [...paths];
  const faults: string[] = [];
  const visit = async () => {
    const page = await app.open({ as });
    let path: string | undefined;
    page.on('pageerror', (error) => faults.push(`${path}: ${String(error).split('\n')[0]}`));
    let refused: string[] = [];
    page.on('response', (response) => {
      const { pathname } = new URL(response.url());
      // That is how the app learns that nobody is signed in.
      if ([401, 403].includes(response.status()) && !pathname.startsWith('/settings/')) refused.push(pathname);
    });
    for (path = waiting.shift(); path; path = waiting.shift()) {
      refused = [];
      await page.goto(new URL(path, page.url()).href);
      await page.waitForLoadState('networkidle');
      const isReady = await page
        .waitForFunction(() => document.body.textContent && !document.querySelector('[role="progressbar"]'))
        .catch(() => undefined);
      const found = isReady ? await inspect(page) : ['it never stops loading'];
      // Whoever opens a page asks only for what is theirs to see, unless only the service can tell.
      const text = await page.locator('body').innerText();
      // What crashes within the app doesn't reach the browser.
      if (text.includes('The issue could be fixed already')) found.push('crashes');
      const isTurnedAway = /Log In Required|have permission/.test(text);
      if (!isTurnedAway) found.push(...refused.map((each) => `is refused ${each}`));
      faults.push(...found.map((fault) => `${path}: ${fault}`));
    }
    await page.context().close();
  };
  await Promise.all(Array.from({ length: 8 }, visit));
  return faults;
}

const missing = /not found|may not exist|is missing/i;

const rules = {
  // What is spoken has commas between the lines, which counts as other words than the ones shown.
  'label-content-name-mismatch': { enabled: false },
  // Browsers let the keyboard scroll by themselves.
  'scrollable-region-focusable': { enabled: false },
};

/** What axe finds on the page as it looks now. */
async function getBarriers(page: Page, look: 'dark' | 'light'): Promise<string[]> {
  await page.emulateMedia({ colorScheme: look, reducedMotion: 'reduce' });
  // The page hears of it with its next frame. What axe reads before and after that doesn't go together.
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
  await page.evaluate(axe.source);
  const violations = await page.evaluate(
    (settings) =>
      (window as unknown as { axe: typeof axe }).axe
        .run(document, { resultTypes: ['violations'], rules: settings })
        .then(({ violations }) =>
          violations.map(({ id, nodes }) => `${id}: ${nodes[0]?.html.slice(0, 160)} (${nodes.length})`),
        ),
    rules,
  );
  return violations.map((violation) => `${look}, ${violation}`);
}

/** The browser hears of it a moment after the page is drawn. */
const hasOwnName = (page: Page) =>
  page
    .waitForFunction((name) => document.title !== name, appName)
    .then(
      () => true,
      () => false,
    );

test('an administrator can open every page, and so can whoever uses it without eyes or hands', async () => {
  const faults = await visitAll('nora', async (page) => {
    const text = await page.locator('body').innerText();
    const absent = missing.exec(text)?.[0];
    const isHome = await page.getByRole('button', { exact: true, name: 'Account' }).isVisible();
    return [
      ...(absent ? [`reads "${absent}"`] : []),
      ...(isHome ? ['opens home'] : []),
      ...((await hasOwnName(page)) ? [] : ['has no name of its own']),
      ...(await getBarriers(page, 'light')),
      ...(await getBarriers(page, 'dark')),
    ];
  });
  expect(faults).toEqual([]);
}, 900_000);

test.each([
  ['a member', 'leo'],
  ['somebody signed out', undefined],
])(
  'no page crashes or loads for ever for %s',
  async (_, as) => {
    expect(await visitAll(as, async () => [])).toEqual([]);
  },
  900_000,
);
