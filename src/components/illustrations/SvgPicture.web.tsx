import { View } from 'react-native';
import type { SvgPictureProps } from './SvgPicture';

/** The browser draws SVG by itself, without the drawing library. */
export function SvgPicture({ height, style, svg, width, ...props }: SvgPictureProps) {
  return (
    <View {...props} style={[style, { height, width }]}>
      <img
        alt=""
        src={`data:image/svg+xml,${encodeURIComponent(svg)}`}
        style={{ height: '100%', objectFit: 'cover', width: '100%' }}
      />
    </View>
  );
}
