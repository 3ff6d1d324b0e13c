/*
 * Answers the request for the stream's analytics with made-up figures for the 365 days of 2026,
 * then measures the script behind a tap that opens the chart. The route has to stand before the
 * page loads, and the chart is opened once beforehand, because each run begins by going back from
 * it.
 */
import type { Page } from 'playwright-core';
import { getScriptMsec } from './calendar';

const axisX = Array.from({ length: 365 }, (_, x) => ({
  value: new Date(Date.UTC(2026, 0, 1 + x)).toISOString().slice(0, 10),
  x,
}));

/**
 * The remainder scatters the figures between 0 and `most + 1`: with 7 the first days get 0, 7, 5,
 * 3, 1, 8.
 */
const getPoints = (most: number) => axisX.map(({ x }) => ({ value: (x * most) % (most + 2), x }));

/** The script that it takes to open a page with three figures for each day of a year. */
export async function measureAnalytics(page: Page, url: string): Promise<number> {
  await page.route(/analytics\/v1\.0\/stream/, (route) =>
    route.fulfill({
      json: {
        streamActivityOverTime: { activities: getPoints(7), axisX, comments: getPoints(11), likes: getPoints(29) },
      },
    }),
  );
  const main = page.getByRole('link', { name: /^Stream/ });
  const chart = page.getByRole('slider');
  await page.goto(`${url}/suite/organizations/old-brewery/analytics`);
  await main.click();
  await chart.waitFor();
  return getScriptMsec(
    page,
    () => page.goBack(),
    async () => {
      await main.click();
      await chart.waitFor();
    },
  );
}
