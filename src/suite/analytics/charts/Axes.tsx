/*
 * Draws the scale around a chart in two layers that share one plot and one set of labels.
 * GridLines belongs inside the Svg, while AxisLabels lays ordinary text over it. Both must get the
 * same plot and labels, or the text no longer stands at its lines and ticks.
 */
import { StyleSheet, View } from 'react-native';
import { G, Line } from 'react-native-svg';
import { StyledText } from '@/components/texts/StyledText';
import { useTheme, withOpacity } from '@/utils/theme';
import type { Plot, placeLabels } from './plot';

interface Props {
  /**
   * Only the ticks that placeLabels chose get a mark and a text, so there may be fewer than the
   * plot has centers.
   */
  labels: ReturnType<typeof placeLabels>;
  plot: Plot;
}

/**
 * How far a tick's mark reaches below the base.
 */
const TICK = 5;

/** Lines to measure by, and the ground that everything stands on. */
export function GridLines({ labels, plot: { base, centers, left, lines, right } }: Props) {
  const { colors } = useTheme();
  return (
    <G>
      {lines.map(({ y }) =>
        y < base ? (
          <Line
            key={y}
            stroke={withOpacity(colors.outlineVariant, 0.6)}
            strokeDasharray="10 5"
            x1={left}
            x2={right}
            y1={y}
            y2={y}
          />
        ) : null,
      )}
      <Line stroke={colors.outline} x1={left} x2={right} y1={base} y2={base} />
      {labels.map(({ tick }) => (
        <Line key={tick} stroke={colors.outline} x1={centers[tick]} x2={centers[tick]} y1={base} y2={base + TICK} />
      ))}
    </G>
  );
}

/** Half the height of a label's line. */
const HALF = 8;
const LABEL_TOP = 8;

/**
 * Values stand at the start of their lines, ticks below the base. The layer is hidden from screen
 * readers, since Figures reads the same values in words.
 */
export function AxisLabels({ labels, plot: { base, labelWidth, lines } }: Props) {
  const { colors } = useTheme();
  const text = {
    material: 'textAppearanceLabelSmall',
    // The drawing has left room for labels of this size.
    maxFontSizeMultiplier: 1,
    numberOfLines: 1,
    styleColor: colors.onSurfaceVariant,
  } as const;
  // A value's text starts half a line above its grid line, so a line at 100 has its text from 92
  // and is level with its middle.
  return (
    <View aria-hidden style={styles.labels}>
      {lines.map(({ label, y }) => (
        <StyledText {...text} key={y} style={[styles.value, { top: y - HALF, width: labelWidth + HALF }]}>
          {label}
        </StyledText>
      ))}
      {labels.map(({ label, start, tick, width }) => (
        <StyledText {...text} key={tick} style={[styles.tick, { start, top: base + LABEL_TOP, width }]}>
          {label}
        </StyledText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  labels: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  tick: { position: 'absolute', textAlign: 'center' },
  value: { position: 'absolute', start: 8, textAlign: 'right' },
});
