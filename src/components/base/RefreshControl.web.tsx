/*
 * Wraps a scrolling child and turns a one-finger pull from its top into a call of `onRefresh`.
 * Touch start notes where the finger is, moves turn the distance into `pulled`, and touch end
 * decides and resets both. The circle follows `pulled` during the gesture and the `refreshing`
 * prop after it, so the parent has to keep that prop true while it loads.
 */
import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';

const DISTANCE = 80;

/** Browsers have none: a finger that pulls the content down from its top refreshes it. */
export function RefreshControl({
  children,
  onRefresh,
  progressBackgroundColor,
  refreshing,
  style,
  tintColor,
}: RefreshControlProps) {
  const box = useRef<View>(null);
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  const onTouchStart = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    // The scrolling element has to be the first child, which is why the circle is rendered after
    // `children`.
    const scroller = (box.current as unknown as HTMLElement).firstElementChild as HTMLElement;
    // Else the same pull makes some browsers load the whole page anew.
    scroller.style.overscrollBehaviorY = 'contain';
    // Undefined means that no pull is under way: a second finger or a scrolled list makes the
    // moves that follow count for nothing.
    start.current = scroller.scrollTop === 0 && touches.length === 1 ? touches[0]?.pageY : undefined;
  };
  const onTouchMove = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    if (start.current === undefined) return;
    // Kept between 0 and 80: from a start at 200, a finger at 250 gives 50, at 320 gives 80 and at
    // 150 gives 0.
    setPulled(Math.min(DISTANCE, Math.max(0, (touches[0]?.pageY ?? 0) - start.current)));
  };
  const onTouchEnd = () => {
    // Only the full distance counts, and a refresh that is still running isn't started twice.
    if (pulled >= DISTANCE && !refreshing) onRefresh?.();
    start.current = undefined;
    setPulled(0);
  };
  const isShown = refreshing || pulled > 0;
  return (
    <View onTouchEnd={onTouchEnd} onTouchMove={onTouchMove} onTouchStart={onTouchStart} ref={box} style={style}>
      {children}
      {isShown && (
        <View
          style={[
            styles.circle,
            {
              backgroundColor: progressBackgroundColor,
              opacity: refreshing ? 1 : pulled / DISTANCE,
              top: refreshing ? EDGE : pulled / 2 - EDGE,
            },
          ]}
        >
          <ActivityIndicator aria-hidden animating={refreshing} color={tintColor} hidesWhenStopped={false} size={24} />
        </View>
      )}
    </View>
  );
}

const EDGE = 16;

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: 20,
    height: 40,
    justifyContent: 'center',
    pointerEvents: 'none',
    position: 'absolute',
    width: 40,
  },
});
