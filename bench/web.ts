import { chromium, type Page } from 'playwright-core';
import { createService } from '../service';
import { serve } from '../service/node';
import { measureAnalytics } from './analytics';
import { fillWeek, measureCalendar } from './calendar';
import { measureCommunity } from './community';
import { fillDesks, measureDesks } from './desks';
import { getFirstTextMsec } from './first-paint';
import { countFramesDroppedByHome, getLaterStartsMsec } from './home';
import { measureList } from './list';
import { getMedian, print } from './report';
import { measureShop } from './shop';
import { measureSlowLine } from './slow-line';
import { measureStream } from './stream';
import { getTextMsec, visit } from './visit';

const runs = 7;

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
    firstTexts.app.push(await getFirstTextMsec(app.url));
    firstTexts.empty.push(await getFirstTextMsec(empty.url));
  }
  const emptyLaterStarts: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    const startTwice = async (page: Page) => {
      await getTextMsec(page, empty.url);
      return getTextMsec(page, empty.url);
    };
    emptyLaterStarts.push(await visit(browser, empty.url, startTwice));
  }
  const slow = await measureSlowLine(browser, app.url);
  const emptySlow = await measureSlowLine(browser, empty.url, { hasIcons: false });
  const laterStarts = await getLaterStartsMsec(browser, appFolder, runs);
  const droppedByHome = await countFramesDroppedByHome(browser, appFolder);
  const shop = await measureShop(browser, appFolder);
  const community = await measureCommunity(browser, appFolder);
  const stream = await measureStream(browser, appFolder);
  const openings: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    openings.push(await visit(browser, app.url, (page) => getOpeningMsec(page, app.url), service.signIn('leo')));
  }
  const cookie = service.signIn('nora');
  await fillWeek(service, cookie);
  const calendar = await visit(browser, app.url, (page) => measureCalendar(page, app.url), cookie);
  await fillDesks(service, cookie);
  const desks = await visit(browser, app.url, (page) => measureDesks(page, app.url), cookie);
  const analytics = await visit(browser, app.url, (page) => measureAnalytics(page, app.url), cookie);
  const list = await visit(browser, app.url, (page) => measureList(page, app.url), cookie);
  const scripts = await visit(browser, app.url, (page) => getScriptKilobytes(page, app.url));
  const emptyScripts = await visit(browser, empty.url, (page) => getScriptKilobytes(page, empty.url));

  print('scripts of the first screen, compressed', scripts, 'KB');
  print('the same of an empty Expo app', emptyScripts, 'KB');
  print('first text', getMedian(firstTexts.app), 'ms');
  print('the same of an empty Expo app', getMedian(firstTexts.empty), 'ms');
  print('first text over a slow line', slow.text, 'ms');
  print('its icons', slow.icons, 'ms');
  print('first text of an empty Expo app over that line', emptySlow.text, 'ms');
  print('locations on home from saved data, at a later start', getMedian(laterStarts), 'ms');
  print('first text of an empty Expo app, at a later start', getMedian(emptyLaterStarts), 'ms');
  print('dropped while 200 locations scroll for four seconds', droppedByHome, 'frames');
  print('dropped while 1,000 products scroll for four seconds', shop.scrolling, 'frames');
  print('dropped while they are searched', shop.searching, 'frames');
  print('dropped while 5,000 members open', community.opening, 'frames');
  print('dropped while they scroll for four seconds', community.scrolling, 'frames');
  print('dropped while they are searched', community.searching, 'frames');
  print('dropped while 2,000 posts are flung for four seconds', stream.droppedFrames, 'frames');
  print('left in memory by all of them', stream.megabytes, 'MB');
  print('from a tap on Information to the page’s first text', getMedian(openings), 'ms');
  print('script to draw a week with 200 bookings', calendar.drawing, 'ms');
  print('dropped while it scrolls for four seconds', calendar.droppedFrames, 'frames');
  print('script to show a day of 300 desks and 2,000 seats', desks, 'ms');
  print('script to open the charts of a year', analytics, 'ms');
  print('dropped while 5,000 rows scroll for four seconds', list.droppedFrames, 'frames');
  print('elements that these rows take at a time', list.nodes, 'nodes');

  await browser.close();
  app.close();
  empty.close();
}
