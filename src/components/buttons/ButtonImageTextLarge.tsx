import { StyleSheet, View } from 'react-native';
import { CardWrapper } from '../layout/CardWrapper';
import { EDGE } from '../layout/sizes';
import { RecordPicture } from '../media/RecordPicture';
import { StyledText } from '../texts/StyledText';
import type { PictureTileProps } from './ButtonImageTextSmall';

const GAP = 2;
const PADDING = 14;

/** How high the card is at a width. Its texts grow with their scale, its picture doesn't. */
export const getImageTextLargeHeight = (width: number, fontScale: number) =>
  width / 2 + 2 * PADDING + GAP + 44 * fontScale;

/** A whole card: a picture over a name and a line about it. */
export function ButtonImageTextLarge({ id, imageUrl, subtitle, title, ...card }: PictureTileProps) {
  return (
    <CardWrapper {...card} accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}>
      <RecordPicture id={id} kind="offer" url={imageUrl} />
      <View style={styles.texts}>
        <StyledText material="textAppearanceTitleMedium" numberOfLines={1}>
          {title}
        </StyledText>
        <StyledText material="textAppearanceBodyMedium" numberOfLines={1}>
          {subtitle}
        </StyledText>
      </View>
    </CardWrapper>
  );
}

const styles = StyleSheet.create({ texts: { gap: GAP, paddingHorizontal: EDGE, paddingVertical: PADDING } });
