import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import type { ColorValue } from 'react-native';
import { useTheme } from '@/utils/theme';

export type MaterialIconName = ComponentProps<typeof MaterialIcons>['name'];

export interface MaterialIconProps {
  color?: ColorValue;
  name: MaterialIconName;
  size?: number;
}

/** For the app's start: the icons come while it draws its first screen, and take nothing from its scripts before. */
export const loadIcons = () => MaterialIcons.loadFont().catch(() => undefined);

/** A glyph that screen readers pass over: what it stands beside, or its button, says it in words. */
export function MaterialIcon({ color, name, size = 24 }: MaterialIconProps) {
  const { colors } = useTheme();
  return (
    <MaterialIcons allowFontScaling={false} aria-hidden color={color ?? colors.onSurface} name={name} size={size} />
  );
}
