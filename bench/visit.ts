import type { Browser, Page } from 'playwright-core';

/** Opens a window as a first visitor, with nothing in the cache. The cookie is a session's. */
export async function visit<Result>(
  browser: Browser,
  url: string,
  use: (page: Page) => Promise<Result>,
  cookie?: string,
): Promise<Result> {
  const context = await browser.newContext({ viewport: { height: 844, width: 390 } });
  const [name = '', value = ''] = cookie?.split(/[=;]/) ?? [];
  if (name) await context.addCookies([{ name, url, value }]);
  const page = await context.newPage();
  try {
    return await use(page);
  } finally {
    await context.close();
  }
}

/** From the start of the navigation until the first frame that holds the text; without one, until any text. */
export async function getTextMsec(page: Page, url: string, text = ''): Promise<number> {
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(
    (wanted) => {
      const shown = document.getElementById('root')?.textContent?.trim();
      return shown ? shown.includes(wanted) && performance.now() : false;
    },
    text,
    { polling: 'raf' },
  );
  return Number(await time.jsonValue());
}
