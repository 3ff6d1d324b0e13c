/*
 * Counts the frames dropped in a shop far larger than the sample's. A wrapper around the service
 * swaps one answer for a generated one and passes the others on, and a local server puts it behind
 * the app. One signed-in visit scrolls the shelves and then types into the search field, so both
 * figures come from the same page.
 */
import type { Browser, Page } from 'playwright-core';
import { createService, type Service } from '../service';
import { serve } from '../service/node';
import { countDroppedFrames, countDroppedFramesWhile } from './scrolling';
import { visit } from './visit';

const categoryCount = 40;
const serviceCount = 1000;
const shelfHeightPx = 258;

/** The sample's service with 1,000 products in 40 categories. */
function createLargeService(): Service {
  const service = createService();
  const handle = async (request: Request) => {
    const response = await service.handle(request);
    if (!request.url.includes('/services/v1.0?')) return response;
    const { serviceCategories, services } = await response.json();
    // The sample's own entries serve as templates, its products in turn. With 1,000 products over
    // 40 categories each category gets 25: product 41 lands in category-1.
    return Response.json({
      serviceCategories: Array.from({ length: categoryCount }, (_, index) => ({
        ...serviceCategories[0],
        id: `category-${index}`,
        title: `Category ${String(index).padStart(2, '0')}`,
      })),
      services: Array.from({ length: serviceCount }, (_, index) => ({
        ...services[index % services.length],
        id: `product-${index}`,
        serviceCategoryRef: `category-${index % categoryCount}`,
        title: `Product ${index}`,
      })),
    });
  };
  return { ...service, handle };
}

async function measure(page: Page, url: string) {
  await page.goto(`${url}/suite/organizations/old-brewery/shop`);
  const first = page.getByText('Category 00');
  await first.waitFor();
  // 40 shelves of 258 px make 10,320 px to scroll through.
  const scrolling = await countDroppedFrames(first, categoryCount * shelfHeightPx);
  const field = page.getByRole('searchbox');
  // Focused before the count starts, so that frames lost to the focus aren't put down to typing.
  await field.focus();
  const searching = await countDroppedFramesWhile(page, () => field.pressSequentially('product 12', { delay: 100 }));
  return { scrolling, searching };
}

/** How many frames a full shop drops. */
export async function measureShop(browser: Browser, appFolder: string) {
  const service = createLargeService();
  const app = await serve(appFolder, { service });
  const dropped = await visit(browser, app.url, (page) => measure(page, app.url), service.signIn('leo'));
  app.close();
  return dropped;
}
