import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface GridPosition {
  x: number;
  y: number;
}

export interface GridScroller {
  /** What isn't given stays as it is. */
  scrollTo: (position: Partial<GridPosition>) => void;
}

export interface ScrollViewGridProps {
  /** Stands before the rows, and stays while they scroll sideways. */
  axis: ReactNode;
  axisWidth: number;
  /** As large as it is. */
  children: ReactNode;
  /** Stands above the columns, and stays while they scroll up and down. */
  head: ReactNode;
  /** What is scrolled to at first. */
  initialPosition: GridPosition;
  /** Hears how far it is scrolled sideways. */
  onScrollX?: (x: number) => void;
  ref?: Ref<GridScroller>;
}

/** Columns that scroll both ways under a head row and beside an axis which stay. */
export function ScrollViewGrid({
  axis,
  axisWidth,
  children,
  head,
  initialPosition,
  onScrollX,
  ref,
}: ScrollViewGridProps) {
  const { bottom } = useSafeAreaInsets();
  const [x] = useState(() => new Animated.Value(initialPosition.x));
  const rows = useRef<ScrollView>(null);
  const columns = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({
    scrollTo: (position) => {
      if (position.y !== undefined) rows.current?.scrollTo({ y: position.y });
      if (position.x !== undefined) columns.current?.scrollTo({ x: position.x });
    },
  }));
  const isPlaced = useRef(false);
  /** iOS opens past the end if it is told to, and shows nothing there; whatever is scrolled to later stops at it. */
  const place = () => {
    if (isPlaced.current) return;
    isPlaced.current = true;
    rows.current?.scrollTo({ animated: false, y: initialPosition.y });
    columns.current?.scrollTo({ animated: false, x: initialPosition.x });
  };
  return (
    <View style={styles.fill}>
      <View style={[styles.head, { paddingStart: axisWidth }]}>
        <View style={styles.clip}>
          <Animated.View style={[styles.row, { transform: [{ translateX: Animated.multiply(x, -1) }] }]}>
            {head}
          </Animated.View>
        </View>
      </View>
      <ScrollView
        contentContainerStyle={{ paddingBottom: bottom }}
        contentOffset={{ x: 0, y: initialPosition.y }}
        onLayout={place}
        ref={rows}
      >
        <View style={styles.row}>
          <View style={{ width: axisWidth }}>{axis}</View>
          <Animated.ScrollView
            contentOffset={{ x: initialPosition.x, y: 0 }}
            horizontal
            onScroll={Animated.event([{ nativeEvent: { contentOffset: { x } } }], {
              listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
                onScrollX?.(nativeEvent.contentOffset.x),
              useNativeDriver: true,
            })}
            ref={columns}
            scrollEventThrottle={1}
            scrollsToTop={false}
            showsHorizontalScrollIndicator={false}
          >
            {children}
          </Animated.ScrollView>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  head: { flexDirection: 'row' },
  row: { flexDirection: 'row' },
});
