import { StyleSheet } from 'react-native';
import { KeyboardColumn } from '@/platform/keyboard';
import { BodyColumn, type ColumnProps } from '../base/Body';

/** A column that doesn't scroll; its last child stays at the foot. */
export function PageBodySafeAreaViewColumn(props: ColumnProps) {
  return <BodyColumn {...props} />;
}

/** The same, and the last child, a composer, stays above the keyboard. */
export function PageBodyKeyboardAvoidingSafeAreaViewColumn(props: ColumnProps) {
  return (
    <KeyboardColumn style={styles.fill}>
      <BodyColumn {...props} />
    </KeyboardColumn>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, width: '100%' },
});
