/*
 * Draws a line one unit high in a muted theme colour, inset equally at both sides.
 */
import { View } from 'react-native';
import { useTheme } from '@/utils/theme';

export function SectionSeparator({ styleInsetHorizontal = 16 }: { styleInsetHorizontal?: number }) {
  const { colors } = useTheme();
  return <View style={{ backgroundColor: colors.surfaceVariant, height: 1, marginHorizontal: styleInsetHorizontal }} />;
}
