/**
 * Takes the upper middle of a sorted copy, or 0 without values; print aligns figures.
 */
export const getMedian = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

export const print = (name: string, value: number, unit: string) =>
  console.log(`${name.padEnd(64)}${value.toFixed(unit === 'ms' ? 1 : 0).padStart(8)} ${unit}`);
