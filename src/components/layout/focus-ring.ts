import { Platform, type ViewStyle } from 'react-native';
import type { Theme } from '../../utils/theme';

/**
 * Browsers draw it where the keyboard is; phones would draw it around everything. It lies inside, where no surrounding
 * cuts it off: what is `primary` itself takes the colour of its content.
 */
export const getFocusRing = ({ primary }: Pick<Theme['colors'], 'primary'>): ViewStyle | undefined =>
  Platform.OS === 'web' ? { outlineColor: primary, outlineOffset: -2, outlineWidth: 2 } : undefined;
