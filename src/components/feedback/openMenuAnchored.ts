import type { RefObject } from 'react';
import type { View } from 'react-native';
import { type ChoiceOptions, openChoice } from '@/platform/choice';
import type { Frame } from '@/platform/DialogCard';
import { hideKeyboard } from '@/platform/keyboard';

interface Options extends Pick<ChoiceOptions, 'destructive' | 'disabled' | 'labels'> {
  anchor: RefObject<View | null>;
}

function measure(view: View): Promise<Frame> {
  return new Promise((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ height, width, x, y }));
  });
}

/** A menu under the tapped icon; answers the place of the chosen line, or nothing. */
export async function openMenuAnchored({ anchor, ...choice }: Options): Promise<number | undefined> {
  // What stands on the keyboard comes down with it.
  await hideKeyboard();
  return anchor.current ? openChoice(choice, await measure(anchor.current)) : undefined;
}
