import { StyleSheet, Text } from 'react-native';
import { useTheme } from '@/utils/theme';
import { MaterialIcon } from '../icons/MaterialIcon';

/** A small tick, inside the text of a name, after what has just been saved. */
export function SavedMark() {
  const { colors } = useTheme();
  return (
    <Text aria-hidden style={styles.mark}>
      {'  '}
      <MaterialIcon color={colors.green} name="check" size={16} />
    </Text>
  );
}

// Lower than any name, so that no row grows while it shows.
const styles = StyleSheet.create({ mark: { lineHeight: 12, verticalAlign: 'middle' } });
