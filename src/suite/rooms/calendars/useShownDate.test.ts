/*
 * Lets the clock pass midnight in Berlin and checks which day the hook shows: a chosen day stays,
 * while today moves on.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useShownDate } from './useShownDate';

// The link is left alone, so the date can change only by the hook's own state and the clock.
jest.mock('@/navigation/useScreen', () => ({ useScreen: () => ({ setQuery: () => undefined }) }));

test.each([
  ['without a day goes on to the next one', undefined, '2026-10-21'],
  ['of a day stays there', '2026-10-20', '2026-10-20'],
])('at midnight a page %s', async (_, asked, expected) => {
  // A minute to midnight in Berlin.
  jest.useFakeTimers({ now: new Date('2026-10-20T21:59:00Z') });
  try {
    const { result } = await renderHook(() => useShownDate(asked, 'Europe/Berlin'));
    expect(result.current.date).toBe('2026-10-20');
    await act(async () => jest.advanceTimersByTime(60_000));
    expect(result.current.date).toBe(expected);
  } finally {
    jest.useRealTimers();
  }
});

test('whoever went back to today finds the new day in the morning', async () => {
  jest.useFakeTimers({ now: new Date('2026-10-20T21:59:00Z') });
  try {
    const { result } = await renderHook(() => useShownDate('2026-10-22', 'Europe/Berlin'));
    // Choosing today clears the chosen day instead of storing it; a stored 2026-10-20 would still
    // be shown after midnight.
    await act(async () => result.current.showDate('2026-10-20'));
    await act(async () => jest.advanceTimersByTime(60_000));
    expect(result.current.date).toBe('2026-10-21');
  } finally {
    jest.useRealTimers();
  }
});
