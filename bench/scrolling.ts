import type { Locator } from 'playwright-core';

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

/** How many frames a list drops while it scrolls over the height. */
export async function countDroppedFrames(element: Locator, heightPx: number): Promise<number> {
  const times = await getFrameTimes(element, heightPx);
  // A frame that took as long as two has dropped one.
  return times.filter((time, index) => time - (times[index - 1] ?? time) > 1.5 * frameMsec).length;
}
