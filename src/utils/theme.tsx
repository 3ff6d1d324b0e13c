import { createContext, type ReactNode, useContext } from 'react';
import { useColorScheme } from 'react-native';
import whiteLabel from '../../config/white-label.json';
import { getColor, getHct, type Hct } from './hct';

/** Material's palettes: hue and colourfulness, most of them taken from the source colour. */
const palettes = {
  a1: ({ chroma, hue }: Hct) => [hue, Math.max(48, chroma)],
  a2: ({ hue }: Hct) => [hue, 16],
  a3: ({ hue }: Hct) => [hue + 60, 24],
  error: () => [25, 84],
  n1: ({ hue }: Hct) => [hue, 4],
  n2: ({ hue }: Hct) => [hue, 8],
} as const satisfies Record<string, (source: Hct) => [hue: number, chroma: number]>;

/** Each role's palette, and its tone there in a light and a dark scheme. */
const roles = {
  background: ['n1', 98, 6],
  error: ['error', 40, 80],
  inverseOnSurface: ['n1', 95, 20],
  inverseSurface: ['n1', 20, 90],
  onBackground: ['n1', 10, 90],
  onError: ['error', 100, 20],
  onPrimary: ['a1', 100, 20],
  onPrimaryContainer: ['a1', 30, 90],
  onSecondary: ['a2', 100, 20],
  onSecondaryContainer: ['a2', 30, 90],
  onSurface: ['n1', 10, 90],
  onSurfaceVariant: ['n2', 30, 80],
  onTertiaryContainer: ['a3', 30, 90],
  outline: ['n2', 50, 60],
  outlineVariant: ['n2', 80, 30],
  primary: ['a1', 40, 80],
  primaryContainer: ['a1', 90, 30],
  secondary: ['a2', 40, 80],
  secondaryContainer: ['a2', 90, 30],
  surfaceContainer: ['n1', 94, 12],
  surfaceContainerHigh: ['n1', 92, 17],
  surfaceContainerLowest: ['n1', 100, 4],
  surfaceVariant: ['n2', 90, 30],
  tertiary: ['a3', 40, 80],
  tertiaryContainer: ['a3', 90, 30],
} as const;

type Role = keyof typeof roles;
type Colors = Readonly<Record<Role | 'green' | 'red' | 'yellow', string>>;

export interface Theme {
  colors: Colors;
  isDark: boolean;
  /** The colour that the whole scheme is derived from. */
  source: string;
}

const namedColors = {
  dark: { green: '#85d89c', red: '#ffb4ab', yellow: '#e2c54b' },
  light: { green: '#1c6d3d', red: '#ba1a1a', yellow: '#755b00' },
};

function createTheme(source: string, isDark: boolean): Theme {
  const sourceHct = getHct(source);
  const entries = Object.entries(roles).map(([role, [palette, lightTone, darkTone]]) => {
    const [hue, chroma] = palettes[palette](sourceHct);
    return [role, getColor({ chroma, hue, tone: isDark ? darkTone : lightTone })];
  });
  const colors = Object.fromEntries(entries) as Record<Role, string>;
  return { colors: { ...colors, ...namedColors[isDark ? 'dark' : 'light'] }, isDark, source };
}

/** Right on the source colour texts and buttons are white. What stands on these is dark, also where that colour is light. */
function createGroundTheme(source: string, isDark: boolean): Theme {
  const { colors } = getTheme(source, isDark);
  const white = '#ffffff';
  const onGround = {
    onBackground: white,
    onPrimary: getTheme(source, false).colors.primary,
    onSurface: white,
    onSurfaceVariant: white,
    primary: white,
  };
  return { colors: { ...colors, ...onGround }, isDark, source };
}

const themes = new Map<string, Theme>();

/** The Material scheme of one source colour, for light or dark; reckoned once. */
export function getTheme(source: string, isDark: boolean, isGround = false): Theme {
  const key = `${source}${isDark}${isGround}`;
  const theme = themes.get(key) ?? (isGround ? createGroundTheme : createTheme)(source, isDark);
  themes.set(key, theme);
  return theme;
}

/** `color` with an opacity from 0 to 1. */
export function withOpacity(color: string, opacity: number): string {
  return `${color}${Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0')}`;
}

const IsDarkContext = createContext(false);

/** Follows the device's scheme in one place, so that everything changes at once. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  return <IsDarkContext value={useColorScheme() === 'dark'}>{children}</IsDarkContext>;
}

const SourceColorContext = createContext(whiteLabel.config.colorMaterialSource);
const IsGroundContext = createContext(false);

/**
 * Draws what stands right on another source colour in that colour's scheme, until a card brings a surface of its own.
 * Without a colour it changes nothing, and the tree stays the same when one comes.
 */
export function ThemeGround({ children, color }: { children: ReactNode; color: string | undefined }) {
  const source = useContext(SourceColorContext);
  const isGround = useContext(IsGroundContext);
  return (
    <SourceColorContext value={color ?? source}>
      <IsGroundContext value={color ? true : isGround}>{children}</IsGroundContext>
    </SourceColorContext>
  );
}

/** Whether the network's own colours lie behind what is drawn, and not the theme's background. */
export const useIsGround = () => useContext(IsGroundContext);

export function ThemeSurface({ children }: { children: ReactNode }) {
  return <IsGroundContext value={false}>{children}</IsGroundContext>;
}

export function useTheme(): Theme {
  const source = useContext(SourceColorContext);
  const isGround = useContext(IsGroundContext);
  return getTheme(source, useContext(IsDarkContext), isGround);
}
