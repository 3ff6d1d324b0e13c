/*
 * Draws warning and administrator icons in theme colours, with variants that keep a small gap from
 * the text before them.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { MaterialIcon } from './MaterialIcon';

interface Props {
  /**
   * Left out, a warning gets the 24 that `MaterialIcon` falls back to, while the administrator's
   * icon sets its own 22.
   */
  size?: number;
}

export function IconWarning({ size }: Props) {
  const { colors } = useTheme();
  return <MaterialIcon color={colors.yellow} name="warning" size={size} />;
}

export function IconWarningWithMarginLeft({ size }: Props) {
  return (
    <View style={styles.margin}>
      <IconWarning size={size} />
    </View>
  );
}

/** Stands after the name of an administrator. */
export function IconAdminWithMarginLeft({ size = 22 }: Props) {
  const { colors } = useTheme();
  return (
    <View style={styles.margin}>
      <MaterialIcon color={colors.primary} name="security" size={size} />
    </View>
  );
}

/**
 * Without `flexShrink: 0`, a long name in the same row could squeeze the icon.
 */
const styles = StyleSheet.create({ margin: { flexShrink: 0, marginStart: 4 } });
