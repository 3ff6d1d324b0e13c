import { type KeyboardEvent, type ReactNode, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { getFocusRing } from '@/utils/touch-states';
import type { Plot } from './plot';

/** A series at a tick. */
export interface Pointed {
  place: number;
  tick: number;
}

interface Props {
  children: (pointed: Pointed | undefined) => ReactNode;
  /** Everything that stands over a tick, in words. */
  getText: (tick: number) => string;
  label: string;
  plot: Plot;
}

const steps: Record<string, Partial<Pointed> | undefined> = {
  ArrowDown: { place: -1 },
  ArrowLeft: { tick: -1 },
  ArrowRight: { tick: 1 },
  ArrowUp: { place: 1 },
  decrement: { tick: -1 },
  increment: { tick: 1 },
};

const clamp = (value: number, count: number) => Math.max(0, Math.min(value, count - 1));

/**
 * Lets people go through a chart's figures: a finger or a mouse points at one, arrow keys go on to the next, and screen
 * readers read them tick by tick, beginning with the latest.
 */
export function Figures({ children, getText, label, plot }: Props) {
  const { colors } = useTheme();
  const [pointed, setPointed] = useState<Pointed>();
  const tickCount = plot.centers.length;
  const tick = Math.min(pointed?.tick ?? tickCount, tickCount - 1);

  const point = (x: number, y: number) => setPointed(plot.findNearest(x, y));
  const onTouch = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => point(locationX, locationY);
  const step = (name: string) => {
    const by = steps[name];
    if (!by) return false;
    setPointed((former = { place: 0, tick: by.tick ? tickCount : tickCount - 1 }) => ({
      place: clamp(former.place + (by.place ?? 0), plot.marks.length),
      tick: clamp(former.tick + (by.tick ?? 0), tickCount),
    }));
    return true;
  };

  // Phones' own types know no keys.
  const keys: object = {
    onKeyDown: (event: KeyboardEvent) => {
      if (step(event.key)) event.preventDefault();
    },
  };

  return (
    <>
      {children(pointed && { ...pointed, tick })}
      <View
        {...keys}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        accessible
        aria-label={label}
        aria-valuemax={tickCount - 1}
        aria-valuemin={0}
        aria-valuenow={tick}
        aria-valuetext={getText(tick)}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
        onBlur={() => setPointed(undefined)}
        onPointerLeave={({ nativeEvent }) => nativeEvent.pointerType === 'mouse' && setPointed(undefined)}
        onPointerMove={({ nativeEvent: { offsetX, offsetY, pointerType } }) =>
          pointerType === 'mouse' && point(offsetX, offsetY)
        }
        onResponderGrant={onTouch}
        onResponderMove={onTouch}
        // The finger was for scrolling the page.
        onResponderTerminate={() => setPointed(undefined)}
        onStartShouldSetResponder={() => true}
        role="slider"
        style={[StyleSheet.absoluteFill, styles.ground, getFocusRing(colors)]}
        tabIndex={0}
      />
    </>
  );
}

const styles = StyleSheet.create({ ground: { borderRadius: 16 } });
