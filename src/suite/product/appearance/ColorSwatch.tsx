import { View } from 'react-native';
import { useTheme } from '@/utils/theme';

interface Props {
  /** None leaves the swatch empty. */
  color: string | undefined;
  size: number;
}

/** Shows a colour where other rows have their icon. */
export function ColorSwatch({ color, size }: Props) {
  const { colors } = useTheme();
  const rim = { borderColor: colors.outlineVariant, borderRadius: size / 2, borderWidth: 1 };
  return <View style={[rim, { backgroundColor: color, height: size, width: size }]} />;
}
