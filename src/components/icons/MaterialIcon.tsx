import fontFile from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf';
import characters from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialIcons.json';
import { useEffect } from 'react';
import { type ColorValue, Platform, Text } from 'react-native';
import { loadFont } from '@/platform/fonts';
import { createLiveValue } from '@/platform/live-value';
import { useTheme } from '@/utils/theme';

export type MaterialIconName = keyof typeof characters;

export interface MaterialIconProps {
  color?: ColorValue;
  name: MaterialIconName;
  size?: number;
}

/** What opens a menu. */
export const MENU_ICON: MaterialIconName = Platform.OS === 'ios' ? 'more-horiz' : 'more-vert';

const fontFamily = 'material';
const isFontThere = createLiveValue(false);
let isLoading = false;

/** For the app's start: the icons come while it draws its first screen, and take nothing from its scripts before. */
export async function loadIcons() {
  if (isLoading || isFontThere.get()) return;
  isLoading = true;
  const hasCome = await loadFont(fontFamily, fontFile).then(
    () => true,
    () => false,
  );
  isLoading = false;
  isFontThere.set(hasCome);
}

/** A glyph that screen readers pass over: what it stands beside, or its button, says it in words. */
export function MaterialIcon({ color, name, size = 24 }: MaterialIconProps) {
  const { colors } = useTheme();
  const isThere = isFontThere.useValue();
  // On a weak line it may not have come with the first icons.
  useEffect(() => void loadIcons(), []);
  return (
    <Text
      allowFontScaling={false}
      aria-hidden
      selectable={false}
      style={{ color: color ?? colors.onSurface, fontFamily, fontSize: size }}
    >
      {isThere && name in characters && String.fromCodePoint(characters[name])}
    </Text>
  );
}
