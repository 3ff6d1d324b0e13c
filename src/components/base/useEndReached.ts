import { useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

/** Says that the end of what scrolls has come within one visible length: once, until there is more or it was left. */
export function useEndReached(
  onEndReached: (() => void) | undefined,
): Pick<ScrollViewProps, 'onContentSizeChange' | 'onLayout' | 'onScroll' | 'scrollEventThrottle'> {
  const sizes = useRef({ content: 0, top: 0, view: 0 });
  const isNear = useRef(false);
  if (!onEndReached) return {};

  const update = (part: Partial<(typeof sizes)['current']>) => {
    const hasGrown = part.content !== undefined && part.content > sizes.current.content;
    sizes.current = { ...sizes.current, ...part };
    const { content, top, view } = sizes.current;
    const wasNear = isNear.current && !hasGrown;
    isNear.current = content > 0 && view > 0 && top + 2 * view >= content;
    if (isNear.current && !wasNear) onEndReached();
  };
  return {
    onContentSizeChange: (_, content) => update({ content }),
    onLayout: ({ nativeEvent }) => update({ view: nativeEvent.layout.height }),
    onScroll: ({ nativeEvent }) => update({ top: nativeEvent.contentOffset.y }),
    scrollEventThrottle: 100,
  };
}
