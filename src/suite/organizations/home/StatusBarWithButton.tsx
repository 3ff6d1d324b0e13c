/*
 * Draws a card with a yellow message of at most two lines and an optional control after it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CardFilledAndroid, EDGE, getRowHeightByPlatform, StyledText } from '../../../components';
import { useTheme } from '../../../utils/theme';

/**
 * The card takes this as its minimum height, so a label that wraps can still make it taller.
 */
export const STATUS_BAR_HEIGHT = getRowHeightByPlatform({ android: 56, ios: 50 });

/** Says how something stands, and what can be done about it. */
export function StatusBarWithButton({ buttonRight, label }: { buttonRight?: ReactNode; label: string }) {
  const { colors } = useTheme();
  return (
    <CardFilledAndroid style={styles.bar}>
      <StyledText material="textAppearanceBodyMedium" numberOfLines={2} style={styles.label} styleColor={colors.yellow}>
        {label}
      </StyledText>
      {buttonRight}
    </CardFilledAndroid>
  );
}

/**
 * The label's `flex: 1` takes the width that is left, which keeps the control at the end of the
 * row.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    marginHorizontal: EDGE,
    marginVertical: 4,
    minHeight: STATUS_BAR_HEIGHT,
    paddingEnd: 4,
    paddingStart: EDGE,
  },
  label: { flex: 1 },
});
