import { type DimensionValue, Image, type ImageProps, type ImageStyle, type StyleProp } from 'react-native';
import { useTheme } from '@/utils/theme';

export interface ImageByUrlProps {
  alt?: string;
  resizeMode?: ImageProps['resizeMode'];
  style?: StyleProp<ImageStyle>;
  /** Width by height; in place of `styleHeight`. */
  styleAspectRatio?: number;
  styleHeight?: DimensionValue;
  styleWidth?: DimensionValue;
  /** A web address, or the picture itself as a data URL. */
  url: string;
}

/** A picture that fills its box; until it has loaded, a calm tint stands there. */
export function ImageByUrl({
  alt,
  resizeMode = 'cover',
  style,
  styleAspectRatio,
  styleHeight,
  styleWidth = '100%',
  url,
}: ImageByUrlProps) {
  const { colors } = useTheme();
  return (
    <Image
      accessibilityLabel={alt}
      accessible={Boolean(alt)}
      resizeMode={resizeMode}
      source={{ uri: url }}
      style={[
        {
          aspectRatio: styleAspectRatio,
          backgroundColor: colors.surfaceVariant,
          height: styleHeight,
          width: styleWidth,
        },
        style,
      ]}
    />
  );
}
