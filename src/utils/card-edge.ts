import { Platform, type ViewStyle } from 'react-native';

/** Of what lies over a page. Contrast themes of browsers take away its shade and shadow, and show this line instead. */
export const cardEdge: ViewStyle | undefined = Platform.select({
  default: undefined,
  web: { outlineColor: 'transparent', outlineStyle: 'solid', outlineWidth: 1 },
});
