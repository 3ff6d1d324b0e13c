import type { Browser, Page } from 'playwright-core';
import { getMedian } from './report';
import { getTextMsec, visit } from './visit';

/** A phone at the edge of its network. */
const conditions = { downloadThroughput: 1.6e6 / 8, latency: 150, offline: false, uploadThroughput: 1.6e6 / 8 };

/** Until an icon is drawn: before its font has come there is only the room for it. */
async function getIconMsec(page: Page): Promise<number> {
  const time = await page.waitForFunction(
    () => {
      const icons = Array.from(document.querySelectorAll<HTMLElement>('[style*="material"]'));
      const areDrawn = icons.some(({ textContent }) => textContent) && document.fonts.check('24px material');
      return areDrawn && performance.now();
    },
    undefined,
    { polling: 'raf' },
  );
  return Number(await time.jsonValue());
}

/** From the start of a first visit over a slow line until text shows, and until its icons do where it has any. */
export async function measureSlowLine(browser: Browser, url: string, { hasIcons = true, runs = 5 } = {}) {
  const times: { icons: number[]; text: number[] } = { icons: [], text: [] };
  for (let run = 0; run < runs; run += 1) {
    await visit(browser, url, async (page) => {
      const session = await page.context().newCDPSession(page);
      await session.send('Network.enable');
      await session.send('Network.emulateNetworkConditions', conditions);
      times.text.push(await getTextMsec(page, url));
      if (hasIcons) times.icons.push(await getIconMsec(page));
    });
  }
  return { icons: getMedian(times.icons), text: getMedian(times.text) };
}
