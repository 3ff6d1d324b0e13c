import { isForFormer, noteViewChange } from './double-taps';

test('after a tap has opened something, a quick one in the same place is still meant for what was there', () => {
  const tap = (timeMsec: number, y = 700) => isForFormer({ timeMsec, x: 200, y });
  expect(tap(1000)).toBe(false);
  // Nothing has opened: plus and plus again.
  expect(tap(1100)).toBe(false);
  noteViewChange();
  expect(tap(1300, 710)).toBe(true);
  expect(tap(1500)).toBe(true);
  // By now it can be read, and whoever knows the way taps elsewhere at once.
  expect(tap(1600)).toBe(false);
  noteViewChange();
  expect(tap(1700, 500)).toBe(false);
});
