import {
  memo,
  type ReactNode,
  type Ref,
  startTransition,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useFontScale } from '@/utils/fonts';
import { RefreshFailure, type RefreshProps, SafeArea, useRefreshControl, useScrollPadding } from '../base/Body';
import { BodyTitle } from '../base/BodyTitle';
import { useCardHeight } from '../base/card-height';
import { FixedHeightContext } from '../base/fixed-height';
import { useInitialOffset } from '../base/useInitialOffset';
import { FONT_SCALE_LARGE } from '../layout/sizes';
import { findRow, getOffsets } from './row-window';
import { contained, useExpectedHeights, useRowHeights } from './useRowHeights';

export interface ListRowProps<Item> {
  isBorderBottom: boolean;
  item: Item;
}

type RenderRow<Item> = (props: ListRowProps<Item>) => ReactNode;

export interface ListScroller {
  scrollToEnd: () => void;
}

type Scrolling = 'automaticallyAdjustKeyboardInsets' | 'keyboardDismissMode' | 'keyboardShouldPersistTaps';

export interface ListProps<Item> extends RefreshProps, Pick<ScrollViewProps, Scrolling> {
  /** An estimate for rows that are as high as what they hold, until they are in view. */
  getRowHeight: (item: Item) => number;
  /** The row that is in view at first. */
  initialIndex?: number;
  /** Rows are as high as what they hold: unless it is said, those with large texts. */
  isRowMeasured?: boolean;
  items: readonly Item[];
  ListEmptyComponent?: ReactNode;
  ListFooterComponent?: ReactNode;
  /** Scrolls with the rows, above them. */
  ListHeaderComponent?: ReactNode;
  /** A new value shows a fresh list from the top. */
  listKey?: string;
  onEndReached?: () => void;
  /** How far before the end that is called, in visible lengths. */
  onEndReachedThreshold?: number;
  ref?: Ref<ListScroller>;
  renderRow: RenderRow<Item>;
  /** Everything stands in a column of at most this width, the page's title too. */
  styleMaxWidth?: number;
}

/** How much is drawn on either side, in visible lengths: on phones scrolling runs ahead of the drawing. */
const MARGIN = Platform.OS === 'web' ? 0.5 : 1;

/** Between such steps the drawn rows suffice, in visible lengths. */
const STEP = 0.25;

interface CellProps<Item> extends ListRowProps<Item> {
  height?: number;
  itemKey: string;
  /** For a row that takes its own room in place of a `height` and `top`. */
  onHeight?: (key: string, height: number) => void;
  renderRow: RenderRow<Item>;
  top?: number;
}

function Cell<Item>({ height, isBorderBottom, item, itemKey, onHeight, renderRow, top }: CellProps<Item>) {
  // A row may use hooks, which then belong to this cell: its call mustn't be remembered.
  'use no memo';
  return (
    <View
      onLayout={onHeight && (({ nativeEvent }) => onHeight(itemKey, nativeEvent.layout.height))}
      role="listitem"
      style={onHeight ? contained : [styles.cell, { height, top }]}
    >
      {renderRow({ isBorderBottom, item })}
    </View>
  );
}

const MemoCell = memo(Cell) as typeof Cell;

function getItemKey(item: unknown, index: number): string {
  const { id, key } = Object(item) as { id?: unknown; key?: unknown };
  return String(key ?? id ?? index);
}

/** A list whose rows say their height: only those near the visible part exist. */
export function ListPaged<Item>(props: ListProps<Item>) {
  return <RowWindow {...props} key={props.listKey} />;
}

