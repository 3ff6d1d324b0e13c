/*
 * Draws a rounded, themed card that is either a plain View or, when onTap is given, one Touchable.
 * CardFilledAndroid reuses it with another background and an adjustable radius. The order in the
 * style arrays decides the look, since later entries win.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ThemeSurface, useTheme } from '@/utils/theme';
import { type TapHandler, Touchable } from '../base/Touchable';
import { RADIUS } from './sizes';

interface Props extends ViewProps {
  /** Says what a tap opens, when the card's own texts don't. */
  accessibilityLabel?: string;
  children?: ReactNode;
  href?: string;
  isDisabled?: boolean;
  onTap?: TapHandler;
}

/** The surface of a tile, which is touched as a whole. */
export function CardWrapper({ accessibilityLabel, children, href, isDisabled, onTap, style, ...rest }: Props) {
  const { colors } = useTheme();
  const card = [styles.card, { backgroundColor: colors.surfaceVariant }, style];
  const content = <ThemeSurface>{children}</ThemeSurface>;
  // Being touchable depends on onTap alone; an href without it still gives a plain View.
  if (!onTap) {
    return (
      <View {...rest} style={card}>
        {content}
      </View>
    );
  }
  return (
    <Touchable accessibilityLabel={accessibilityLabel} href={href} isDisabled={isDisabled} onTap={onTap} style={card}>
      {content}
    </Touchable>
  );
}

interface FilledProps extends Props {
  styleBorderRadius?: number;
}

/** A card that only holds things together. */
export function CardFilledAndroid({ style, styleBorderRadius = RADIUS, ...rest }: FilledProps) {
  const { colors } = useTheme();
  const filled = { backgroundColor: colors.surfaceContainer, borderRadius: styleBorderRadius };
  // Placed after CardWrapper's own styles, filled replaces its surfaceVariant background and
  // RADIUS; the caller's style comes last and can override both.
  return <CardWrapper {...rest} style={[filled, style]} />;
}

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, overflow: 'hidden' },
  image: { overflow: 'hidden', width: '100%' },
});
