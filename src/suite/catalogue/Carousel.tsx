import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { ScrollRow } from '@/components/layout/ScrollRow';
import { EDGE } from '@/components/layout/sizes';

/** On either side of an item. */
const MARGIN = 4;

export const CAROUSEL_INSET = EDGE - MARGIN;

/** How much of an item may be out of sight until it is drawn: on phones scrolling runs ahead of the drawing. */
const AHEAD = Platform.OS === 'web' ? 0.5 : 1;

/** Where each carousel of a page was left: those that scroll out of sight are drawn anew. */
export type CarouselPositions = RefObject<Map<string, number>>;

interface Props<Item> {
  id: string;
  /** A swipe stops at an item. */
  isSnapping?: boolean;
  items: readonly Item[];
  /** With the distance to its neighbours. */
  itemWidth: number;
  positions: CarouselPositions;
  renderItem: (item: Item) => ReactNode;
}

/** Items side by side. Only those in view, and the next on either side, exist. */
export function Carousel<Item extends { id: string }>({
  id,
  isSnapping = false,
  items,
  itemWidth,
  positions,
  renderItem,
}: Props<Item>) {
  const { width } = useWindowDimensions();
  const getRange = (x: number) => ({
    end: Math.ceil((x + width) / itemWidth + AHEAD),
    first: Math.max(0, Math.floor(x / itemWidth - AHEAD)),
  });
  const [position, setPosition] = useState(0);
  const { end, first } = getRange(position);

  const view = useRef<ScrollView>(null);
  useLayoutEffect(() => {
    const x = positions.current.get(id);
    if (x) view.current?.scrollTo({ animated: false, x });
  }, [id, positions]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    positions.current.set(id, x);
    const next = getRange(x);
    if (next.end !== end || next.first !== first) setPosition(x);
  };
  return (
    <ScrollRow
      contentContainerStyle={[styles.items, { width: items.length * itemWidth + 2 * CAROUSEL_INSET }]}
      decelerationRate={isSnapping ? 'fast' : 'normal'}
      onScroll={onScroll}
      ref={view}
      scrollEventThrottle={16}
      snapToInterval={isSnapping ? itemWidth : undefined}
      style={styles.carousel}
    >
      <View style={{ width: first * itemWidth }} />
      {items.slice(first, end).map((item) => (
        <View key={item.id} style={[styles.item, { width: itemWidth }]}>
          {renderItem(item)}
        </View>
      ))}
    </ScrollRow>
  );
}

const styles = StyleSheet.create({
  carousel: { flexGrow: 0 },
  item: { paddingHorizontal: MARGIN },
  items: { paddingHorizontal: CAROUSEL_INSET },
});
