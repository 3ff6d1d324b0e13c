import { ScrollView, StyleSheet, Text } from 'react-native';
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
  /** Without it the choice is left by a tap outside it. */
  labelCancel?: string;
  labels: readonly string[];
  title?: string;
}

interface CardProps extends ChoiceOptions {
  onChoice: (index?: number) => void;
}

/** Lets the person choose one of a few lines; answers its place, or nothing when none was chosen. */
export function openChoice(options: ChoiceOptions, anchor?: Frame): Promise<number | undefined> {
  return new Promise((resolve) => {
    openDialog(
      (close) => (
        <ChoiceCard
          {...options}
          onChoice={(index) => {
            close();
            resolve(index);
          }}
        />
      ),
      { anchor, onDismiss: () => resolve(undefined) },
    );
  });
}

function ChoiceCard({ destructive = [], disabled = [], labelCancel, labels, onChoice, title }: CardProps) {
  const { colors } = useTheme();
  return (
    <>
      {title && (
        <Text role="heading" style={[styles.title, { color: colors.onSurface }]}>
          {title}
        </Text>
      )}
      <ScrollView aria-label={title} role="menu" style={styles.list} {...movedUpAndDown}>
        {labels.map((label, index) => (
          <DialogTouchable
            {...pressedBySpace}
            isDisabled={disabled.includes(index)}
            key={label}
            onPress={() => onChoice(index)}
            role="menuitem"
            style={[styles.item, disabled.includes(index) && styles.disabled]}
          >
            <Text style={[styles.label, { color: destructive.includes(index) ? colors.error : colors.onSurface }]}>
              {label}
            </Text>
          </DialogTouchable>
        ))}
      </ScrollView>
      {labelCancel && <DialogButtons buttons={[{ label: labelCancel, onTap: () => onChoice() }]} />}
    </>
  );
}

const movedUpAndDown = movedByKeys({ ArrowDown: 1, ArrowUp: -1 });

const styles = StyleSheet.create({
  disabled: { opacity: 0.38 },
  item: { justifyContent: 'center', minHeight: 48, paddingHorizontal: 24, paddingVertical: 8 },
  label: getFontStyle('textAppearanceBodyLarge'),
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 8 },
  title: { ...getFontStyle('textAppearanceTitleLarge'), padding: 24, paddingBottom: 8 },
});
