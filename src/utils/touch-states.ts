import { Platform, type ViewStyle } from 'react-native';
import type { Theme } from './theme';

/**
 * Browsers draw it where the keyboard is; phones would draw it around everything. It lies inside, where no surrounding
 * cuts it off: what is `primary` itself takes the colour of its content.
 */
export const getFocusRing = ({ primary }: Pick<Theme['colors'], 'primary'>): ViewStyle | undefined =>
  Platform.OS === 'web' ? { outlineColor: primary, outlineOffset: -2, outlineWidth: 2 } : undefined;

/** Browsers draw what a mouse is over and what is pressed by a rule of the page, `public/index.html`. */
export const stateLayer: object = Platform.select({ default: {}, web: { dataSet: { touchable: '' } } });
