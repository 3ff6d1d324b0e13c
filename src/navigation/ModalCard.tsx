import type { ReactNode } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLUMN_MAX_WIDTH, getMediaMobileMaxWidth } from '../components/layout/sizes';
import { useTheme, withOpacity } from '../utils/theme';

const CARD_MAX_HEIGHT = 800;
const WINDOW_MIN_HEIGHT = 500;

/** In a large window a modal is a card over its page; iOS makes one by itself, and a phone on its side has no room. */
export function useIsCard() {
  const { height, width } = useWindowDimensions();
  return Platform.OS !== 'ios' && width > getMediaMobileMaxWidth() && height > WINDOW_MIN_HEIGHT;
}

const noInsets = { bottom: 0, left: 0, right: 0, top: 0 };

/** Stays the same tree in every window, so that what was typed outlives a turn of the device. */
export function ModalCard({ children, height = CARD_MAX_HEIGHT }: { children: ReactNode; height?: number }) {
  const isCard = useIsCard();
  const insets = useSafeAreaInsets();
  const { colors } = useTheme();
  return (
    <View style={[styles.fill, isCard && [styles.backdrop, { backgroundColor: withOpacity('#000000', 0.4) }]]}>
      <View style={isCard ? [styles.card, { backgroundColor: colors.background, maxHeight: height }] : styles.fill}>
        <SafeAreaInsetsContext value={isCard ? noInsets : insets}>{children}</SafeAreaInsetsContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: { borderRadius: 28, flex: 1, maxWidth: COLUMN_MAX_WIDTH, overflow: 'hidden', width: '100%' },
  fill: { flex: 1 },
});
