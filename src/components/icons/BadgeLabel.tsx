/*
 * Draws a small pill in the theme's error colour around a number or word, with the caller's
 * `style` applied last so that it can override the badge's own colour and measures.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '@/utils/theme';
import { StyledText } from '../texts/StyledText';

interface Props extends Pick<ViewProps, 'style'> {
  label: number | string;
}

/** A number or a word that asks for attention. */
export function BadgeLabel({ label, style }: Props) {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors.error }, style]}>
      <StyledText
        material="textAppearanceLabelSmall"
        maxFontSizeMultiplier={1.3}
        numberOfLines={1}
        styleColor={colors.onError}
      >
        {label}
      </StyledText>
    </View>
  );
}

/**
 * The radius is half the minimum height: one digit gives a 20 by 20 circle, and longer text widens
 * it into a pill.
 */
const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    borderRadius: 10,
    flexShrink: 0,
    justifyContent: 'center',
    minHeight: 20,
    minWidth: 20,
    paddingHorizontal: 6,
  },
});
