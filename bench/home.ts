/*
 * Measures home in two ways: how soon a later start shows locations that were saved on the phone's
 * side, and how many frames a long list of locations drops. Both serve the app with a wrapped
 * service, one that answers late and one that answers with more. The first relies on an order: a
 * quick start, a pause for saving, then a start whose answers are held back.
 */
import { setTimeout } from 'node:timers/promises';
import type { Browser, Page } from 'playwright-core';
import { createService, type Service } from '../service';
import { serve } from '../service/node';
import { countDroppedFrames } from './scrolling';
import { getTextMsec, visit } from './visit';

/** Longer than the app waits before it saves what it was told. */
export const savingMsec = 2000;

/** From later starts until home shows the person's locations, which the service sends again much later. */
export async function getLaterStartsMsec(browser: Browser, appFolder: string, runs: number): Promise<number[]> {
  const service = createService();
  // Shared by `handle`, which waits as long as it says, and `startTwice`, which changes it. Visits
  // therefore have to follow one another and never overlap.
  let delayMsec = 0;
  const handle = async (request: Request) => {
    await setTimeout(delayMsec);
    return service.handle(request);
  };
  const app = await serve(appFolder, { service: { ...service, handle } });
  const startTwice = async (page: Page) => {
    // The visit before has left this at 5000, and the first start needs quick answers to have
    // something to save.
    delayMsec = 0;
    await getTextMsec(page, app.url, 'Old Brewery');
    await page.waitForTimeout(savingMsec);
    // From here on a time well below 5000 shows that the text came from what was saved, not from
    // the service.
    delayMsec = 5000;
    return getTextMsec(page, app.url, 'Old Brewery');
  };
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    times.push(await visit(browser, app.url, startTwice, service.signIn('nora')));
  }
  app.close();
  return times;
}

/** The sample's service with 200 locations that anybody may see. */
function createLargeService(): Service {
  const service = createService();
  const handle = async (request: Request) => {
    const response = await service.handle(request);
    // The question mark limits this to the request with a query; others, such as those for a
    // single location, pass unchanged.
    if (!request.url.includes('/organizations/v1.0?')) return response;
    const answer = await response.json();
    const location = answer.organizations.find(({ id }: { id: string }) => id === 'harbour-loft');
    // All are copies of one location with their own id and title, and they replace the sample's
    // locations instead of joining them.
    const organizations = Array.from({ length: 200 }, (_, index) => ({
      ...location,
      id: `location-${index}`,
      title: `Location ${index}`,
    }));
    return Response.json({ ...answer, organizations });
  };
  return { ...service, handle };
}

export async function countFramesDroppedByHome(browser: Browser, appFolder: string): Promise<number> {
  const app = await serve(appFolder, { service: createLargeService() });
  const count = await visit(browser, app.url, async (page) => {
    await page.goto(app.url);
    // The text fits one row even without `exact`, since none of the other titles has a 0 right
    // after the space.
    return countDroppedFrames(page.getByText('Location 0'), 10_000);
  });
  app.close();
  return count;
}
