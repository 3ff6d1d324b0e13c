import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardColumn } from '../../platform/keyboard';
import { BodyColumn, type BodyProps } from '../base/Body';
import { EDGE } from '../layout/sizes';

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

interface SlotProps {
  children?: ReactNode;
}

/** A column around a page's sections inside a scrolling body. */
export function PageContentWrapper({ children }: SlotProps) {
  return <View style={styles.content}>{children}</View>;
}

/** The foot of a column body. */
export function PageBodyFooter({ children }: SlotProps) {
  return <View style={styles.footer}>{children}</View>;
}

const styles = StyleSheet.create({
  content: { width: '100%' },
  fill: { flex: 1, width: '100%' },
  footer: { padding: EDGE, width: '100%' },
});
