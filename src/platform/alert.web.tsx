import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTheme, withOpacity } from '../utils/theme';
import type { AlertButton, AlertOptions } from './alert';
import { openDialog } from './dialog';

export { AlertHost } from './dialog';

const defaultButtons: readonly AlertButton[] = [{ label: 'OK' }];

export function showAlert({ buttons = defaultButtons, isCancelable = true, text, title }: AlertOptions) {
  openDialog((close) => <AlertCard buttons={buttons} close={close} text={text} title={title} />, {
    onDismiss: isCancelable ? () => undefined : undefined,
  });
}

interface AlertCardProps {
  buttons: readonly AlertButton[];
  close: () => void;
  text: string;
  title: string;
}

function AlertCard({ buttons, close, text, title }: AlertCardProps) {
  const { colors } = useTheme();
  return (
    <View aria-label={title} role="alertdialog" style={styles.card}>
      <Text role="heading" style={[styles.title, { color: colors.onSurface }]}>
        {title}
      </Text>
      <Text style={[styles.text, { color: colors.onSurfaceVariant }]}>{text}</Text>
      <View style={styles.buttons}>
        {buttons.map(({ label, onTap }) => (
          <Pressable
            key={label}
            onPress={() => {
              close();
              onTap?.();
            }}
            role="button"
            style={({ pressed }) => [styles.button, pressed && { backgroundColor: withOpacity(colors.onSurface, 0.1) }]}
          >
            <Text style={[styles.label, { color: colors.primary }]}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 24, justifyContent: 'center', minHeight: 48, minWidth: 48, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: 16 },
  card: { padding: 24, paddingBottom: 16 },
  label: { fontSize: 14, fontWeight: 500, lineHeight: 20, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, marginTop: 16 },
  title: { fontSize: 22, fontWeight: 500, lineHeight: 28 },
});
