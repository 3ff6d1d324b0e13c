/*
 * Places a small box with a pointer near a point of a chart. It first decides between above and
 * under, then measures the text, and shifts the box sideways to stay within the drawing while the
 * pointer keeps to the point.
 */
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme } from '@/utils/theme';
import { getTextWidth } from './text-width';

interface Props {
  /** The width of the drawing, which it doesn't leave. */
  chartWidth: number;
  /** How far it keeps from the point. */
  distance: number;
  text: string;
  x: number;
  y: number;
}

/**
 * Must match the size of the text's material, as the width is measured with it.
 */
const FONT_SIZE = 12;
const HEIGHT = 26;
const POINTER = 5;
const EDGE = 4;

/** Says what a point of a chart stands for, under it where there is no room above. */
export function Tooltip({ chartWidth, distance, text, x, y }: Props) {
  const { colors } = useTheme();
  // With a distance of 7, a point at 40 leaves 2 above the box, so it stays above; a point at 30
  // would put it at -8, so it goes under and starts at 42.
  const isUnder = y - distance - POINTER - HEIGHT < 0;
  const width = getTextWidth(text, FONT_SIZE) + 24;
  // In a drawing 300 wide, a box of 60 for a point at 10 starts at 4 instead of -20. The pointer's
  // own start is reckoned from this, so it moves against the shift.
  const start = Math.min(Math.max(EDGE, x - width / 2), chartWidth - width - EDGE);
  const top = isUnder ? y + distance + POINTER : y - distance - POINTER - HEIGHT;
  const surface = { backgroundColor: colors.background, borderColor: colors.outline };
  return (
    <View role="tooltip" style={[styles.box, surface, { start, top, width }]}>
      <View style={[styles.pointer, isUnder ? styles.up : styles.down, surface, { start: x - start - POINTER }]} />
      <StyledText material="textAppearanceBodySmall" maxFontSizeMultiplier={1} numberOfLines={1} style={styles.text}>
        {text}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: 8,
    borderWidth: 1,
    height: HEIGHT,
    justifyContent: 'center',
    pointerEvents: 'none',
    position: 'absolute',
  },
  down: { borderBottomWidth: 1, borderEndWidth: 1, bottom: -POINTER },
  pointer: { height: 8, position: 'absolute', transform: [{ rotate: '45deg' }], width: 8 },
  text: { fontWeight: '500' },
  up: { borderStartWidth: 1, borderTopWidth: 1, top: -POINTER },
});
