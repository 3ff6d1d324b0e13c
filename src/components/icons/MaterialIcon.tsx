import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { useTheme } from '../../utils/theme';

export type MaterialIconName = ComponentProps<typeof MaterialIcons>['name'];

interface Props {
  color?: string;
  name: MaterialIconName;
  size?: number;
}

export function MaterialIcon({ color, name, size = 24 }: Props) {
  const { colors } = useTheme();
  return <MaterialIcons color={color ?? colors.onSurface} name={name} size={size} />;
}

export default MaterialIcon;
