/*
 * Draws a system symbol on iOS, hidden from screen readers, in the theme's primary colour unless
 * `color` is given.
 */
import { SymbolView } from 'expo-symbols';
import { useTheme } from '@/utils/theme';
import type { SystemSymbolProps } from './SystemSymbol';

export type { SystemSymbolName, SystemSymbolProps } from './SystemSymbol';

export function SystemSymbol({ color, name, size }: SystemSymbolProps) {
  const { colors } = useTheme();
  return <SymbolView aria-hidden name={name} size={size} tintColor={color ?? colors.primary} weight="semibold" />;
}
