import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { COLUMN, INDENT } from '../layout/sizes';
import { useIndent } from './group-icons';

export interface IndentRowProps extends ViewProps {
  children?: ReactNode;
  isCentered?: boolean;
  /** The content starts where the text of rows with an icon does. */
  isPaddingLeftAndroid?: boolean;
  /** How far inside its box the content itself starts. */
  styleInset?: number;
  /** Around the wrapping content, inside the indent. */
  stylePadding?: Pick<ViewStyle, 'padding' | 'paddingHorizontal' | 'paddingVertical'>;
}

/** A row that wraps its children onto further lines. */
export function IndentRow({
  children,
  isCentered = false,
  isPaddingLeftAndroid = false,
  style,
  styleInset = 0,
  stylePadding,
  ...rest
}: IndentRowProps) {
  const isIndented = useIndent({ isPaddingLeftAndroid }) === INDENT;
  return (
    <View {...rest} style={[styles.row, style]}>
      {isIndented && <View style={{ flexShrink: 0, width: INDENT - styleInset }} />}
      <View style={[styles.content, isCentered && styles.centered, stylePadding]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  centered: { justifyContent: 'center' },
  content: { alignItems: 'center', flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  row: { ...COLUMN, alignItems: 'center', flexDirection: 'row' },
});
