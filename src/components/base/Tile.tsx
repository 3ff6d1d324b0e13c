/*
 * Shows a picture above a title and a subtitle, all inside one `Touchable`. The outer `View` takes
 * `style` and the remaining view properties, while the tap, the link and the spoken label belong
 * to the `Touchable` within.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '../../utils/theme';
import { CardImageWrapper } from '../layout/CardWrapper';
import { RADIUS } from '../layout/sizes';
import { RecordPicture } from '../media/RecordPicture';
import { StyledText } from '../texts/StyledText';
import { type TapHandler, Touchable } from './Touchable';

export interface TileProps extends ViewProps {
  alt?: string;
  href?: string;
  imageUrl?: string;
  onTap?: TapHandler;
  /**
   * Left out of the spoken label when empty, so a tile with only a title reads "Title" with no
   * comma after it.
   */
  subtitle?: string;
  title?: string;
}

interface Props extends TileProps {
  material: 'textAppearanceBodyMedium' | 'textAppearanceBodySmall';
  /**
   * A minimum, not a fixed height: larger letters can still stretch the tile. Spare height goes
   * between the two texts, as the content is spaced apart.
   */
  styleContentHeight: number;
}

/** A picture with two lines under it, touched as a whole. */
export function Tile({
  alt,
  href,
  imageUrl,
  material,
  onTap,
  style,
  styleContentHeight,
  subtitle,
  title,
  ...rest
}: Props) {
  const { colors } = useTheme();
  // Shared by both texts, so each is cut after one line and a long title can't push the subtitle
  // down.
  const line = { material, numberOfLines: 1 } as const;
  return (
    <View {...rest} style={style}>
      <Touchable
        accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
        href={href}
        onTap={onTap}
        style={styles.tile}
      >
        <CardImageWrapper style={styles.picture}>
          <RecordPicture alt={alt} id={title} url={imageUrl} />
        </CardImageWrapper>
        <View style={[styles.content, { minHeight: styleContentHeight }]}>
          <StyledText {...line} styleColor={colors.onBackground}>
            {title}
          </StyledText>
          <StyledText {...line} styleColor={colors.onSurfaceVariant}>
            {subtitle}
          </StyledText>
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'space-between', paddingHorizontal: 4, paddingVertical: 4 },
  picture: { borderRadius: RADIUS },
  tile: { borderRadius: RADIUS },
});
