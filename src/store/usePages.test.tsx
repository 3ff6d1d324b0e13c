/*
 * Checks `usePages` with five items that are handed out two at a time, through refreshes, new
 * filters, failures and pages that bring nothing new. `openPages` leaves the first request on its
 * way, while `renderPages` waits until its page is there. A test puts single answers before those
 * of `fetchPage` with the `Once` mocks; when they are used up, `fetchPage` answers again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Activity, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getErrorWithType } from './errors';
import { createStore } from './store';
import { usePages } from './usePages';

const PAGE = 2;
const all = ['a', 'b', 'c', 'd', 'e'];

/** Its next page is named by where it starts. */
async function fetchPage({ searchQueryNext = '0' }: { search?: string; searchQueryNext?: string }) {
  // From '2' come 'c' and 'd', with '4' as the next start. From '4' only 'e' is left, and as 6
  // lies beyond the five items, no next page is named.
  const end = Number(searchQueryNext) + PAGE;
  return {
    items: all.slice(Number(searchQueryNext), end),
    searchQueryNext: end < all.length ? String(end) : undefined,
  };
}

function openPages() {
  const request = jest.fn(fetchPage);
  const store = createStore();
  let mode: 'hidden' | 'visible' = 'visible';
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <Activity mode={mode}>{children}</Activity>
    </Provider>
  );
  const { rerender, result } = renderHook((search?: string) => usePages(request, { search }, ({ items }) => items), {
    wrapper,
  });
  const cover = async (isCovered: boolean) => {
    // A hidden `Activity` cleans up the effects below it but keeps their state; once visible, it
    // runs them again, and with them the first load.
    mode = isCovered ? 'hidden' : 'visible';
    await act(async () => rerender(undefined));
  };
  return { cover, request, rerender, result };
}

async function renderPages() {
  const opened = openPages();
  await act(async () => undefined);
  return opened;
}

test('a list that is refreshed while its first page comes asks for it once', async () => {
  const { request, result } = openPages();
  // No page is held under this key yet, so `refresh` waits for the first load and sends nothing
  // itself.
  await act(() => result.current.refresh());
  expect(result.current.items).toEqual(['a', 'b']);
  expect(request).toHaveBeenCalledTimes(1);
});

test('a list that is refreshed, or covered by a sign-in, keeps as many pages as were open', async () => {
  const { cover, result } = await renderPages();
  await act(() => result.current.loadNext());
  expect(result.current.items).toEqual(['a', 'b', 'c', 'd']);
  // Four items are held, so the refresh starts at the beginning and fetches pages until there are
  // four again.
  await act(() => result.current.refresh());
  expect(result.current.items).toEqual(['a', 'b', 'c', 'd']);
  await cover(true);
  await cover(false);
  expect(result.current.items).toEqual(['a', 'b', 'c', 'd']);
  await act(() => result.current.loadNext());
  expect(result.current.items).toEqual(all);
});

test.each([
  ['while it is refreshed', false],
  ['in vain', true],
])('a list whose end was reached %s goes on after a refresh', async (_, isBefore) => {
  const { request, result } = await renderPages();
  if (isBefore) {
    request.mockRejectedValueOnce(getErrorWithType('X'));
    await act(() => result.current.loadNext());
  }
  let refreshing: Promise<void> | undefined;
  act(() => {
    refreshing = result.current.refresh();
  });
  // During a refresh `loadNext` only notes that the end was reached, and a next page that failed
  // leaves the same note. The effect that runs when the refresh ends finds it and loads 'c' and
  // 'd'.
  if (!isBefore) await act(() => result.current.loadNext());
  await act(async () => refreshing);
  expect(result.current).toMatchObject({ errorNext: undefined, items: ['a', 'b', 'c', 'd'] });
});

test.each<[string, (list: ReturnType<typeof openPages>) => unknown]>([
  ['refreshed', ({ result }) => result.current.refresh()],
  ['searched', ({ rerender }) => rerender('x')],
])('a list that is %s while its next page comes goes on afterwards', async (_, change) => {
  const list = await renderPages();
  // This page never settles, so only the newer load can clear `isNextSent`; otherwise the later
  // `loadNext` would return at once.
  list.request.mockReturnValueOnce(new Promise(() => undefined));
  act(() => void list.result.current.loadNext());
  await act(async () => void change(list));
  await act(() => list.result.current.loadNext());
  // After the refresh the list goes on by itself and may already hold 'e', so the whole list isn't
  // compared.
  expect(list.result.current.items).toContain('c');
  expect(list.result.current.isLoadingNext).toBe(false);
});

test('a refresh that failed is told until one succeeds, whatever comes at the end', async () => {
  const { request, result } = await renderPages();
  request.mockRejectedValueOnce(getErrorWithType('X'));
  await act(() => result.current.refresh());
  // A next page that succeeds touches `errorNext` only, so the refresh's `error` outlasts it.
  await act(() => result.current.loadNext());
  expect(result.current).toMatchObject({ error: { type: 'X' }, items: ['a', 'b', 'c', 'd'] });
  await act(() => result.current.refresh());
  expect(result.current.error).toBeUndefined();
});

test('a next page that failed can be asked for again', async () => {
  const { request, result } = await renderPages();
  request.mockRejectedValueOnce(getErrorWithType('X'));
  await act(() => result.current.loadNext());
  expect(result.current).toMatchObject({ errorNext: { type: 'X' }, items: ['a', 'b'] });
  // The failure left `next` at '2', so the same page is asked for again.
  await act(() => result.current.loadNext());
  expect(result.current.items).toEqual(['a', 'b', 'c', 'd']);
});

test('a refresh that breaks off leaves what has come, and goes on from there', async () => {
  const { request, result } = await renderPages();
  await act(() => result.current.loadNext());
  // Four items are wanted: the first page comes, the second fails. What has come replaces the
  // list, so 'c' and 'd' are gone and the failure is told as `errorNext`.
  request.mockImplementationOnce(fetchPage).mockRejectedValueOnce(getErrorWithType('X'));
  await act(() => result.current.refresh());
  expect(result.current).toMatchObject({ error: undefined, errorNext: { type: 'X' }, items: ['a', 'b'] });
  await act(() => result.current.loadNext());
  expect(result.current).toMatchObject({ errorNext: undefined, items: ['a', 'b', 'c', 'd'] });
});

test('a page without anything for this person leads on to the next one', async () => {
  const { request, result } = await renderPages();
  // With two items held, at least three are wanted. The empty page adds none, so the load goes
  // straight on to '4' and gets 'e'.
  request.mockResolvedValueOnce({ items: [], searchQueryNext: '4' });
  await act(() => result.current.loadNext());
  expect(result.current.items).toEqual(['a', 'b', 'e']);
});

test('what has moved to the next page meanwhile is listed once', async () => {
  const { request, result } = await renderPages();
  // Both items are held already, so the count stays at two and the page at '3' is fetched too. Of
  // its items only 'c' is new, which makes the three that were wanted.
  request.mockResolvedValueOnce({ items: ['a', 'b'], searchQueryNext: '3' });
  request.mockResolvedValueOnce({ items: ['b', 'c'], searchQueryNext: '4' });
  await act(() => result.current.loadNext());
  expect(result.current.items).toEqual(['a', 'b', 'c']);
});
