import type { KeyboardEvent } from 'react';
import { type GestureResponderEvent, Platform } from 'react-native';

/** The properties of what a key presses in a browser. Links and buttons know their keys by themselves. */
function getPressedBy(pressKey: string) {
  if (Platform.OS !== 'web') return undefined;
  return {
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      const { currentTarget, key, repeat, target } = event;
      if (key !== pressKey || target !== currentTarget || currentTarget.matches('a, button')) return;
      // The space bar would also scroll the page.
      event.preventDefault();
      if (!repeat) currentTarget.click();
    },
  };
}

/** With one of these keys held, a browser opens a link in a tab of its own. */
export function isForNewTab({ nativeEvent }: GestureResponderEvent): boolean {
  const { ctrlKey, metaKey, shiftKey } = nativeEvent as unknown as MouseEvent;
  return ctrlKey || metaKey || shiftKey;
}

export const pressedByEnter = getPressedBy('Enter');
export const pressedBySpace = getPressedBy(' ');
