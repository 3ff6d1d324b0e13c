import { join } from 'node:path';
import { chromium, type Locator, type Page } from 'playwright-core';
import whiteLabel from '../config/white-label.json';
import { createService } from '../service';
import { serve } from '../service/node';

export const { name: appName } = whiteLabel.config;

interface Options {
  /** Who is signed in from the start, by the sample's id. */
  as?: string;
  /** What the browser asks for; English without it. */
  locale?: string;
  /** The page to start at. */
  path?: string;
}

export interface App {
  close: () => Promise<void>;
  /** The one-time code that was sent last. */
  getCode: () => string;
  /** Another person's browser, at the same service. */
  open: (options: Options) => Promise<Page>;
  page: Page;
}

/** The exported web build in a phone-sized browser window, with a service of its own. */
export async function openApp(options: Options = {}): Promise<App> {
  let lastCode = '';
  const service = createService({
    onMail: ({ code }) => {
      lastCode = code;
    },
  });
  const server = await serve(join(process.cwd(), 'dist', 'web'), { service });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const open = async ({ as, locale, path = '/' }: Options) => {
    // What moves in is measured where it ends.
    const page = await browser.newPage({ locale, reducedMotion: 'reduce', viewport: { height: 844, width: 390 } });
    // A busy machine may take its time.
    page.context().setDefaultTimeout(90_000);
    if (as) {
      const [name = '', value = ''] = service.signIn(as).split(/[=;]/);
      await page.context().addCookies([{ name, url: server.url, value }]);
    }
    await page.goto(server.url + path);
    return page;
  };
  return {
    close: async () => {
      await browser.close();
      server.close();
    },
    getCode: () => lastCode,
    open,
    page: await open(options),
  };
}

/** Two taps that open something within half a second count as one, so this waits until a former one is forgotten. */
export async function tapOn(target: Locator) {
  await target.waitFor();
  // By the page's own clock, which is late when the page is busy.
  await target.evaluate(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await target.click();
}

/** Taps what is in view under this name. */
export const tap = (page: Page | Locator, name: string | RegExp, role: Parameters<Page['getByRole']>[0] = 'button') =>
  tapOn(page.getByRole(role, { exact: true, name }).filter({ visible: true }).first());

/** Taps in the payment window that `open` brings, and waits until it is gone. */
export async function answerPayment(page: Page, open: () => Promise<void>, choice: string) {
  const [gateway] = await Promise.all([page.waitForEvent('popup'), open()]);
  const closed = gateway.waitForEvent('close');
  // The window may have gone before it can say that the tap has reached it.
  await gateway
    .getByRole('button', { name: choice })
    .click()
    .catch(() => undefined);
  await closed;
}
