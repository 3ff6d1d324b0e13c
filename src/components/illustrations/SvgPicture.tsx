import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

export interface SvgPictureProps {
  height: number | '100%';
  style?: StyleProp<ViewStyle>;
  svg: string;
  width: number | '100%';
}

/** Draws SVG text; an ornament, so screen readers pass over it. */
export function SvgPicture({ svg, ...props }: SvgPictureProps) {
  return <SvgXml {...props} accessible={false} xml={svg} />;
}
