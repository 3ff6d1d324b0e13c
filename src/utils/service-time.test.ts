import { learnServiceTime, toServiceTime } from './service-time';

const start = Date.parse('2026-03-02T10:00:00Z');

/** What the app knows of a clock that is ahead by so many seconds, by answers that were sent and came at these seconds. */
function learn(answers: [aheadSec: number, sentSec: number, writtenSec: number, receivedSec: number][]) {
  for (const [aheadSec, sentSec, writtenSec, receivedSec] of answers) {
    jest.spyOn(Date, 'now').mockReturnValue(start + receivedSec * 1000);
    learnServiceTime(new Date(start + (writtenSec + aheadSec) * 1000).toUTCString(), start + sentSec * 1000);
  }
  jest.mocked(Date.now).mockRestore();
  return (toServiceTime(start) - start) / 1000;
}

test.each<[string, Parameters<typeof learn>[0], number]>([
  ['a quick answer', [[0, 0, 0.1, 0.2]], 0],
  [
    'an answer that was four seconds late',
    [
      [0, 0, 0.1, 0.2],
      [0, 10, 10.1, 14.1],
    ],
    0,
  ],
  [
    'a request that was four seconds on its way',
    [
      [0, 0, 0.1, 0.2],
      [0, 10, 14, 14.1],
    ],
    0,
  ],
  [
    'a clock that was set',
    [
      [0, 0, 0.1, 0.2],
      [600, 10, 10.1, 10.2],
    ],
    600,
  ],
])('%s tells the time to the second', (_, answers, aheadSec) => {
  expect(Math.abs(learn(answers) - aheadSec)).toBeLessThan(1);
});
