/*
 * Pins the page widths at which one more column appears, mostly with a width on either side of the
 * limit.
 */
import { getCellSmallCount, getCellWidth } from './ButtonsGridWrapper';

/**
 * Turns a share back into a count: "25%" parses to 25, and 100 / 25 is 4.
 */
const columns = (width: unknown) => Math.round(100 / Number.parseFloat(String(width)));

test.each([
  [440, undefined, 1],
  [441, undefined, 2],
  [864, undefined, 2],
  [865, undefined, 3],
  [1289, undefined, 4],
  [816, 200, 4],
])('a page %i wide with cells of at most %p shows %i columns', (screenWidth, maxWidth, count) => {
  expect(columns(getCellWidth(screenWidth, maxWidth))).toBe(count);
});

test.each([
  [309, 1],
  [310, 2],
  [768, 3],
  [1024, 4],
])('a page %i wide shows %i columns of small cells', (screenWidth, count) => {
  expect(getCellSmallCount(screenWidth)).toBe(count);
});
