/*
 * Holds the browser benchmarks as two maps from a name to a function that runs one of them and
 * prints its figures. Nothing starts until such a function is called: it then serves the built
 * app, launches a browser, measures and closes both again. The second map adds a server for an
 * empty app, whose figures show what the framework costs by itself. Pages are mostly opened
 * through visit, which gives a fresh context and so an empty cache.
 */
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { createService, type Service } from '../service';
import { serve } from '../service/node';
import { measureAnalytics } from './analytics';
import { fillWeek, measureCalendar } from './calendar';
import { measureCommunity } from './community';
import { fillDesks, measureDesks } from './desks';
import { getFirstTextMsec } from './first-paint';
import { countFramesDroppedByHome, getLaterStartsMsec } from './home';
import { measureList } from './list';
import { measureNetwork } from './network';
import { getMedian, print } from './report';
import { measureShop } from './shop';
import { measureSlowLine } from './slow-line';
import { measureStream } from './stream';
import { getTextMsec, visit } from './visit';

const appFolder = join('dist', 'web');
const emptyFolder = join('dist', 'empty');
/**
 * An odd number, so the median is the middle run: the fourth of seven sorted times.
 */
const runs = 7;

async function getScriptKilobytes(page: Page, url: string): Promise<number> {
  // Sizes arrive later than the event that announces them, so their promises are gathered here and
  // awaited together.
  const sizes: Promise<number>[] = [];
  // Listens before the navigation starts, or the first scripts would go uncounted.
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script')
      sizes.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });
  // Waits for the network to fall quiet, so that scripts which the first ones load are counted
  // too.
  await page.goto(url, { waitUntil: 'networkidle' });
  // The sizes are those of the bodies as they were sent, before the browser unpacks them.
  const total = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  return total / 1024;
}

/** From a tap on a location's tile until its page shows a text of its own. */
async function getOpeningMsec(page: Page, url: string): Promise<number> {
  await page.goto(url);
  const tile = page.getByText('Information', { exact: true }).first();
  await tile.waitFor();
  // What the first page still loads would otherwise compete with the opening and lengthen its
  // time.
  await page.waitForLoadState('networkidle');
  // Click, clock and check all run inside the page, so no round trip between the test process and
  // the browser gets into the time.
  return tile.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        // Looks again once per frame until the street name is in the document, so the time is
        // exact to about a frame. Without that text the promise stays pending.
        const look = () =>
          document.body.textContent?.includes('Brauhofstraße')
            ? resolve(performance.now() - start)
            : requestAnimationFrame(look);
        (element as HTMLElement).click();
        // The first look comes straight after the click, which catches a page that was drawn
        // within it.
        look();
      }),
  );
}

/**
 * The service is the very one that answers behind the url, so data put into it shows in the app
 * and its sign-in cookies are accepted there.
 */
interface Sample {
  browser: Browser;
  service: Service;
  url: string;
}

/** With the app in a browser, and the sample network behind it. */
const inBrowser = (measure: (sample: Sample) => Promise<void>) => async () => {
  const service = createService();
  const app = await serve(appFolder, { service });
  // Without CHROMIUM the path is undefined, and Playwright falls back to the browser it installs
  // itself.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  await measure({ browser, service, url: app.url });
  await browser.close();
  app.close();
};

/** The same beside an empty Expo app. */
const besideEmpty = (measure: (sample: Sample, emptyUrl: string) => Promise<void>) =>
  inBrowser(async (sample) => {
    // Served without a service, as only the app's own server has the sample network behind it.
    const empty = await serve(emptyFolder);
    await measure(sample, empty.url);
    empty.close();
  });

