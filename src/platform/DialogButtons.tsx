/*
 * Lays out one text button for each entry, in the order given, and leaves what a tap does to the
 * caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getFontStyle } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { DialogTouchable } from './DialogTouchable';

interface DialogButton {
  isDisabled?: boolean;
  /**
   * Also the React key, so no two buttons of one row may share it.
   */
  label: string;
  onTap: () => void;
}

/** The answers at the foot of a dialog. */
export function DialogButtons({ buttons }: { buttons: readonly DialogButton[] }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {buttons.map(({ isDisabled = false, label, onTap }) => (
        <DialogTouchable
          isDisabled={isDisabled}
          key={label}
          onPress={onTap}
          style={[styles.button, isDisabled && styles.disabled]}
        >
          <Text style={[styles.label, { color: colors.primary }]}>{label}</Text>
        </DialogTouchable>
      ))}
    </View>
  );
}

/**
 * Long labels wrap onto further lines, still aligned to the end, and short ones keep a target of
 * at least 48 by 48.
 */
const styles = StyleSheet.create({
  button: { borderRadius: 24, justifyContent: 'center', minHeight: 48, minWidth: 48, paddingHorizontal: 16 },
  disabled: { opacity: 0.38 },
  label: { ...getFontStyle('textAppearanceLabelLarge'), textAlign: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', paddingBottom: 12, paddingHorizontal: 16 },
});
