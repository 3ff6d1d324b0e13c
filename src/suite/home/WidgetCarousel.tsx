import { useDeferredValue, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Boundary } from '@/components/helpers/Boundary';
import { ScrollRow } from '@/components/layout/ScrollRow';
import { EDGE } from '@/components/layout/sizes';
import { captureException } from '@/platform/crash-reports';
import { hasMouse } from '@/platform/device';
import { useTheme } from '@/utils/theme';
import { WidgetItem } from './WidgetItem';
import type { Widget } from './widget-items';

const DOT_SIZE = 5;
/** Above and below a dot a click still means it. */
const DOT_EDGE = 10;

/** One card a page; whoever swipes stops at a card. A changed number of cards needs a new carousel. */
export function WidgetCarousel({ widgets }: { widgets: readonly Widget[] }) {
  const { colors } = useTheme();
  const window = useWindowDimensions();
  // A scroll bar may take a part of the window.
  const [width, setWidth] = useState(window.width);
  const [page, setPage] = useState(0);
  const row = useRef<ScrollView>(null);
  // Only the first is in view: the others are drawn once home stands.
  const drawnCount = useDeferredValue(widgets.length, 1);
  const isOnPrimary = widgets[page]?.type === 'WIDGET_ITEM_TYPE_PRODUCT_UPDATE';
  const dotColor = isOnPrimary ? colors.onPrimary : colors.onBackground;
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPage(Math.round(nativeEvent.contentOffset.x / width));
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollRow
        onScroll={onScroll}
        pagingEnabled
        ref={row}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {widgets.map((widget, index) => (
          <View key={`${widget.type} ${widget.id}`} style={[styles.page, { width }]}>
            {/* A saved record may be damaged: its card shows as soon as the service has sent a sound one. */}
            <Boundary key={JSON.stringify(widget)} onError={captureException}>
              {index < drawnCount && <WidgetItem widget={widget} />}
            </Boundary>
          </View>
        ))}
      </ScrollRow>
      {widgets.length > 1 && (
        // Fingers swipe, and the keyboard goes from card to card.
        <View aria-hidden style={[styles.dots, !hasMouse() && styles.untouched]}>
          {widgets.map(({ id, type }, index) => (
            <Pressable
              key={`${type} ${id}`}
              onPress={() => row.current?.scrollTo({ x: index * width })}
              style={[styles.target, hasMouse() && styles.targetOfMouse]}
              tabIndex={-1}
            >
              <View style={[styles.dot, { backgroundColor: dotColor }, index !== page && styles.inactive]} />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { borderRadius: DOT_SIZE / 2, height: DOT_SIZE, width: DOT_SIZE },
  dots: {
    alignSelf: 'center',
    bottom: 14 - DOT_EDGE,
    flexDirection: 'row',
    position: 'absolute',
  },
  inactive: { opacity: 0.3 },
  // As high as the highest, for the dots that lie over it.
  page: { flexGrow: 1, paddingHorizontal: EDGE },
  target: { paddingHorizontal: 3, paddingVertical: DOT_EDGE },
  targetOfMouse: { paddingHorizontal: 8 },
  untouched: { pointerEvents: 'none' },
});
