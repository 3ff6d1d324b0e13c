import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getFontStyle } from '../utils/fonts';
import { useTheme, withOpacity } from '../utils/theme';

interface DialogButton {
  isDisabled?: boolean;
  label: string;
  onTap: () => void;
}

/** The answers at the foot of a dialog. */
export function DialogButtons({ buttons }: { buttons: readonly DialogButton[] }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {buttons.map(({ isDisabled = false, label, onTap }) => (
        <Pressable
          aria-disabled={isDisabled}
          disabled={isDisabled}
          key={label}
          onPress={onTap}
          role="button"
          style={({ pressed }) => [
            styles.button,
            isDisabled && styles.disabled,
            pressed && { backgroundColor: withOpacity(colors.onSurface, 0.1) },
          ]}
        >
          <Text style={[styles.label, { color: colors.primary }]}>{label}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 24, justifyContent: 'center', minHeight: 48, minWidth: 48, paddingHorizontal: 16 },
  disabled: { opacity: 0.38 },
  label: { ...getFontStyle('textAppearanceLabelLarge'), textAlign: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', paddingBottom: 12, paddingHorizontal: 16 },
});
