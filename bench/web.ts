import { type Browser, chromium, type Page } from 'playwright-core';
import { createService } from '../service';
import { serve } from '../service/node';
import { fillWeek, measureCalendar } from './calendar';
import { getMedian, print } from './report';

const runs = 7;

/** Opens a page as a first visitor, with nothing in the cache. */
async function visit<Result>(browser: Browser, url: string, use: (page: Page) => Promise<Result>, cookie?: string) {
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

/** From the start of the navigation until the first frame that holds a text. */
async function getFirstTextMsec(page: Page, url: string): Promise<number> {
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(
    () => document.getElementById('root')?.textContent?.trim() && performance.now(),
    undefined,
    {
      polling: 'raf',
    },
  );
  return Number(await time.jsonValue());
}

async function getScriptKilobytes(page: Page, url: string): Promise<number> {
  const sizes: Promise<number>[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script')
      sizes.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });
  await page.goto(url, { waitUntil: 'networkidle' });
  const total = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  return total / 1024;
}

/** From a tap on a location's tile until its page shows a text of its own. */
async function getOpeningMsec(page: Page, url: string): Promise<number> {
  await page.goto(url);
  const tile = page.getByText('Information', { exact: true }).first();
  await tile.waitFor();
  await page.waitForLoadState('networkidle');
  return tile.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        const look = () =>
          document.body.textContent?.includes('Brauhofstraße')
            ? resolve(performance.now() - start)
            : requestAnimationFrame(look);
        (element as HTMLElement).click();
        look();
      }),
  );
}

export async function measureWeb(appFolder: string, emptyFolder: string) {
  const service = createService();
  const [app, empty] = [await serve(appFolder, { service }), await serve(emptyFolder)];
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });

  const firstTexts: { app: number[]; empty: number[] } = { app: [], empty: [] };
  for (let run = 0; run < runs; run += 1) {
    firstTexts.app.push(await visit(browser, app.url, (page) => getFirstTextMsec(page, app.url)));
    firstTexts.empty.push(await visit(browser, empty.url, (page) => getFirstTextMsec(page, empty.url)));
  }
  const openings: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    openings.push(await visit(browser, app.url, (page) => getOpeningMsec(page, app.url), service.signIn('leo')));
  }
  const cookie = service.signIn('nora');
  await fillWeek(service, cookie);
  const calendar = await visit(browser, app.url, (page) => measureCalendar(page, app.url), cookie);
  const scripts = await visit(browser, app.url, (page) => getScriptKilobytes(page, app.url));
  const emptyScripts = await visit(browser, empty.url, (page) => getScriptKilobytes(page, empty.url));

  print('scripts of the first screen, compressed', scripts, 'KB');
  print('the same of an empty Expo app', emptyScripts, 'KB');
  print('first text', getMedian(firstTexts.app), 'ms');
  print('the same of an empty Expo app', getMedian(firstTexts.empty), 'ms');
  print('from a tap on Information to the page’s first text', getMedian(openings), 'ms');
  print('script to draw a week with 200 bookings', calendar.drawing, 'ms');
  print('dropped while it scrolls for four seconds', calendar.droppedFrames, 'frames');

  await browser.close();
  app.close();
  empty.close();
}
