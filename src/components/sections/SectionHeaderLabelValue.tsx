/*
 * Shows a value in large type with an optional, quieter caption below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { COLUMN, EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

interface Props {
  /**
   * Without it the caption is left out altogether, so the gap of 4 does not appear either.
   */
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

/**
 * COLUMN is spread first, so the paddings and gap given here win over any it may hold.
 */
const styles = StyleSheet.create({
  block: { ...COLUMN, gap: 4, paddingHorizontal: EDGE, paddingVertical: 8 },
});
