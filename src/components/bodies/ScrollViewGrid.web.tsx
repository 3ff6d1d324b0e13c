/*
 * Lays corner, head, axis and content out as a grid of two columns inside one scrolling box, so
 * that a single element holds both offsets and sticky cells keep to its edges. The parent moves it
 * through `scrollTo` on the ref and hears the sideways offset through `onScrollX`.
 */
import { type CSSProperties, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { useTheme } from '@/utils/theme';
import type { ScrollViewGridProps } from './ScrollViewGrid';

/** The browser keeps head and axis in place by itself, so that they never lag behind. */
export function ScrollViewGrid({
  axis,
  axisWidth,
  children,
  head,
  initialPosition,
  onScrollX,
  ref,
}: ScrollViewGridProps) {
  const { background } = useTheme().colors;
  const scroller = useRef<HTMLDivElement>(null);
  // Kept from the first render: a later `initialPosition` doesn't move a grid that has been
  // scrolled since.
  const start = useRef(initialPosition);
  useImperativeHandle(ref, () => ({
    // A side that isn't given arrives as undefined, and the browser leaves that direction alone.
    scrollTo: ({ x, y }) => scroller.current?.scrollTo({ behavior: 'smooth', left: x, top: y }),
  }));
  // A layout effect runs before the browser paints, so the grid isn't seen at its origin first.
  useLayoutEffect(() => {
    // Newer browsers answer with a promise, which must not pass for the effect's end.
    scroller.current?.scrollTo(start.current.x, start.current.y);
  }, []);
  return (
    <div onScroll={({ currentTarget }) => onScrollX?.(currentTarget.scrollLeft)} ref={scroller} style={styles.scroller}>
      <div style={{ ...styles.grid, gridTemplateColumns: `${axisWidth}px max-content` }}>
        <div style={{ ...styles.corner, backgroundColor: background }} />
        <div style={{ ...styles.head, backgroundColor: background }}>{head}</div>
        <div style={{ ...styles.axis, backgroundColor: background }}>{axis}</div>
        {children}
      </div>
    </div>
  );
}

/**
 * Rows pass under the head and columns under the axis, so both lie above the content, and the
 * corner above both.
 */
const styles = {
  axis: { left: 0, position: 'sticky', zIndex: 1 },
  corner: { left: 0, position: 'sticky', top: 0, zIndex: 3 },
  grid: { display: 'grid', width: 'max-content' },
  head: { display: 'flex', position: 'sticky', top: 0, zIndex: 2 },
  scroller: { flex: 1, minHeight: 0, overflow: 'auto', overscrollBehavior: 'contain' },
} as const satisfies Record<string, CSSProperties>;
