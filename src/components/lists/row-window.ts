/** Where each row starts, and at the end where the last one ends. */
export function getOffsets(heights: readonly number[]): number[] {
  const offsets = [0];
  let end = 0;
  for (const height of heights) {
    end += height;
    offsets.push(end);
  }
  return offsets;
}

/** The place of the row that covers `position`; the nearest one when none does. */
export function findRow(offsets: readonly number[], position: number): number {
  let first = 0;
  let last = Math.max(0, offsets.length - 2);
  while (first < last) {
    const middle = Math.ceil((first + last) / 2);
    if ((offsets[middle] ?? 0) <= position) first = middle;
    else last = middle - 1;
  }
  return first;
}
