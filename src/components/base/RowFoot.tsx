import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/utils/theme';
import { EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';

/** The line between a row and the next one; it starts where the row's text does. */
export function Divider({ start }: { start: number }) {
  const { colors } = useTheme();
  return <View style={[styles.divider, { backgroundColor: colors.surfaceVariant, start }]} />;
}

interface NoteProps {
  children: ReactNode;
  id?: string;
  isError: boolean;
  start: number;
}

/** What a row says under itself: its help, or what is wrong with it. */
export function RowNote({ children, id, isError, start }: NoteProps) {
  const { colors } = useTheme();
  return (
    <StyledText
      aria-live={isError ? 'polite' : undefined}
      id={id}
      material="textAppearanceBodySmall"
      style={[styles.note, { marginStart: start }]}
      styleColor={isError ? colors.error : colors.onSurfaceVariant}
    >
      {children}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  divider: { bottom: 0, end: EDGE, height: 1, position: 'absolute' },
  note: { marginBottom: 12, marginEnd: EDGE },
});
