import type { RefObject } from 'react';
import type { IntlShape } from 'react-intl';
import type { View } from 'react-native';
import { type ChoiceOptions, openChoice } from '@/platform/choice';
import { hideKeyboard } from '@/platform/keyboard';

interface Options extends Pick<ChoiceOptions, 'destructive' | 'disabled' | 'labels'> {
  /** A view that `collapsable={false}` keeps on phones. */
  anchor: RefObject<View | null>;
  intl: IntlShape;
}

/** A menu under the tapped icon; answers the place of the chosen line, or nothing. */
export async function openMenuAnchored({ anchor, intl, ...choice }: Options): Promise<number | undefined> {
  // What stands on the keyboard comes down with it.
  await hideKeyboard();
  const labelCancel = intl.formatMessage({ defaultMessage: 'Cancel' });
  return anchor.current ? openChoice({ ...choice, labelCancel }, anchor.current) : undefined;
}
