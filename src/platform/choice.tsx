/*
 * Lets the person pick one of a few lines in a dialog that the app draws itself. `openChoice`
 * first measures the tapped view, if it gets one, and then opens a `ChoiceCard`: a menu at that
 * frame, or else a card with a cancel button. The promise answers with the line's index, or with
 * undefined after cancelling or dismissing.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { movedByKeys } from './arrow-keys';
import { DialogButtons } from './DialogButtons';
import type { Frame } from './DialogCard';
import { DialogTouchable } from './DialogTouchable';
import { openDialog } from './dialog';
import { pressedBySpace } from './press-keys';

export interface ChoiceOptions {
  /** The places of the lines that delete something. */
  destructive?: readonly number[];
  /** The places of the lines that can't be chosen now. */
  disabled?: readonly number[];
  /** A menu under what was tapped has no such button, except on iOS: it is left by a tap outside it. */
  labelCancel: string;
  /**
   * The texts also serve as React keys, so no two lines may read the same.
   */
  labels: readonly string[];
  /** The place of the one that holds now, or -1: with it the lines show which one that is. */
  selected?: number;
  title?: string;
}

/** Lets the person choose one of a few lines; answers its place, or nothing when none was chosen. */
export async function openChoice(options: ChoiceOptions, source?: View): Promise<number | undefined> {
  // The frame has to be known before the dialog opens, as it is passed along only then. Without a
  // source nothing is awaited, and the dialog opens within the call itself.
  const anchor = source && (await measure(source));
  return new Promise((resolve) => {
    openDialog(
      (close) => (
        <ChoiceCard
          {...options}
          isMenu={anchor !== undefined}
          onChoice={(index) => {
            // `close` takes the dialog away without calling `onDismiss`, so the answer must be
            // given separately in the next step.
            close();
            resolve(index);
          }}
        />
      ),
      { anchor, onDismiss: () => resolve(undefined) },
    );
  });
}

/**
 * Wraps the callback in a promise. The frame is in the window's coordinates, because the dialog
 * lies over the whole window and not inside the view's parent.
 */
function measure(view: View): Promise<Frame> {
  return new Promise((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ height, width, x, y }));
  });
}

interface CardProps extends ChoiceOptions {
  isMenu: boolean;
  /**
   * Called without an index when the person cancels.
   */
  onChoice: (index?: number) => void;
}

function ChoiceCard({
  destructive = [],
  disabled = [],
  isMenu,
  labelCancel,
  labels,
  onChoice,
  selected,
  title,
}: CardProps) {
  const { colors } = useTheme();
  // Compares with undefined because 0 is a valid place and -1 means that no line holds yet; both
  // still make the list a radio group. With `selected` 1 and three labels, the second line alone
  // is checked.
  const hasSelected = selected !== undefined;
  return (
    <>
      {title && (
        <Text role="heading" style={[styles.title, { color: colors.onSurface }]}>
          {title}
        </Text>
      )}
      <ScrollView aria-label={title} role={hasSelected ? 'radiogroup' : 'menu'} style={styles.list} {...movedUpAndDown}>
        {labels.map((label, index) => (
          <DialogTouchable
            {...pressedBySpace}
            aria-checked={hasSelected ? index === selected : undefined}
            isDisabled={disabled.includes(index)}
            key={label}
            onPress={() => onChoice(index)}
            role={hasSelected ? 'radio' : 'menuitem'}
            style={[styles.item, disabled.includes(index) && styles.disabled]}
          >
            {hasSelected && <RadioMark isChecked={index === selected} />}
            <Text style={[styles.label, { color: destructive.includes(index) ? colors.error : colors.onSurface }]}>
              {label}
            </Text>
          </DialogTouchable>
        ))}
      </ScrollView>
      {!isMenu && <DialogButtons buttons={[{ label: labelCancel, onTap: () => onChoice() }]} />}
    </>
  );
}

/**
 * The ring is there in both states, so the labels stay aligned; only the dot comes and goes.
 */
function RadioMark({ isChecked }: { isChecked: boolean }) {
  const { colors } = useTheme();
  const color = isChecked ? colors.primary : colors.onSurfaceVariant;
  return (
    <View style={[styles.ring, { borderColor: color }]}>
      {isChecked && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  );
}

/**
 * Down goes one stop on and up one back, passing over lines marked as disabled. At either end the
 * focus stays where it is. On phones this is undefined, and spreading it adds nothing.
 */
const movedUpAndDown = movedByKeys({ ArrowDown: 1, ArrowUp: -1 });

const styles = StyleSheet.create({
  disabled: { opacity: 0.38 },
  dot: { borderRadius: 5, height: 10, width: 10 },
  item: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 24,
    paddingVertical: 8,
  },
  label: { ...getFontStyle('textAppearanceBodyLarge'), flexShrink: 1 },
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 8 },
  ring: { alignItems: 'center', borderRadius: 10, borderWidth: 2, height: 20, justifyContent: 'center', width: 20 },
  title: { ...getFontStyle('textAppearanceTitleLarge'), padding: 24, paddingBottom: 8 },
});
