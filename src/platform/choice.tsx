import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTheme, withOpacity } from '../utils/theme';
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
          <Line color={colors.onSurface} key={label} label={label} onTap={() => onChoice(index)} role="menuitem" />
        ))}
      </ScrollView>
      {labelCancel && (
        <View style={styles.footer}>
          <Line color={colors.primary} label={labelCancel} onTap={() => onChoice()} role="button" />
        </View>
      )}
    </>
  );
}

interface LineProps {
  color: string;
  label: string;
  onTap: () => void;
  role: 'button' | 'menuitem';
}

function Line({ color, label, onTap, role }: LineProps) {
  return (
    <Pressable
      onPress={onTap}
      role={role}
      style={({ pressed }) => [
        role === 'button' ? styles.button : styles.item,
        pressed && { backgroundColor: withOpacity(color, 0.1) },
      ]}
    >
      <Text style={[role === 'button' ? styles.buttonLabel : styles.itemLabel, { color }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 24, justifyContent: 'center', minHeight: 48, paddingHorizontal: 16 },
  buttonLabel: { fontSize: 14, fontWeight: 500, lineHeight: 20 },
  footer: { alignItems: 'flex-end', paddingBottom: 12, paddingHorizontal: 16 },
  item: { justifyContent: 'center', minHeight: 48, paddingHorizontal: 24, paddingVertical: 8 },
  itemLabel: { fontSize: 16, lineHeight: 24 },
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 8 },
  title: { fontSize: 22, fontWeight: 500, lineHeight: 28, padding: 24, paddingBottom: 8 },
});
