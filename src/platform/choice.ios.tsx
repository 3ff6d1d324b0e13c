import { ActionSheetIOS, findNodeHandle, type View } from 'react-native';
import type { ChoiceOptions } from './choice';

/** The system's own sheet, which on iPads hangs from what was tapped. It shows no choice that holds now: see `SelectItems`. */
export function openChoice(
  { destructive = [], disabled = [], labelCancel, labels, title }: ChoiceOptions,
  source?: View,
): Promise<number | undefined> {
  return new Promise((resolve) => {
    ActionSheetIOS.showActionSheetWithOptions(
      {
        anchor: (source && findNodeHandle(source)) ?? undefined,
        cancelButtonIndex: labels.length,
        destructiveButtonIndex: [...destructive],
        disabledButtonIndices: [...disabled],
        options: [...labels, labelCancel],
        title,
      },
      (index) => resolve(index < labels.length ? index : undefined),
    );
  });
}
