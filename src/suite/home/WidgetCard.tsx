/*
 * Lays out the card that most kinds of widget share: up to three lines of text at the start and a
 * door at the end, with the whole card as one button. The caller supplies finished texts, and the
 * card decides only on size, colour and cropping.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Door } from '@/components/illustrations/Door';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { EDGE, getMediaMobileMaxWidth } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';

/**
 * A minimum, not a fixed height. The product update card uses it too, so that the cards match.
 */
export const WIDGET_HEIGHT = 112;
/**
 * Leaves 16 free above the door in a card of the least height, as the card aligns it to the lower
 * edge.
 */
const DOOR_HEIGHT = 96;

interface Props {
  /** Of something that is going on. */
  isNow?: boolean;
  line1: string;
  /**
   * A node and not just a string, because a visit puts its code in bolder type within the
   * sentence.
   */
  line2?: ReactNode;
  line3?: string;
  onTap: () => void;
}

/** Something that needs attention soon, in three lines beside a door. */
export function WidgetCard({ isNow = false, line1, line2, line3, onTap }: Props) {
  const { colors } = useTheme();
  // Wide windows get a door of 168 with another scene, narrow ones 88, which leaves the lines more
  // room.
  const isWide = useWindowDimensions().width > getMediaMobileMaxWidth();
  // Shared defaults. Props written after the spread win, which is how the first line gets its
  // title style and the third its second row.
  const line = { material: 'textAppearanceBodyMedium', numberOfLines: 1 } as const;
  return (
    <CardWrapper onTap={onTap} style={styles.card}>
      <View style={styles.lines}>
        <StyledText {...line} material="textAppearanceTitleMedium">
          {line1}
        </StyledText>
        <StyledText {...line}>{line2}</StyledText>
        <StyledText {...line} numberOfLines={2} styleColor={isNow ? colors.green : undefined}>
          {line3}
        </StyledText>
      </View>
      <Door height={DOOR_HEIGHT} isStanding scene={isWide ? 'lounge' : 'nook'} width={isWide ? 168 : 88} />
    </CardWrapper>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    flexGrow: 1,
    gap: EDGE,
    minHeight: WIDGET_HEIGHT,
    paddingHorizontal: EDGE,
  },
  // The carousel's dots lie over the lower edge.
  lines: { alignSelf: 'flex-start', flex: 1, gap: 2, paddingBottom: 30, paddingTop: 14 },
});
