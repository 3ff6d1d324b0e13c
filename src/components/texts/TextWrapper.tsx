import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { IndentRow, type IndentRowProps } from '../base/IndentRow';
import { PaddedContext } from '../base/TextBlock';
import { COLUMN_MAX_WIDTH, EDGE } from '../layout/sizes';

/** A block around runs of text. */
export function TextWrapper({ style, ...rest }: Omit<IndentRowProps, 'isCentered' | 'stylePadding'>) {
  const isPadded = useContext(PaddedContext);
  return (
    <IndentRow
      {...rest}
      style={[styles.block, style]}
      stylePadding={{ paddingHorizontal: isPadded || rest.isPaddingLeftAndroid ? 0 : EDGE, paddingVertical: 4 }}
    />
  );
}

const styles = StyleSheet.create({ block: { alignSelf: 'center', maxWidth: COLUMN_MAX_WIDTH } });

export default TextWrapper;
