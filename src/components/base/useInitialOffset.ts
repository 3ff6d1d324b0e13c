import { useLayoutEffect, useRef, useState } from 'react';
import { Platform, type ScrollView, useWindowDimensions } from 'react-native';

/** The properties of a `ScrollView` in which this position is in view from the start. */
export function useInitialOffset(position: number, contentHeight: number) {
  const { height } = useWindowDimensions();
  // Only iOS would scroll past the end.
  const end = Platform.OS === 'ios' ? contentHeight - height : contentHeight;
  const [contentOffset] = useState({ x: 0, y: Math.max(0, Math.min(position - height / 3, end)) });
  const ref = useRef<ScrollView>(null);
  useLayoutEffect(() => {
    // Browsers know no `contentOffset`.
    if (Platform.OS === 'web' && contentOffset.y > 0) ref.current?.scrollTo({ ...contentOffset, animated: false });
  }, [contentOffset]);
  return { contentOffset, ref };
}
