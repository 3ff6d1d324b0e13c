/*
 * Shows an error text in the error colour and lets screen readers announce it politely when it
 * changes.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useTheme } from '@/utils/theme';
import { EDGE, INDENT } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

interface Props {
  children?: ReactNode;
  isPaddingLeftAndroid?: boolean;
}

/** An error right under rows. */
export function SectionFooterError({ children, isPaddingLeftAndroid = false }: Props) {
  const { colors } = useTheme();
  return (
    <StyledText
      aria-live="polite"
      material="textAppearanceBodySmall"
      style={[styles.text, isPaddingLeftAndroid && Platform.OS !== 'ios' && styles.indent]}
      styleColor={colors.error}
    >
      {children}
    </StyledText>
  );
}

/**
 * The indent sets only the start: marginStart outranks marginHorizontal there, while the end keeps
 * EDGE. It applies everywhere but on iOS.
 */
const styles = StyleSheet.create({
  indent: { marginStart: INDENT },
  text: { marginHorizontal: EDGE, marginTop: 8 },
});
