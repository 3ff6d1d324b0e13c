import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '@/utils/theme';
import { type TapHandler, Touchable } from '../base/Touchable';
import { RADIUS } from '../layout/sizes';
import { RecordPicture } from '../media/RecordPicture';
import { StyledText } from '../texts/StyledText';

export interface PictureTileProps extends Pick<ViewProps, 'style'> {
  href?: string;
  /** The record's: each keeps its own interior while it has no photo. */
  id?: string;
  imageUrl?: string | null;
  onTap?: TapHandler;
  subtitle?: string | null;
  title?: string;
}

const TEXT_GAP = 8;

/** How high the tile is at a width. Its texts grow with their scale, its picture doesn't. */
export const getImageTextSmallHeight = (width: number, fontScale: number) => width / 2 + TEXT_GAP + 36 * fontScale;

/** The tile of carousels: a bare picture with two lines under it. */
export function ButtonImageTextSmall({ href, id, imageUrl, onTap, style, subtitle, title }: PictureTileProps) {
  const { colors } = useTheme();
  return (
    <View style={style}>
      <Touchable
        accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
        href={href}
        onTap={onTap}
        style={styles.tile}
      >
        <View style={styles.picture}>
          <RecordPicture id={id} kind="offer" url={imageUrl} />
        </View>
        <StyledText material="textAppearanceTitleSmall" numberOfLines={1}>
          {title}
        </StyledText>
        <StyledText material="textAppearanceBodySmall" numberOfLines={1} styleColor={colors.onSurfaceVariant}>
          {subtitle}
        </StyledText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: RADIUS, marginBottom: TEXT_GAP, overflow: 'hidden' },
  tile: { borderRadius: RADIUS },
});
