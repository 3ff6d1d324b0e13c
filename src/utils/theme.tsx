import { argbFromHex, CorePalette, DynamicScheme, Hct, hexFromArgb, Variant } from '@material/material-color-utilities';
import { createContext, type ReactNode, useContext } from 'react';
import { useColorScheme } from 'react-native';
import whiteLabel from '../../config/white-label.json';

const roles = [
  'background',
  'error',
  'inverseOnSurface',
  'inverseSurface',
  'onBackground',
  'onError',
  'onPrimary',
  'onPrimaryContainer',
  'onSecondary',
  'onSecondaryContainer',
  'onSurface',
  'onSurfaceVariant',
  'onTertiaryContainer',
  'outline',
  'outlineVariant',
  'primary',
  'primaryContainer',
  'secondary',
  'secondaryContainer',
  'surfaceContainer',
  'surfaceContainerHigh',
  'surfaceContainerLowest',
  'surfaceVariant',
  'tertiary',
  'tertiaryContainer',
] as const;

type Role = (typeof roles)[number];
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
  const argb = argbFromHex(source);
  const palette = CorePalette.of(argb);
  const scheme = new DynamicScheme({
    sourceColorHct: Hct.fromInt(argb),
    variant: Variant.TONAL_SPOT,
    contrastLevel: 0,
    isDark,
    primaryPalette: palette.a1,
    secondaryPalette: palette.a2,
    tertiaryPalette: palette.a3,
    neutralPalette: palette.n1,
    neutralVariantPalette: palette.n2,
  });
  const colors = Object.fromEntries(roles.map((role) => [role, hexFromArgb(scheme[role])])) as Record<Role, string>;
  return { colors: { ...colors, ...namedColors[isDark ? 'dark' : 'light'] }, isDark, source };
}

const themes = new Map<string, Theme>();

/** The Material scheme of one source colour, for light or dark; reckoned once. */
export function getTheme(source: string, isDark: boolean): Theme {
  const key = `${source}${isDark}`;
  const theme = themes.get(key) ?? createTheme(source, isDark);
  themes.set(key, theme);
  return theme;
}

/** `color` with an opacity from 0 to 1. */
export function withOpacity(color: string, opacity: number): string {
  return `${color}${Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0')}`;
}

const SourceColorContext = createContext(whiteLabel.config.colorMaterialSource);

/** Draws everything inside it in the scheme of another source colour. */
export function ThemeSource({ children, color }: { children: ReactNode; color: string }) {
  return <SourceColorContext value={color}>{children}</SourceColorContext>;
}

export function useTheme(): Theme {
  const source = useContext(SourceColorContext);
  return getTheme(source, useColorScheme() === 'dark');
}
