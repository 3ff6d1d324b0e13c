/*
 * Builds a mark's SVG text in the theme's colours; it is the default export because `SvgMark`
 * loads it through `import()` and draws `module.default`.
 */
import { useTheme } from '@/utils/theme';
import { type MarkName, marks } from './marks';
import { SvgPicture } from './SvgPicture';

interface Props {
  grid?: { height: number; width: number };
  height: number;
  name: MarkName;
  width: number;
}

const markGrid = { height: 50, width: 50 };

export default function MarkPicture({ grid = markGrid, height, name, width }: Props) {
  const { colors } = useTheme();
  const shapes = marks[name].replace('var(--primary)', colors.primary);
  // The view box scales the shapes: on the 50 by 50 grid, a mark of size 25 is drawn at half
  // scale.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${grid.width} ${grid.height}" width="100%" height="100%">${shapes}</svg>`;
  return <SvgPicture height={height} svg={svg} width={width} />;
}
