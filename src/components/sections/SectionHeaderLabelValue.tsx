import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../utils/theme';
import { StyledText } from '../base/StyledText';
import { COLUMN_MAX_WIDTH, EDGE } from '../layout/sizes';

interface Props {
  label?: ReactNode;
  value: ReactNode;
}

/** A large amount at the head of a body, with a caption. */
export function SectionHeaderLabelValue({ label, value }: Props) {
  const { colors } = useTheme();
  return (
    <View style={styles.block}>
      <StyledText material="textAppearanceHeadlineLarge">{value}</StyledText>
      {label && (
        <StyledText material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant}>
          {label}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignSelf: 'center',
    gap: 4,
    maxWidth: COLUMN_MAX_WIDTH,
    paddingHorizontal: EDGE,
    paddingVertical: 8,
    width: '100%',
  },
});
