/*
 * Draws a plot's marks, either as areas with outlines or as bars grouped by tick. The paths come
 * from the plot's helpers, and a series' place picks its fill in both.
 */
import { G, Path } from 'react-native-svg';
import { withOpacity } from '@/utils/theme';
import type { useFills } from './fills';
import { getAreaPaths, getBarPath, type Plot } from './plot';

interface Props {
  fills: ReturnType<typeof useFills>;
  plot: Plot;
}

/** All outlines lie over all grounds, and the first over the others, which may go the same way. */
export function Areas({ fills: { fills, getFill }, plot }: Props) {
  // A series that is nought throughout is left out, but the others keep their places: if the first
  // of three is dropped, the second still has fill 1.
  const areas = plot.marks.flatMap((marks, place) =>
    marks.some(({ value }) => value !== 0) ? [{ ...getAreaPaths(plot, marks), place }] : [],
  );
  return (
    <G>
      {areas.map(({ ground, place }) => {
        // Solid colours are thinned so that areas behind them show through; textures are used as
        // they are.
        const { color = '', texture } = fills[place] ?? {};
        return <Path d={ground} fill={texture === 'solid' ? withOpacity(color, 0.24) : getFill(place)} key={place} />;
      })}
      {[...areas].reverse().map(({ outline, place }) => (
        <Path d={outline} fill="none" key={place} stroke={fills[place]?.color} strokeLinejoin="round" strokeWidth={2} />
      ))}
    </G>
  );
}

export function Bars({ fills: { getFill }, plot }: Props) {
  return plot.centers.map((center, tick) => {
    // The last series with something to show at this tick: values of 4, 2 and 0 give place 1. If
    // all are nought it is -1 and no bar is drawn.
    const topmost = plot.marks.findLastIndex((marks) => (marks[tick]?.value ?? 0) > 0);
    return (
      <G key={center}>
        {plot.marks.map((marks, place) => {
          const mark = marks[tick];
          if (!mark || mark.value <= 0) return null;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a series is its place.
            <Path d={getBarPath(plot, center, mark, place === topmost)} fill={getFill(place)} key={place} />
          );
        })}
      </G>
    );
  });
}
