import { isForFormer, isUnread, noteFormerView, noteNewView } from './double-taps';

test('a tap where the last one was is meant for what was there, until what has come can be seen', () => {
  const clock = jest.spyOn(Date, 'now');
  const tap = (now: number, y = 700) => {
    clock.mockReturnValue(now);
    return isForFormer({ x: 200, y });
  };
  expect(tap(1000)).toBe(false);
  // Nothing has come: plus and plus again.
  expect(tap(1100)).toBe(false);
  // It takes its time on a slow line.
  clock.mockReturnValue(3000);
  noteNewView();
  expect(tap(3100, 710)).toBe(true);
  expect(tap(3490)).toBe(true);
  expect(tap(3510)).toBe(false);

  // Whoever knows the way taps elsewhere at once, there as often as they like, and quickly goes back twice.
  noteNewView();
  expect(tap(3600, 500)).toBe(false);
  expect(tap(3700, 500)).toBe(false);
  noteFormerView();
  expect(tap(3900, 500)).toBe(true);
  expect(tap(4000, 500)).toBe(false);

  noteNewView();
  expect(tap(1000, 500)).toBe(false);
});

test('a price that comes under a finger which taps on and on is unread for a while, and elsewhere at once read', () => {
  const clock = jest.spyOn(Date, 'now');
  const buys = (now: number, x: number) => {
    clock.mockReturnValue(now);
    return !isForFormer({ x, y: 700 }) && !isUnread(5000);
  };
  isForFormer({ x: 200, y: 700 });
  expect(buys(5100, 200)).toBe(false);
  expect(buys(5200, 300)).toBe(true);
  expect(buys(5300, 300)).toBe(false);
  expect(buys(5600, 300)).toBe(true);
});