export const web = {
  analytics: inBrowser(async ({ browser, service, url }) => {
    const msec = await visit(browser, url, (page) => measureAnalytics(page, url), service.signIn('nora'));
    print('script to open the charts of a year', msec, 'ms');
  }),
  calendar: inBrowser(async ({ browser, service, url }) => {
    const cookie = service.signIn('nora');
    // Filled before the visit, so that the page finds the bookings when it first asks. The same
    // cookie then opens the window, so the user who filled the week also looks at it.
    await fillWeek(service, cookie);
    const calendar = await visit(browser, url, (page) => measureCalendar(page, url), cookie);
    print('script to draw a week with 200 bookings', calendar.drawing, 'ms');
    print('dropped while it scrolls for four seconds', calendar.droppedFrames, 'frames');
  }),
  community: inBrowser(async ({ browser }) => {
    // Gets the folder instead of the url, unlike the measurements that use the sample's own
    // server.
    const community = await measureCommunity(browser, appFolder);
    print('dropped while 5,000 members open', community.opening, 'frames');
    print('dropped while they scroll for four seconds', community.scrolling, 'frames');
    print('dropped while they are searched', community.searching, 'frames');
  }),
  desks: inBrowser(async ({ browser, service, url }) => {
    const cookie = service.signIn('nora');
    await fillDesks(service, cookie);
    const msec = await visit(browser, url, (page) => measureDesks(page, url), cookie);
    print('script to show a day of 300 desks and 2,000 seats', msec, 'ms');
  }),
  home: inBrowser(async ({ browser }) => {
    print(
      'dropped while 200 locations scroll for four seconds',
      await countFramesDroppedByHome(browser, appFolder),
      'frames',
    );
  }),
  list: inBrowser(async ({ browser, service, url }) => {
    const list = await visit(browser, url, (page) => measureList(page, url), service.signIn('nora'));
    print('dropped while 5,000 rows scroll for four seconds', list.droppedFrames, 'frames');
    print('elements that these rows take at a time', list.nodes, 'nodes');
  }),
  network: inBrowser(({ browser }) => measureNetwork(browser, appFolder)),
  opening: inBrowser(async ({ browser, service, url }) => {
    const times: number[] = [];
    for (let run = 0; run < runs; run += 1) {
      // Each run is a visit of its own, so no run finds what an earlier one cached.
      times.push(await visit(browser, url, (page) => getOpeningMsec(page, url), service.signIn('leo')));
    }
    print('from a tap on Information to the page’s first text', getMedian(times), 'ms');
  }),
  shop: inBrowser(async ({ browser }) => {
    // Starts a second server with the enlarged service; the one that inBrowser started stays idle
    // meanwhile.
    const shop = await measureShop(browser, appFolder);
    print('dropped while 1,000 products scroll for four seconds', shop.scrolling, 'frames');
    print('dropped while they are searched', shop.searching, 'frames');
  }),
  stream: inBrowser(async ({ browser }) => {
    const stream = await measureStream(browser, appFolder);
    print('dropped while 2,000 posts are flung for four seconds', stream.droppedFrames, 'frames');
    print('left in memory by all of them', stream.megabytes, 'MB');
  }),
};

export const webBesideEmpty = {
  scripts: besideEmpty(async ({ browser, url }, emptyUrl) => {
    const kilobytes = await visit(browser, url, (page) => getScriptKilobytes(page, url));
    const emptyKilobytes = await visit(browser, emptyUrl, (page) => getScriptKilobytes(page, emptyUrl));
    print('scripts of the first screen, compressed', kilobytes, 'KB');
    print('the same of an empty Expo app', emptyKilobytes, 'KB');
  }),
  start: besideEmpty(async ({ browser, url }, emptyUrl) => {
    const times: { app: number[]; empty: number[] } = { app: [], empty: [] };
    // The two apps take turns, so a machine that slows down or speeds up over time affects both
    // alike.
    for (let run = 0; run < runs; run += 1) {
      times.app.push(await getFirstTextMsec(url));
      times.empty.push(await getFirstTextMsec(emptyUrl));
    }
    print('first text', getMedian(times.app), 'ms');
    print('the same of an empty Expo app', getMedian(times.empty), 'ms');

    const slow = await measureSlowLine(browser, url);
    // An app without icons would leave the wait for the first one to run into its timeout. Its
    // icon median is then 0, which isn't printed.
    const emptySlow = await measureSlowLine(browser, emptyUrl, { hasIcons: false });
    print('first text over a slow line', slow.text, 'ms');
    print('its icons', slow.icons, 'ms');
    print('first text of an empty Expo app over that line', emptySlow.text, 'ms');

    // Both navigations share one context: the first fills the cache and its time is dropped, the
    // second is the later start that counts.
    const startTwice = async (page: Page) => {
      await getTextMsec(page, emptyUrl);
      return getTextMsec(page, emptyUrl);
    };
    const emptyTimes: number[] = [];
    for (let run = 0; run < runs; run += 1) emptyTimes.push(await visit(browser, emptyUrl, startTwice));
    // Takes as many runs as the empty app got, so that both medians rest on seven times.
    const laterTimes = await getLaterStartsMsec(browser, appFolder, runs);
    print('locations on home from saved data, at a later start', getMedian(laterTimes), 'ms');
    print('first text of an empty Expo app, at a later start', getMedian(emptyTimes), 'ms');
  }),
};
