/*
 * Draws series over ticks as bars or areas, with axes, a legend and a tooltip. ChartCell tells
 * Drawing its width, from which createPlot works out the geometry that the grid, marks, labels and
 * Figures all share. Figures keeps track of the point that somebody has chosen and hands it back
 * to Drawing, which looks up its mark and places the dot and tooltip there.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Defs } from 'react-native-svg';
import { fontMaterialStyles } from '@/utils/fonts';
import { useTheme } from '@/utils/theme';
import type { Tick } from '../types';
import { AxisLabels, GridLines } from './Axes';
import { ChartCell, type ChartProps } from './ChartGrid';
import { Figures } from './Figures';
import { useFills } from './fills';
import { Legend } from './Legend';
import { Areas, Bars } from './Marks';
import { createPlot, placeLabels, type Series } from './plot';
import { Tooltip } from './Tooltip';

interface Props extends ChartProps {
  /**
   * Serves the plot, the spoken text and the tooltip, so that a value reads the same in each.
   */
  formatValue: (value: number) => string;
  /** What a tick stands for, in words. */
  getTickLabel: (tick: number) => string;
  /**
   * Both kinds of areas are drawn by Areas; what sets them apart is left to createPlot.
   */
  kind: 'areas' | 'bars' | 'stackedAreas';
  series: readonly Series[];
  ticks: readonly Tick['x'][];
}

/** How some figures went over time, or from one weekday to the next. */
export function CourseChart({ description, label, size, ...rest }: Props) {
  return (
    <ChartCell description={description} label={label} size={size}>
      {(width) => <Drawing {...rest} label={label} width={width} />}
    </ChartCell>
  );
}

/**
 * The dot's diameter, from which its offset and the tooltip's distance follow.
 */
const DOT = 10;

type DrawingProps = Omit<Props, 'description' | 'size'> & { width: number };

function Drawing({ formatValue, getTickLabel, kind, label, series, ticks, width }: DrawingProps) {
  const { colors } = useTheme();
  // Legend asks for fills by the number of names, which equals the number of series here, so its
  // discs match the marks.
  const fills = useFills(series.length);
  const { fontSize } = fontMaterialStyles.textAppearanceLabelSmall;
  // The plot comes first, because the labels are placed by it.
  const plot = createPlot({ fontSize, formatValue, kind, series, ticks, width });
  const isBars = kind === 'bars';
  const labels = placeLabels(plot, getTickLabel, { fontSize, isBars });
  // Puts a whole tick into words for screen readers, such as "Mar: New 3, Closed 0". A series
  // without a name leaves just its value, as in "Mar: 3", and a missing mark counts as 0.
  const getText = (tick: number) => {
    const figures = series.map(({ name }, place) =>
      [name, formatValue(plot.marks[place]?.[tick]?.value ?? 0)].filter(Boolean).join(' '),
    );
    return `${getTickLabel(tick)}: ${figures.join(', ')}`;
  };
  const names = series.map(({ name }) => name);
  return (
    <View>
      <View style={{ height: plot.height }}>
        <Svg aria-hidden height={plot.height} width={width}>
          <Defs>{fills.patterns}</Defs>
          <GridLines labels={labels} plot={plot} />
          {isBars ? <Bars fills={fills} plot={plot} /> : <Areas fills={fills} plot={plot} />}
        </Svg>
        <AxisLabels labels={labels} plot={plot} />
        <Figures getText={getText} label={label} plot={plot}>
          {(pointed) => {
            // Nothing is shown until a point is chosen, nor where the series has no mark at that
            // tick.
            const mark = pointed && plot.marks[pointed.place]?.[pointed.tick];
            if (!mark) return null;
            const x = plot.centers[pointed.tick] ?? 0;
            // Half the diameter is taken off both ways to centre the dot on its point: with x at
            // 100 it starts at 95.
            const dot = {
              backgroundColor: fills.fills[pointed.place]?.color,
              borderColor: colors.surfaceContainer,
              start: x - DOT / 2,
              top: mark.top - DOT / 2,
            };
            // Bars need no dot, so their tooltip keeps no distance; over areas it keeps 7, half
            // the dot and 2 more.
            return (
              <>
                {!isBars && <View style={[styles.dot, dot]} />}
                <Tooltip
                  chartWidth={width}
                  distance={isBars ? 0 : DOT / 2 + 2}
                  text={formatValue(mark.value)}
                  x={x}
                  y={mark.top}
                />
              </>
            );
          }}
        </Figures>
      </View>
      {names.some(Boolean) && <Legend names={names} />}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { borderRadius: DOT / 2, borderWidth: 2, height: DOT, pointerEvents: 'none', position: 'absolute', width: DOT },
});
