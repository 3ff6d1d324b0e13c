import { G, Path } from 'react-native-svg';
import { withOpacity } from '../../../utils/theme';
import type { useFills } from './fills';
import { getAreaPaths, getBarPath, type Plot } from './plot';

interface Props {
  fills: ReturnType<typeof useFills>;
  plot: Plot;
}

export function Areas({ fills: { fills, getFill }, plot }: Props) {
  return plot.marks.map((marks, place) => {
    const { ground, outline } = getAreaPaths(plot, marks);
    const { color = '', texture } = fills[place] ?? {};
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a series is its place.
      <G key={place}>
        <Path d={ground} fill={texture === 'solid' ? withOpacity(color, 0.24) : getFill(place)} />
        <Path d={outline} fill="none" stroke={color} strokeLinejoin="round" strokeWidth={2} />
      </G>
    );
  });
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
