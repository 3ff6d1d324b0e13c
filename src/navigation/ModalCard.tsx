import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { CardHeightContext } from '@/components/base/card-height';
import { COLUMN_MAX_WIDTH, getMediaMobileMaxWidth } from '@/components/layout/sizes';
import { cardEdge } from '@/utils/card-edge';
import { useTheme, withOpacity } from '@/utils/theme';

const WINDOW_MIN_HEIGHT = 500;
const CARD_MAX_HEIGHT = 800;
const CARD_MIN_HEIGHT = 280;

/** In a large window a modal is a card over its page; iOS makes one by itself, and a phone on its side has no room. */
export function useIsCard() {
  const { height, width } = useWindowDimensions();
  return Platform.OS !== 'ios' && width > getMediaMobileMaxWidth() && height > WINDOW_MIN_HEIGHT;
}

const noInsets = { bottom: 0, left: 0, right: 0, top: 0 };

interface Props {
  children: ReactNode;
  /** In place of what the card takes by itself, which is as much as its content. */
  height?: number;
}

/** Stays the same tree in every window, so that what was typed outlives a turn of the device. */
export function ModalCard({ children, height }: Props) {
  const isCard = useIsCard();
  const insets = useSafeAreaInsets();
  const { colors, isDark } = useTheme();
  const [maxHeight, setMaxHeight] = useState(height ?? CARD_MAX_HEIGHT);
  const shownHeight = useRef(0);
  const fitting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const fitContent = useCallback((missing: number) => {
    clearTimeout(fitting.current);
    // What is inside tells its size before the card does, and both must be of the same moment.
    fitting.current = setTimeout(() => {
      const height = Math.ceil(shownHeight.current + missing);
      setMaxHeight(Math.max(CARD_MIN_HEIGHT, Math.min(CARD_MAX_HEIGHT, height)));
    }, 0);
  }, []);
  useEffect(() => () => clearTimeout(fitting.current), []);
  const scrim = withOpacity('#000000', isDark ? 0.6 : 0.4);
  return (
    <View style={[styles.fill, isCard && [styles.backdrop, { backgroundColor: scrim }]]}>
      <View
        onLayout={({ nativeEvent }) => {
          shownHeight.current = nativeEvent.layout.height;
        }}
        style={[{ backgroundColor: colors.background }, isCard ? [styles.card, { maxHeight }] : styles.fill]}
      >
        <SafeAreaInsetsContext value={isCard ? noInsets : insets}>
          <CardHeightContext value={isCard && !height ? fitContent : undefined}>{children}</CardHeightContext>
        </SafeAreaInsetsContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: { ...cardEdge, borderRadius: 28, flex: 1, maxWidth: COLUMN_MAX_WIDTH, overflow: 'hidden', width: '100%' },
  fill: { flex: 1 },
});
