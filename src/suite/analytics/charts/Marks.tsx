import { G, Path } from 'react-native-svg';
import { withOpacity } from '../../../utils/theme';
import type { useFills } from './fills';
import { getAreaPaths, getBarPath, type Plot } from './plot';

interface Props {
  fills: ReturnType<typeof useFills>;
  plot: Plot;
}

/** The first series is drawn last where areas stand on each other: what adds nothing to it mustn't cover its outline. */
export function Areas({ fills: { fills, getFill }, isStacked, plot }: Props & { isStacked: boolean }) {
  const areas = plot.marks.map((marks, place) => {
    const { ground, outline } = getAreaPaths(plot, marks);
    const { color = '', texture } = fills[place] ?? {};
    if (marks.every(({ value }) => value === 0)) return null;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a series is its place.
      <G key={place}>
        <Path d={ground} fill={texture === 'solid' ? withOpacity(color, 0.24) : getFill(place)} />
        <Path d={outline} fill="none" stroke={color} strokeLinejoin="round" strokeWidth={2} />
      </G>
    );
  });
  return isStacked ? areas.reverse() : areas;
}

export function Bars({ fills: { getFill }, plot }: Props) {
  return plot.centers.map((center, tick) => {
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
