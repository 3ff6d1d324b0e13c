/*
 * Draws the paged list with 5000 rows of 50 each, 250,000 in all, and checks which of them exist
 * after a scroll. Events are fired by hand, so offsets and heights are the tests' own numbers, and
 * a row is found by its text. Each scroll goes on from where the last one left the list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, ScrollView, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ListPaged, type ListProps, type ListRowProps, type ListScroller } from './ListPaged';
import { findRow, getOffsets } from './row-window';

const items = Array.from({ length: 5000 }, (_, index) => ({ id: `${index}` }));
const renderRow = ({ isBorderBottom, item }: ListRowProps<{ id: string }>) => (
  <Text>{`${item.id}${isBorderBottom ? '' : ' last'}`}</Text>
);

const phone = { fontScale: 1, height: 844, scale: 3, width: 390 };
const insets = { bottom: 34, left: 0, right: 0, top: 47 };
const renderList = (list: Partial<ListProps<{ id: string }>>) =>
  render(
    <SafeAreaInsetsContext value={insets}>
      <ListPaged getRowHeight={() => 50} items={items} renderRow={renderRow} {...list} />
    </SafeAreaInsetsContext>,
  );

// These heights give the offsets 0, 100, 130, 130 and 200. A row covers its start but not its end,
// so 99 is row 0 and 100 is row 1; row 2 has no height, so 160 falls to row 3. Positions outside
// go to the nearest row.
test.each([
  [-10, 0],
  [0, 0],
  [99, 0],
  [100, 1],
  [160, 3],
  [9999, 3],
])('the row at %i is number %i', (position, row) => {
  expect(findRow(getOffsets([100, 30, 0, 70]), position)).toBe(row);
});

test('only the rows near the visible part exist, and the end asks for more', () => {
  Dimensions.set({ screen: phone, window: phone });
  const onEndReached = jest.fn();
  renderList({ onEndReached });
  expect(screen.getByText('0')).toBeTruthy();
  expect(screen.queryByText('4999 last')).toBeNull();
  expect(onEndReached).not.toHaveBeenCalled();

  // The event climbs from the text to the list's `onScroll`, so the named row must be drawn at
  // that moment.
  const scroll = (text: string, y: number) =>
    act(() => fireEvent.scroll(screen.getByText(text), { nativeEvent: { contentOffset: { x: 0, y } } }));
  scroll('0', 1e6);
  expect(screen.getByText('4999 last')).toBeTruthy();
  expect(screen.queryByText('0')).toBeNull();
  expect(onEndReached).toHaveBeenCalledTimes(1);

  // It may have failed.
  scroll('4999 last', 250_000 - 3000);
  // At 247,000 the end is 3000 away, more than 1.5 screens of 844, so coming near it counts anew.
  // Row 4960 starts at 248,000 and is drawn by then.
  scroll('4960', 1e6);
  expect(onEndReached).toHaveBeenCalledTimes(2);
});

test.each([
  ['that take their own room', 1, { isRowMeasured: true }],
  ['with large texts', 2, {}],
])('rows %s are found where they have turned out to be', async (_, fontScale, list) => {
  const window = { ...phone, fontScale };
  Dimensions.set({ screen: window, window });
  renderList(list);
  const layout = { nativeEvent: { layout: { height: 100_000 } } };
  await act(async () => fireEvent(screen.getByText('0'), 'layout', layout));
  // With row 0 measured, row 20 ends at 101,000 at scale 1: just above the view, within the
  // margin.
  const scroll = { nativeEvent: { contentOffset: { x: 0, y: 100_000 + 20 * 50 * fontScale } } };
  await act(async () => fireEvent.scroll(screen.getByText('0'), scroll));
  expect(await screen.findByText('20')).toBeTruthy();
  expect(screen.queryByText('2000')).toBeNull();
});

test('a list that opens at its end can be scrolled to its start, though its height is told while it scrolls', () => {
  Dimensions.set({ screen: phone, window: phone });
  renderList({ initialIndex: 4999 });
  expect(screen.queryByText('0')).toBeNull();
  const { onLayout, onScroll } = screen.UNSAFE_getByType(ScrollView).props;
  // Both handlers come from one render: a layout that spread the view of that render would undo
  // the scroll.
  act(() => {
    onScroll({ nativeEvent: { contentOffset: { x: 0, y: 0 } } });
    onLayout({ nativeEvent: { layout: { height: 700 } } });
  });
  expect(screen.getByText('0')).toBeTruthy();
});

test('whoever is taken to the end arrives there, however high the rows on the way turn out to be', async () => {
  const list = createRef<ListScroller>();
  renderList({ isRowMeasured: true, ref: list });
  const scroller = () => screen.UNSAFE_getByType(ScrollView);
  const { scrollToEnd } = scroller().instance;
  scrollToEnd.mockClear();
  const grow = () => act(() => fireEvent(scroller(), 'contentSizeChange', 390, 1e6));
  act(() => list.current?.scrollToEnd());
  grow();
  // One call is the request itself, the other follows the growth of the content.
  expect(scrollToEnd).toHaveBeenCalledTimes(2);

  await act(async () => fireEvent.scroll(scroller(), { nativeEvent: { contentOffset: { x: 0, y: 1e6 } } }));
  await act(async () =>
    fireEvent(await screen.findByText('4999 last'), 'layout', { nativeEvent: { layout: { height: 90 } } }),
  );
  grow();
  expect(scrollToEnd).toHaveBeenCalledTimes(2);
});
