/*
 * Draws slices as a ring with their total in the middle and a legend beside or below it. ChartCell
 * supplies the width, and createRing turns it and the slices into arcs, labels and sizes that the
 * rest of Drawing only places. The whole chart is a single image to screen readers, so its inner
 * parts are hidden from them and one label carries the figures. The legend adds a value only where
 * the ring has no label for that slice.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, G, Path } from 'react-native-svg';
import { FONT_SCALE_LARGE } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { fontMaterialStyles, useFontScale } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import { ChartCell, type ChartProps } from './ChartGrid';
import { useFills } from './fills';
import { Legend } from './Legend';
import { createRing, LEGEND_WIDTH, type Slice } from './ring';

interface Props extends ChartProps {
  /**
   * Without it values are written as plain numbers.
   */
  formatValue?: (value: number) => string;
  /**
   * A slice's index is its place, which links its arc, label, fill and legend entry, so the list
   * must not be filtered before it is drawn.
   */
  slices: readonly Slice[];
}

/** Shares of a whole, which stands in the middle. */
export function PieChart({ description, label, size = 'small', ...rest }: Props) {
  return (
    <ChartCell description={description} label={label} size={size}>
      {(width) => <Drawing {...rest} label={label} width={width} />}
    </ChartCell>
  );
}

type DrawingProps = Omit<Props, 'description' | 'size'> & { width: number };

/**
 * The default also covers an explicit undefined, which RankingChart passes for figures that aren't
 * money.
 */
function Drawing({ formatValue = String, label, slices, width }: DrawingProps) {
  const { colors } = useTheme();
  const fills = useFills(slices.length);
  // Beside the ring large letters would break every word.
  const isLegendBelow = useFontScale() >= FONT_SCALE_LARGE;
  // The ring needs the size of the letters to find room for its labels, so it should be that of
  // the material which the labels are drawn with.
  const { fontSize } = fontMaterialStyles.textAppearanceBodySmall;
  const ring = createRing({ fontSize, formatValue, slices, width });
  const { center, inner, labels, radius, total } = ring;
  // The spoken list keeps slices of nought but skips those without a name. A lone number thus
  // reads as its title and total, with nothing after them.
  const figures = slices.flatMap(({ name, value }) => (name ? [`${name} ${formatValue(value)}`] : []));
  // The ring may label only some slices, so places are compared rather than positions in the list
  // of labels.
  const hasLabel = (place: number) => labels.some((each) => each.place === place);
  // If "Paid" is 3 and "Unpaid" is 0, and the ring labels neither, the legend says "Paid: 3" and
  // plain "Unpaid". A single slice gets no value either, because the total already shows it.
  // Nameless slices stay undefined to keep the places of the others.
  const names = slices.map(({ name, value }, place) =>
    name && value > 0 && slices.length > 1 && !hasLabel(place) ? `${name}: ${formatValue(value)}` : name,
  );
  // With no arcs a grey circle stands in for the ring. Its stroke runs along the middle of the
  // band: for radii of 60 and 40 it has a radius of 50 and a width of 20, and so covers just what
  // the arcs would.
  return (
    <View
      accessible
      aria-label={[`${label}: ${total}`, ...figures].join(', ')}
      role="img"
      style={[styles.chart, !isLegendBelow && styles.row, { minHeight: ring.height }]}
    >
      <View aria-hidden style={{ height: ring.height, width: ring.width }}>
        <Svg height={ring.height} width={ring.width}>
          <Defs>{fills.patterns}</Defs>
          {ring.arcs.length === 0 && (
            <Circle
              cx={center.x}
              cy={center.y}
              fill="none"
              r={(radius + inner) / 2}
              stroke={colors.surfaceVariant}
              strokeWidth={radius - inner}
            />
          )}
          <G transform={`translate(${center.x} ${center.y})`}>
            {ring.arcs.map(({ path, place }) => (
              <Path d={path} fill={fills.getFill(place)} key={place} />
            ))}
          </G>
        </Svg>
        {labels.map(({ place, text, width: labelWidth, x, y }) => (
          <StyledText
            key={place}
            material="textAppearanceBodySmall"
            maxFontSizeMultiplier={1}
            numberOfLines={1}
            style={[styles.label, { start: x - labelWidth / 2, top: y - 8, width: labelWidth }]}
            styleColor={colors.onSurfaceVariant}
          >
            {text}
          </StyledText>
        ))}
        <View style={[styles.middle, { height: ring.height, width: 2 * center.x }]}>
          <StyledText
            material="textAppearanceTitleLarge"
            maxFontSizeMultiplier={1}
            numberOfLines={1}
            style={{ fontSize: ring.totalFontSize, lineHeight: 1.25 * ring.totalFontSize }}
          >
            {total}
          </StyledText>
        </View>
      </View>
      {names.some(Boolean) && (
        <View style={!isLegendBelow && styles.legend}>
          <Legend isColumn={!isLegendBelow} names={names} />
        </View>
      )}
    </View>
  );
}

/**
 * The middle is as wide as twice the ring's centre, which centres the total on the ring even if
 * the drawing is wider.
 */
const styles = StyleSheet.create({
  chart: { alignItems: 'center', justifyContent: 'center' },
  label: { position: 'absolute', textAlign: 'center' },
  legend: { paddingEnd: 12, width: LEGEND_WIDTH },
  middle: { alignItems: 'center', justifyContent: 'center', position: 'absolute' },
  row: { flexDirection: 'row' },
});
