import { View } from 'react-native';
import type { SvgPictureProps } from './SvgPicture';

/** The browser draws SVG by itself, without the drawing library. */
export function SvgPicture({ height, style, svg, width, ...props }: SvgPictureProps) {
  return (
    <View {...props} style={[style, { height, width }]}>
      <img alt="" height={height} src={`data:image/svg+xml,${encodeURIComponent(svg)}`} width={width} />
    </View>
  );
}
