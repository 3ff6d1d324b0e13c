import { Fragment, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type { KeyboardScrollViewProps } from './keyboard';

// A browser makes room for its keyboard, and keeps the focused field in sight by itself.
export { Fragment as KeyboardFoot, View as KeyboardColumn };

export function KeyboardProvider({ children }: { children: ReactNode }) {
  return children;
}

export function KeyboardScrollView({ footHeight: _, ...rest }: KeyboardScrollViewProps) {
  return <ScrollView {...rest} />;
}

// A dialog takes the focus, and gives it back when it closes.
export const hideKeyboard = async () => undefined;

export function focusNextField() {
  const fields = [...document.querySelectorAll<HTMLElement>('input:enabled, textarea:enabled')];
  const shown = fields.filter((field) => field.offsetParent !== null);
  const focused = shown.findIndex((field) => field.matches(':focus'));
  if (focused >= 0) shown[focused + 1]?.focus();
}

/** A tap on the bar leaves the focus in the text. */
export function KeyboardBar({ children }: { children: ReactNode }) {
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only keeps a tap from moving the focus.
    <div onMouseDown={(event) => event.preventDefault()}>{children}</div>
  );
}
