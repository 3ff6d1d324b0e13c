import { type ReactNode, useContext } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FixedHeightContext } from '../base/fixed-height';
import { EDGE, INDENT } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

interface Props {
  buttonRight?: ReactNode;
  isPaddingLeftAndroid?: boolean;
  /** Stands right under something that belongs to it, such as the choice of a day. */
  isFirst?: boolean;
  label?: string;
}

/** The title above a block that takes the whole width, with something at its end. */
export function SectionHeader({ buttonRight, isFirst = false, isPaddingLeftAndroid = false, label }: Props) {
  const isOneLine = useContext(FixedHeightContext);
  return (
    <View
      style={[
        styles.row,
        isFirst && styles.first,
        isOneLine && styles.oneLine,
        isPaddingLeftAndroid && Platform.OS !== 'ios' && styles.indent,
      ]}
    >
      <StyledText
        material="textAppearanceTitleLarge"
        numberOfLines={isOneLine ? 1 : undefined}
        role="heading"
        style={styles.label}
      >
        {label}
      </StyledText>
      {buttonRight && <View style={styles.button}>{buttonRight}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  // The text of the button, not its touch area, stands at the edge.
  button: { marginHorizontal: -12 },
  first: { marginTop: 8 },
  indent: { paddingStart: INDENT },
  label: { flexShrink: 1 },
  oneLine: { flexWrap: 'nowrap' },
  row: {
    alignItems: 'center',
    columnGap: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginBottom: 8,
    marginTop: 24,
    paddingHorizontal: EDGE,
    width: '100%',
  },
});
