/*
 * Drives `useFeed` with a next part that the test fails by hand, and counts the requests to see
 * whether the feed goes on by itself.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from './store';
import { useFeed } from './useFeed';

test('after a failure a feed goes on only when somebody touches its end again', async () => {
  let fail = (_: Error) => {};
  const fetchPage = jest.fn(({ offset }: { offset?: number }) => () => {
    if (!offset) return Promise.resolve({ searchToken: 'token' });
    return new Promise<{ searchToken: string }>((_, reject) => {
      fail = reject;
    });
  });
  // The index stays as it is, so the next part is asked for with offset 1 each time, which tells
  // it from the first.
  const index = { hasNextPage: true, resultIds: ['post'], searchToken: 'token' };
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useFeed(fetchPage, {}, () => index as never), { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));

  const touchEnd = () => act(async () => void result.current.loadNext());
  await touchEnd();
  // This touch marks the end as reached while the part is on its way. The failure has to clear
  // that mark, or a third request would follow unasked.
  await touchEnd();
  await act(async () => fail(new TypeError('Network request failed')));
  expect(result.current.errorNext).toBeTruthy();
  expect(fetchPage).toHaveBeenCalledTimes(2);
  await touchEnd();
  expect(fetchPage).toHaveBeenCalledTimes(3);
});
