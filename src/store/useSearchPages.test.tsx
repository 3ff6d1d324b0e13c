/*
 * Drives the search hook with fake timers and a request that echoes its text, checking when a
 * search goes out and what stays in view meanwhile.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from './store';
import { useSearchPages } from './useSearchPages';

// The iPhone pause is 200 ms. "a" waits the full 200 and is asked; "an" and "ann" get 150 each, so
// each timer is cleared by the next letter although 300 ms pass in total.
test('on an iPhone a search goes out once the person pauses, and what was found before stays until then', async () => {
  jest.useFakeTimers();
  const store = createStore();
  const request = jest.fn(async ({ text }: { text: string }) => ({
    items: [`found by ${text}`],
    searchQueryNext: undefined,
  }));
  const { rerender, result } = renderHook(
    (text: string) => useSearchPages(request, text ? { text } : undefined, ({ items }) => items),
    {
      initialProps: '',
      wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
    },
  );
  const type = async (text: string, pauseMsec: number) => {
    await act(async () => rerender(text));
    await act(async () => jest.advanceTimersByTime(pauseMsec));
  };
  await type('a', 200);
  expect(result.current.items).toEqual(['found by a']);
  await type('an', 150);
  await type('ann', 150);
  expect(result.current).toMatchObject({ isLoading: true, items: ['found by a'] });
  await type('anna', 200);
  expect(result.current).toMatchObject({ isLoading: false, items: ['found by anna'] });
  // Clearing the field leaves no filters to ask with, so the items of "anna" stay and the count
  // remains at two requests.
  await type('', 200);
  expect(result.current).toMatchObject({ isLoading: false, items: ['found by anna'] });
  expect(request).toHaveBeenCalledTimes(2);
});
