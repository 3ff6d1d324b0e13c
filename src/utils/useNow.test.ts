/*
 * Runs `useNow` on a fake clock, 20 seconds past the minute, to check when components get a new
 * time and how many timers that takes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useNow } from './useNow';

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2024-01-05T10:00:20Z') });
});

afterEach(() => {
  jest.useRealTimers();
});

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const getTime = (now: number) => new Date(now).toISOString().slice(11, 19);

test('the time moves on at the marks of the clock, for all by one timer', () => {
  const minute = renderHook(() => useNow());
  const second = renderHook(() => useNow(1000));
  const timersBefore = jest.getTimerCount();
  const another = renderHook(() => useNow());
  expect(jest.getTimerCount()).toBe(timersBefore);

  // The next full minute is 40 seconds away, so after 39 only the hook with 1000 ms has moved.
  pass(39);
  expect([minute, second].map(({ result }) => getTime(result.current))).toEqual(['10:00:20', '10:00:59']);
  pass(1);
  expect([minute, another].map(({ result }) => getTime(result.current))).toEqual(['10:01:00', '10:01:00']);

  for (const { unmount } of [minute, second, another]) unmount();
  expect(jest.getTimerCount()).toBe(timersBefore - 1);
});

test('when the clock of the device is put back, the time follows', () => {
  const { result, unmount } = renderHook(() => useNow());
  jest.setSystemTime(Date.parse('2024-01-05T08:00:20Z'));
  // The timer still fires after 40 seconds; the old mark, 10:01:00, then lies more than a minute
  // ahead and so counts as due.
  pass(40);
  expect(getTime(result.current)).toBe('08:01:00');
  pass(60);
  expect(getTime(result.current)).toBe('08:02:00');
  unmount();
});
