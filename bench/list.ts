/*
 * Opens the kit's page, counts the elements that its long list holds and then the frames that drop
 * as it scrolls.
 */
import type { Page } from 'playwright-core';
import { countDroppedFrames } from './scrolling';

const rowHeightPx = 72;

/** The kit's own page holds a list of 5,000 people. */
export async function measureList(page: Page, url: string) {
  await page.goto(`${url}/suite/kit`);
  const first = page.getByText('Amir 1', { exact: true });
  await first.scrollIntoViewIfNeeded();
  const list = page.getByRole('list').filter({ has: first });
  // Counted before scrolling, so it tells how many elements the list keeps while it rests at its
  // start.
  const nodes = await list.locator('*').count();
  return { droppedFrames: await countDroppedFrames(first, 5000 * rowHeightPx), nodes };
}
