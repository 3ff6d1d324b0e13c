import type { Browser, Page } from 'playwright-core';
import type { Activity } from '@/suite/stream/types';
import { createService, type Service } from '../service';
import { serve } from '../service/node';
import { countDroppedFrames } from './scrolling';
import { visit } from './visit';

const postCount = 2000;

/** The sample's service with 2,000 posts at one location, most of them with pictures, which come as one page. */
function createLargeService(): Service {
  const service = createService();
  const handle = async (request: Request) => {
    const response = await service.handle(request);
    if (!request.url.includes('/old-brewery/activities')) return response;
    const page: { activities: Activity[] } = await response.json();
    const { activities: samples } = page;
    const activities = Array.from({ length: postCount }, (_, index) => ({
      ...samples[index % samples.length],
      createDate: new Date(Date.now() - index * 3_600_000).toISOString(),
      id: `post-${index}`,
      isPinned: false,
    }));
    return Response.json({ ...page, activities, searchQueryNext: undefined });
  };
  return { ...service, handle };
}

/** What the page holds once nothing that it could give up is left. */
async function getMegabytes(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1024 ** 2;
}

async function measure(page: Page, url: string) {
  await page.goto(`${url}/suite/organizations/old-brewery/stream`);
  const first = page.getByText('Clara Rossi').first();
  await first.waitFor();
  await page.waitForLoadState('networkidle');
  const megabytesBefore = await getMegabytes(page);
  const droppedFrames = await countDroppedFrames(first, FLUNG_PX);
  await countDroppedFrames(first, await getHeight(page));
  return { droppedFrames, megabytes: (await getMegabytes(page)) - megabytesBefore };
}

/** As far as somebody gets in two seconds who flings the list as fast as a thumb can. */
const FLUNG_PX = 12_000;

const getHeight = (page: Page) =>
  page
    .getByRole('list')
    .first()
    .evaluate((list) => list.getBoundingClientRect().height);

/** How many frames the stream drops, and what scrolling through all of it leaves in memory. */
export async function measureStream(browser: Browser, appFolder: string) {
  const service = createLargeService();
  const app = await serve(appFolder, { service });
  const measured = await visit(browser, app.url, (page) => measure(page, app.url), service.signIn('leo'));
  app.close();
  return measured;
}
