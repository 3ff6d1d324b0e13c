import { StyleSheet } from 'react-native';
import { KeyboardColumn } from '@/platform/keyboard';
import { BodyColumn, type BodyProps } from '../base/Body';

type Props = Pick<BodyProps, 'children' | 'style'>;

/** A column that doesn't scroll; its last child stays at the foot. */
export function PageBodySafeAreaViewColumn(props: Props) {
  return <BodyColumn {...props} />;
}

/** The same, and the last child, a composer, stays above the keyboard. */
export function PageBodyKeyboardAvoidingSafeAreaViewColumn(props: Props) {
  return (
    <KeyboardColumn style={styles.fill}>
      <BodyColumn {...props} />
    </KeyboardColumn>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, width: '100%' },
});
