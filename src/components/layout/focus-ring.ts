import { Platform, type ViewStyle } from 'react-native';
import type { Theme } from '../../utils/theme';

/** Browsers draw it around what the keyboard is on; phones would draw it around everything. */
export const getFocusRing = ({ primary }: Theme['colors']): ViewStyle | undefined =>
  Platform.OS === 'web' ? { outlineColor: primary, outlineOffset: 2, outlineWidth: 2 } : undefined;
