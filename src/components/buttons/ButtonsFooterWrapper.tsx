/*
 * Builds a bar with an optional error above its buttons, in one of two forms. When `useFormFoot`
 * returns something, the bar reports its height there after layout, gets a solid background and is
 * wrapped in `KeyboardFoot`; else it is returned bare.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardFoot } from '@/platform/keyboard';
import { useIsGround, useTheme, withOpacity } from '@/utils/theme';
import { useFormFoot } from '../base/form-foot';
import { EDGE, getScreenMobileMaxWidth } from '../layout/sizes';
import { SectionFooterError } from '../sections/SectionFooterError';

/**
 * The gradient sits this far above the bar's own box and is positioned absolutely, so it adds
 * nothing to the height that `onLayout` measures.
 */
export const FADE_HEIGHT = 24;

interface Props {
  children: ReactNode;
  /** Why the button can't be tapped. */
  textError?: string;
}

/** The bar at the foot of a screen with its main button. What scrolls above it fades out. */
export function ButtonsFooterWrapper({ children, textError }: Props) {
  const { colors } = useTheme();
  const isGround = useIsGround();
  // The larger of the inset and `EDGE` becomes the bottom padding, not their sum: with an inset of
  // 0 the bar still keeps `EDGE`.
  const { bottom } = useSafeAreaInsets();
  const foot = useFormFoot();
  const bar = (
    <View
      onLayout={foot && (({ nativeEvent }) => foot.setHeight(nativeEvent.layout.height))}
      style={[styles.bar, { paddingBottom: Math.max(bottom, EDGE) }, foot && { backgroundColor: colors.background }]}
    >
      {!isGround && (
        <LinearGradient colors={[withOpacity(colors.background, 0), colors.background]} style={styles.fade} />
      )}
      <View style={styles.column}>
        {textError && <SectionFooterError>{textError}</SectionFooterError>}
        {children}
      </View>
    </View>
  );
  return foot ? <KeyboardFoot>{bar}</KeyboardFoot> : bar;
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingHorizontal: EDGE, paddingTop: 8, width: '100%' },
  column: { alignItems: 'stretch', gap: 8, maxWidth: getScreenMobileMaxWidth(), width: '100%' },
  fade: { end: 0, height: FADE_HEIGHT, pointerEvents: 'none', position: 'absolute', start: 0, top: -FADE_HEIGHT },
});
