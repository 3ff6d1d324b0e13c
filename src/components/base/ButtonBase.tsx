/*
 * Draws a button of any kind and size: it picks the measures from `sizes` and the colours from the
 * theme, and leaves taps and links to `Touchable`. Two states change the look. A disabled button
 * turns grey, and a loading one hides its label behind a spinner but keeps its width, because the
 * label stays in the layout.
 */
import { ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FontMaterial } from '@/utils/fonts';
import { type Theme, useTheme, withOpacity } from '@/utils/theme';
import { MaterialIcon, type MaterialIconName } from '../icons/MaterialIcon';
import { EDGE } from '../layout/sizes';
import { StyledText } from '../texts/StyledText';
import { type TapHandler, Touchable } from './Touchable';

export type ButtonKind = 'contained' | 'filledTonal' | 'outlined' | 'text';

/** What callers of any button may give. */
export interface ButtonProps {
  href?: string;
  /** Shows on every platform. */
  iconLeftName?: MaterialIconName;
  /**
   * Shows everywhere but on iOS, and only where `iconLeftName` isn't given.
   */
  iconLeftNameAndroid?: MaterialIconName;
  id?: string;
  isDestructive?: boolean;
  isDisabled?: boolean;
  /**
   * Takes precedence over the grey of `isDisabled`.
   */
  isLoading?: boolean;
  /** For what a tap switches on and off. */
  isSelected?: boolean;
  label: string;
  onTap?: TapHandler;
  /**
   * Comes last, so it overrides the button's own measures and colours.
   */
  style?: StyleProp<ViewStyle>;
  styleBackgroundColor?: string;
  /**
   * For the label, icon and spinner. It has no effect while the button is grey.
   */
  styleColor?: string;
}

interface Props extends ButtonProps {
  kind: ButtonKind;
  /** For a bar, which doesn't grow with the texts. */
  maxFontSizeMultiplier?: number;
  size?: keyof typeof sizes;
}

interface Size {
  font: FontMaterial;
  height: number;
  iconSize: number;
  minWidth?: number;
  paddingHorizontal: number;
  touchSlop?: number;
}

/**
 * The height and twice the `touchSlop` make 48 in both smaller sizes: 40 + 2 × 4 and 32 + 2 × 8.
 * Keep that sum when changing either.
 */
const sizes = {
  big: { font: 'textAppearanceTitleMedium', height: 56, iconSize: 24, minWidth: 200, paddingHorizontal: 24 },
  normal: { font: 'textAppearanceLabelLarge', height: 40, iconSize: 18, paddingHorizontal: 20, touchSlop: 4 },
  small: { font: 'textAppearanceLabelLarge', height: 32, iconSize: 18, paddingHorizontal: 12, touchSlop: 8 },
} as const satisfies Record<string, Size>;

const SPINNER_SIZE = 24;

/**
 * Gives the colour of the content first, then the fill. `outlined` and `text` have no fill, and a
 * destructive `filledTonal` changes only its content.
 */
function getButtonColors({ colors }: Theme, kind: ButtonKind, isDestructive: boolean) {
  switch (kind) {
    case 'contained':
      return isDestructive ? [colors.onError, colors.error] : [colors.onPrimary, colors.primary];
    case 'filledTonal':
      return [isDestructive ? colors.error : colors.onSecondaryContainer, colors.secondaryContainer];
    default:
      return [isDestructive ? colors.error : colors.primary, undefined];
  }
}

/**
 * `iconLeftName` takes its default from `iconLeftNameAndroid`, which therefore has to be
 * destructured before it.
 */
export function ButtonBase({
  iconLeftNameAndroid,
  iconLeftName = Platform.OS === 'ios' ? undefined : iconLeftNameAndroid,
  isDestructive = false,
  isDisabled = false,
  isLoading = false,
  kind,
  label,
  maxFontSizeMultiplier,
  size = 'normal',
  style,
  styleBackgroundColor,
  styleColor,
  ...rest
}: Props) {
  const theme = useTheme();
  // The type `Size` is needed here: not every entry has `minWidth` and `touchSlop`, so they
  // couldn't be read from `measures` otherwise.
  const { font, height, iconSize, paddingHorizontal, ...measures }: Size = sizes[size];
  const [contentColor, fillColor] = getButtonColors(theme, kind, isDestructive);
  // A button that is disabled because it loads keeps its colours, and so does its spinner.
  const isGrey = isDisabled && !isLoading;
  const color = isGrey ? withOpacity(theme.colors.onSurface, 0.38) : (styleColor ?? contentColor);
  // Stays undefined for kinds without a fill, and the grey below respects that: a disabled text
  // button gets no box.
  const fill = styleBackgroundColor ?? fillColor;
  return (
    <Touchable
      {...rest}
      accessibilityLabel={label}
      isBusy={isLoading}
      isDisabled={isDisabled}
      style={[
        styles.button,
        {
          backgroundColor: fill && isGrey ? withOpacity(theme.colors.onSurface, 0.12) : fill,
          // Round ends, also for a label of twice the size.
          borderRadius: 0.6 * height,
          minHeight: height,
          minWidth: measures.minWidth,
          paddingHorizontal,
        },
        kind === 'contained' && { outlineColor: color },
        kind === 'outlined' && { borderColor: isGrey ? color : theme.colors.outline, borderWidth: 1 },
        style,
      ]}
      touchSlop={measures.touchSlop}
    >
      <View style={[styles.content, isLoading && styles.hidden]}>
        {iconLeftName && <MaterialIcon color={color} name={iconLeftName} size={iconSize} />}
        <StyledText
          material={font}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          style={styles.label}
          styleColor={color}
          styleTextAlign="center"
        >
          {label}
        </StyledText>
      </View>
      {isLoading && <ActivityIndicator aria-hidden color={color} size={SPINNER_SIZE} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

/**
 * `flexShrink` lets a long label wrap beside its icon instead of running out of the button.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', maxWidth: '100%', paddingVertical: 4 },
  content: { alignItems: 'center', flexDirection: 'row', gap: EDGE / 2, justifyContent: 'center', maxWidth: '100%' },
  hidden: { opacity: 0 },
  label: { flexShrink: 1 },
});
