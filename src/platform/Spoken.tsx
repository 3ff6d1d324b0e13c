import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Says a live text when it appears or changes, as other platforms do by themselves. */
export function Spoken({ children }: { children: ReactNode }) {
  const text = typeof children === 'string' ? children : '';
  useEffect(() => {
    if (text && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return null;
}