function RowWindow<Item>({
  error,
  getRowHeight,
  initialIndex = 0,
  isRowMeasured: isMeasured,
  items,
  ListEmptyComponent,
  ListFooterComponent,
  ListHeaderComponent,
  onEndReached,
  onEndReachedThreshold = 0.5,
  onRefresh,
  onRetry,
  ref,
  refreshing,
  renderRow,
  styleMaxWidth,
  ...rest
}: ListProps<Item>) {
  const scale = Math.max(1, useFontScale());
  const isRowMeasured = isMeasured ?? scale >= FONT_SCALE_LARGE;
  const { heights, onHeight } = useRowHeights();
  const expected = useExpectedHeights(items, getRowHeight, scale);
  const offsets = getOffsets(
    isRowMeasured ? expected.map((height, index) => heights.get(getItemKey(items[index], index)) ?? height) : expected,
  );
  const total = offsets.at(-1) ?? 0;
  const { height: windowHeight } = useWindowDimensions();
  const start = useInitialOffset(offsets[initialIndex] ?? 0, total);
  const [view, setView] = useState({ height: windowHeight, isFlying: false, top: start.contentOffset.y });
  /** Where rows were asked for last, whether they are drawn by now or not. */
  const asked = useRef(view.top);
  const rowsTop = useRef(0);

  // What is in view at first doesn't wait for what isn't.
  const hasMargin = useDeferredValue(true, false) && !view.isFlying;
  const margin = hasMargin ? view.height * (isRowMeasured ? 1 : MARGIN) : 0;
  const first = findRow(offsets, view.top - margin);
  const last = findRow(offsets, view.top + view.height + margin);

  const isNearEnd = view.top + view.height * (1 + onEndReachedThreshold) >= total;
  const wasAtEnd = useRef(false);
  const callEndReached = useRef(onEndReached);
  useEffect(() => {
    callEndReached.current = onEndReached;
  });
  useEffect(() => {
    if (isNearEnd && items.length > 0) callEndReached.current?.();
  }, [isNearEnd, items.length]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const top = nativeEvent.contentOffset.y - rowsTop.current;
    const isAtEnd = top + view.height >= total;
    // What failed to load when the end came near is asked for again by whoever comes back to it.
    if (isNearEnd && isAtEnd && !wasAtEnd.current) callEndReached.current?.();
    wasAtEnd.current = isAtEnd;
    const distance = Math.abs(top - asked.current);
    if (!view.isFlying && distance <= view.height * STEP) return;
    asked.current = top;
    // Where a browser jumps from place to place, the rows around each would be gone unseen. It tells when it has stopped.
    const isFlying = Platform.OS === 'web' && !isRowMeasured && distance > view.height;
    const draw = () => setView((latest) => ({ ...latest, isFlying, top }));
    // Rows that are high hold much: while others are in view, they are drawn bit by bit and the scrolling goes on.
    if (isRowMeasured && Math.abs(top - view.top) < 1.5 * margin) startTransition(draw);
    else draw();
  };

  /** Until the end is there: rows on the way to it turn out higher or lower than was expected. */
  const isEndWanted = useRef(false);
  const scrollToEnd = () => start.ref.current?.scrollToEnd();
  useImperativeHandle(ref, () => ({
    scrollToEnd: () => {
      isEndWanted.current = true;
      scrollToEnd();
    },
  }));
  useEffect(() => {
    if (wasAtEnd.current && heights.has(getItemKey(items.at(-1), items.length - 1))) isEndWanted.current = false;
  });

  const { isInCard, listeners } = useCardHeight({
    onContentSizeChange: () => {
      if (isEndWanted.current) scrollToEnd();
    },
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setView((latest) => ({ ...latest, height: layout.height })),
  });
  const refreshControl = useRefreshControl({ onRefresh, refreshing });
  const padding = useScrollPadding();
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentInsetAdjustmentBehavior="automatic"
      // In browsers anything that moves the list would take the focus from the field that is typed in.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      keyboardShouldPersistTaps="handled"
      {...rest}
      {...start}
      {...listeners}
      contentContainerStyle={[!isInCard && styles.content, padding]}
      onScroll={onScroll}
      onScrollBeginDrag={() => {
        isEndWanted.current = false;
      }}
      refreshControl={refreshControl}
      scrollEventThrottle={16}
      style={styles.list}
    >
      <SafeArea>
        <View style={[styles.column, { maxWidth: styleMaxWidth }]}>
          <BodyTitle>
            <RefreshFailure error={error} onRefresh={onRefresh} onRetry={onRetry} refreshing={refreshing} />
            {ListHeaderComponent}
            {items.length === 0 && ListEmptyComponent}
            <View
              onLayout={({ nativeEvent }) => {
                rowsTop.current = nativeEvent.layout.y;
              }}
              role="list"
              style={{ minHeight: total }}
            >
              {isRowMeasured && <View aria-hidden style={{ height: offsets[first] }} />}
              <FixedHeightContext value={!isRowMeasured}>
                {items.slice(first, last + 1).map((item, offset) => {
                  const index = first + offset;
                  const top = offsets[index] ?? 0;
                  const key = getItemKey(item, index);
                  const place = isRowMeasured ? { onHeight } : { height: (offsets[index + 1] ?? top) - top, top };
                  return (
                    <MemoCell
                      {...place}
                      isBorderBottom={index < items.length - 1}
                      item={item}
                      itemKey={key}
                      key={key}
                      renderRow={renderRow}
                    />
                  );
                })}
              </FixedHeightContext>
            </View>
            {ListFooterComponent}
          </BodyTitle>
        </View>
      </SafeArea>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cell: { end: 0, position: 'absolute', start: 0 },
  column: { alignSelf: 'center', flexGrow: 1, width: '100%' },
  content: { flexGrow: 1 },
  list: { flex: 1, width: '100%' },
});
