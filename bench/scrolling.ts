import type { Locator, Page } from 'playwright-core';

const frameMsec = 1000 / 60;

/** When the frames came while the list around the element scrolled down and up again, twice in four seconds. */
const getFrameTimes = (element: Locator, heightPx: number): Promise<number[]> =>
  element.evaluate(
    (inside, height) =>
      new Promise((resolve) => {
        let scroller = inside.parentElement;
        while (scroller && getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement;
        const times: number[] = [];
        const step = (time: number) => {
          times.push(time);
          // React Native's own `scrollTo` hides the browser's.
          if (scroller) scroller.scrollTop = (height / 2) * (1 - Math.cos(times.length / 40));
          if (times.length < 240) requestAnimationFrame(step);
          else resolve(times);
        };
        requestAnimationFrame(step);
      }),
    heightPx,
  );

/** A frame that took as long as two has dropped one. */
const countLate = (times: readonly number[]) =>
  times.filter((time, index) => time - (times[index - 1] ?? time) > 1.5 * frameMsec).length;

/** How many frames a list drops while it scrolls over the height. */
export const countDroppedFrames = async (element: Locator, heightPx: number) =>
  countLate(await getFrameTimes(element, heightPx));

/** How many frames the page drops while somebody uses it. */
export async function countDroppedFramesWhile(page: Page, use: () => Promise<void>): Promise<number> {
  const times = await page.evaluateHandle(() => {
    const frames: number[] = [];
    const step = (time: number) => {
      frames.push(time);
      requestAnimationFrame(step);
    };
    requestAnimationFrame(step);
    return frames;
  });
  await use();
  return countLate(await times.jsonValue());
}
