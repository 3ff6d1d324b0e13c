/*
 * Wraps its children in KeyboardStickyView, which moves them along with the on-screen keyboard.
 */
import type { ReactNode } from 'react';
import { KeyboardStickyView } from 'react-native-keyboard-controller';

/** Stands on the keyboard. */
export function KeyboardBar({ children }: { children: ReactNode }) {
  return <KeyboardStickyView>{children}</KeyboardStickyView>;
}
