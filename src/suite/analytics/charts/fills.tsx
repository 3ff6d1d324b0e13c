import { useId } from 'react';
import { Path, Pattern, Rect } from 'react-native-svg';
import { type Theme, useTheme, withOpacity } from '@/utils/theme';

type Texture = 'dots' | 'horizontal' | 'solid' | 'falling' | 'rising';

const textures: readonly Texture[] = ['solid', 'rising', 'dots', 'falling', 'horizontal'];

/** Each colour of the scale, and the texture that tells its place apart without colour. */
const getScale = ({ colors }: Theme): readonly [color: string, texture: Texture][] => [
  ['#1e88e5', 'solid'],
  ['#4ecde6', 'rising'],
  [colors.green, 'solid'],
  [colors.yellow, 'dots'],
  ['#f5a623', 'falling'],
  ['#ff63b8', 'horizontal'],
  [colors.surfaceVariant, 'rising'],
];

export interface Fill {
  color: string;
  texture: Texture;
}

/** Places behind the last colour take the colours again, each with another texture. */
export function getFill(theme: Theme, place: number): Fill {
  const scale = getScale(theme);
  const [color, texture] = scale[place % scale.length] ?? [theme.colors.outline, 'solid'];
  const round = Math.floor(place / scale.length);
  return { color, texture: textures[(textures.indexOf(texture) + round) % textures.length] ?? texture };
}

const GRID = 6;

/** Lines that go on in the next square of the grid. */
const lines: Partial<Record<Texture, string>> = {
  falling: 'M0 0L6 6M5 -1L7 1M-1 5L1 7',
  horizontal: 'M0 3H6',
  rising: 'M0 6L6 0M-1 1L1 -1M5 7L7 5',
};

const dots = 'M1.5 0.5a1 1 0 1 0 0.001 0zM4.5 3.5a1 1 0 1 0 0.001 0z';

/** The textures of one drawing, and what its shapes are filled with. Ids hold for a whole web page. */
export function useFills(count: number) {
  const theme = useTheme();
  const { colors, isDark } = theme;
  const id = `fill${useId().replace(/\W/g, '')}`;
  const fills = Array.from({ length: count }, (_, place) => getFill(theme, place));
  // In the dark colours shine and lines are dark, but for the colour that the ground would swallow.
  const getLineColor = (color: string) =>
    isDark && color !== colors.surfaceVariant
      ? withOpacity(colors.surfaceContainer, 0.75)
      : withOpacity(colors.onSurface, 0.5);
  const patterns = fills.map(({ color, texture }, place) =>
    texture === 'solid' ? null : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a fill is its place.
      <Pattern height={GRID} id={`${id}-${place}`} key={place} patternUnits="userSpaceOnUse" width={GRID}>
        <Rect fill={color} height={GRID} width={GRID} />
        {texture === 'dots' ? (
          <Path d={dots} fill={withOpacity(colors.surfaceContainer, 0.85)} />
        ) : (
          <Path d={lines[texture]} stroke={getLineColor(color)} strokeWidth={isDark ? 1.5 : 1} />
        )}
      </Pattern>
    ),
  );
  return {
    fills,
    getFill: (place: number) => {
      const fill = fills[place];
      return fill?.texture === 'solid' ? fill.color : `url(#${id}-${place})`;
    },
    /** To stand in the drawing's `Defs`. */
    patterns,
  };
}
