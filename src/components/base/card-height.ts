import { createContext, useContext, useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewProps } from 'react-native';

/** For what scrolls in a card that is as high as what it holds: told how much the content is higher than its room. */
export const CardHeightContext = createContext<((missing: number) => void) | undefined>(undefined);

type SizeListeners = Pick<ScrollViewProps, 'onContentSizeChange' | 'onLayout'>;

/**
 * The properties of a `ScrollView` by which the card around it, if there is one, takes the height of its content.
 * Others who listen to its sizes are told as well.
 */
export function useCardHeight<Others extends SizeListeners>(others: Others) {
  const adjust = useContext(CardHeightContext);
  const sizes = useRef({ content: 0, room: 0 });
  if (!adjust) return { isInCard: false, listeners: others };
  const measure = (measured: Partial<typeof sizes.current>) => {
    const { content, room } = Object.assign(sizes.current, measured);
    if (content > 0 && room > 0 && content !== room) adjust(content - room);
  };
  const listeners = {
    ...others,
    onContentSizeChange: (width: number, height: number) => {
      measure({ content: Math.ceil(height) });
      others.onContentSizeChange?.(width, height);
    },
    onLayout: (event: LayoutChangeEvent) => {
      measure({ room: Math.ceil(event.nativeEvent.layout.height) });
      others.onLayout?.(event);
    },
  };
  return { isInCard: true, listeners };
}
