import { type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

interface Props {
  children: ReactNode;
  /** It was there before anything happened: only what it changes to is news. */
  isValue?: boolean;
}

/** Says a live text when it appears or changes, as browsers do by themselves. */
export function Spoken({ children, isValue = false }: Props) {
  const text = typeof children === 'string' || typeof children === 'number' ? String(children) : '';
  const known = useRef(isValue ? text : '');
  useEffect(() => {
    if (text === known.current) return;
    known.current = text;
    if (text && Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return null;
}
