import { Platform, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';

/** Phones scale texts by themselves. A browser says what its user chose by the size of the root's text. */
const webScale =
  Platform.OS === 'web' ? Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1 : 1;

const useBrowserScale = () => webScale;
const useDeviceScale = () => useWindowDimensions().fontScale;

/** How much larger than normal the user wants texts. */
export const useFontScale = Platform.OS === 'web' ? useBrowserScale : useDeviceScale;

const font = (fontSize: number, lineHeight: number, fontWeight: TextStyle['fontWeight'], letterSpacing: number) => ({
  fontSize: fontSize * webScale,
  fontWeight,
  letterSpacing,
  lineHeight: lineHeight * webScale,
});

export const fontMaterialStyles = StyleSheet.create({
  textAppearanceDisplayMedium: font(45, 52, '400', 0),
  textAppearanceHeadlineLarge: font(32, 40, '500', 0),
  textAppearanceHeadlineSmall: font(24, 32, '500', 0),
  textAppearanceTitleLarge: font(22, 28, '500', 0),
  textAppearanceTitleMedium: font(16, 24, '500', 0),
  textAppearanceTitleSmall: font(14, 20, '500', 0),
  textAppearanceBodyLarge: font(16, 24, '400', 0),
  textAppearanceBodyMedium: font(14, 20, '400', 0),
  textAppearanceBodySmall: font(12, 16, '400', 0.2),
  textAppearanceLabelLarge: font(14, 20, '500', 0),
  textAppearanceLabelSmall: font(11, 16, '500', 0.2),
});

const fontHumanStyles = {
  /** Read from the other end of a corridor. */
  display: font(72, 86, '400', 0),
  displayEmphasized: font(72, 86, '700', 0),
  displayMedium: font(45, 52, '400', 0),
  body: font(17, 22, '400', -0.408),
  bodyEmphasized: font(17, 22, '600', -0.41),
  callout: font(16, 21, '400', -0.32),
  caption1: font(12, 16, '400', 0),
  caption1Emphasized: font(12, 16, '600', 0),
  caption2: font(11, 13, '400', 0.06),
  footnote: font(13, 18, '400', -0.078),
  footnoteEmphasized: font(13, 18, '600', -0.078),
  largeTitle: font(34, 41, '400', 0.381836),
  largeTitleEmphasized: font(34, 41, '700', 0.381836),
  subhead: font(15, 20, '400', -0.24),
  subheadEmphasized: font(15, 20, '600', -0.24),
  title1: font(28, 34, '400', 0.355469),
  title2: font(22, 28, '400', 0.34375),
  title2Emphasized: font(22, 28, '600', 0.34375),
  title2EmphasizedBold: font(22, 28, '700', 0.34375),
} as const;

export type FontMaterial = keyof typeof fontMaterialStyles;
export type FontHuman = keyof typeof fontHumanStyles;

const humanOfMaterial: Record<FontMaterial, FontHuman> = {
  textAppearanceDisplayMedium: 'displayMedium',
  textAppearanceHeadlineLarge: 'largeTitleEmphasized',
  textAppearanceHeadlineSmall: 'title2EmphasizedBold',
  textAppearanceTitleLarge: 'title2Emphasized',
  textAppearanceTitleMedium: 'bodyEmphasized',
  textAppearanceTitleSmall: 'subheadEmphasized',
  textAppearanceBodyLarge: 'body',
  textAppearanceBodyMedium: 'subhead',
  textAppearanceBodySmall: 'footnote',
  textAppearanceLabelLarge: 'subheadEmphasized',
  textAppearanceLabelSmall: 'caption2',
};

interface FontOptions {
  /** What iOS takes in place of its own counterpart of the Material role. */
  human?: FontHuman;
  /** How much larger than normal the text may become. Phones are told by the text's property of that name. */
  maxFontSizeMultiplier?: number | null;
}

/** The style of a text on the running platform. */
export function getFontStyle(
  material: FontMaterial,
  { human = humanOfMaterial[material], maxFontSizeMultiplier }: FontOptions = {},
): TextStyle {
  if (Platform.OS === 'ios') return fontHumanStyles[human];
  const style = fontMaterialStyles[material];
  const share = Math.min(1, (maxFontSizeMultiplier || webScale) / webScale);
  // As it was created, a browser draws it by class names, which are there already.
  if (share === 1) return style;
  return { ...style, fontSize: style.fontSize * share, lineHeight: style.lineHeight * share };
}
