import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useTheme, withOpacity } from '../utils/theme';
import { DialogButtons } from './DialogButtons';
import { type Frame, openDialog } from './dialog';

export interface ChoiceOptions {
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

function ChoiceCard({ labelCancel, labels, onChoice, title }: CardProps) {
  const { colors } = useTheme();
  return (
    <>
      {title && (
        <Text role="heading" style={[styles.title, { color: colors.onSurface }]}>
          {title}
        </Text>
      )}
      <ScrollView role="menu" style={styles.list}>
        {labels.map((label, index) => (
          <Pressable
            key={label}
            onPress={() => onChoice(index)}
            role="menuitem"
            style={({ pressed }) => [styles.item, pressed && { backgroundColor: withOpacity(colors.onSurface, 0.1) }]}
          >
            <Text style={[styles.label, { color: colors.onSurface }]}>{label}</Text>
          </Pressable>
        ))}
      </ScrollView>
      {labelCancel && <DialogButtons buttons={[{ label: labelCancel, onTap: () => onChoice() }]} />}
    </>
  );
}

const styles = StyleSheet.create({
  item: { justifyContent: 'center', minHeight: 48, paddingHorizontal: 24, paddingVertical: 8 },
  label: { fontSize: 16, lineHeight: 24 },
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 8 },
  title: { fontSize: 22, fontWeight: 500, lineHeight: 28, padding: 24, paddingBottom: 8 },
});
