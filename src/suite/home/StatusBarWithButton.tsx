/*
 * Draws a one-row notice with an optional button and exports the height it takes up, so that lists
 * can reckon with it before it is drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CardFilledAndroid } from '@/components/layout/CardWrapper';
import { EDGE, getRowHeightByPlatform } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';

/**
 * Used both in the exported height and in the style, which keeps the two equal.
 */
const MARGIN = 4;
/** With the space around it. */
export const STATUS_BAR_HEIGHT = getRowHeightByPlatform({ android: 56, ios: 50 }) + 2 * MARGIN;

/** Says how something stands, and what can be done about it. */
export function StatusBarWithButton({ buttonRight, label }: { buttonRight?: ReactNode; label: string }) {
  const { colors } = useTheme();
  // The margins are taken off after scaling, as the style adds them again. With a row of 56 and a
  // font scale of 1.5: 64 * 1.5 - 8 = 88, and 96 with margins. Scales below 1 count as 1.
  const minHeight = STATUS_BAR_HEIGHT * Math.max(1, useFontScale()) - 2 * MARGIN;
  return (
    <CardFilledAndroid style={[styles.bar, { minHeight }]}>
      <StyledText material="textAppearanceBodyMedium" numberOfLines={2} style={styles.label} styleColor={colors.yellow}>
        {label}
      </StyledText>
      {buttonRight}
    </CardFilledAndroid>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    marginHorizontal: EDGE,
    marginVertical: MARGIN,
    paddingEnd: 4,
    paddingStart: EDGE,
  },
  label: { flex: 1 },
});
