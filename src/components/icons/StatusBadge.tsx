/*
 * Puts a dot in the given colour before its children, in one centred row; the dot doesn't shrink,
 * so a long status can't squash it.
 */
import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

interface Props {
  children: ReactNode;
  color: ColorValue;
}

/** A coloured dot before a status. */
export function StatusBadge({ children, color }: Props) {
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { borderRadius: 4, flexShrink: 0, height: 8, marginEnd: 4, width: 8 },
  row: { alignItems: 'center', flexDirection: 'row' },
});
