/*
 * Puts a dialog over the app: the layer lifts its children above the screens, and the card draws a
 * backdrop over the whole window with the content on top. Neither keeps track of being open. They
 * only call `onDismiss`, and the caller has to take them away.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, Modal, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { cardEdge } from '@/utils/card-edge';
import { useTheme, withOpacity } from '@/utils/theme';
import { isPressDropped } from './useTapFilter';

/** Where something stands in the window. */
export interface Frame {
  height: number;
  width: number;
  x: number;
  y: number;
}

/**
 * Counts on both sides: a window 360 wide leaves a card of at most 312, and from 448 on the limit
 * of 400 holds.
 */
const WINDOW_EDGE = 24;

/**
 * `onDismiss` serves the modal's own close request, such as Android's back button; the iOS overlay
 * has none.
 */
export function DialogLayer({ children, onDismiss }: { children: ReactNode; onDismiss?: () => void }) {
  // A modal view of the app's root stays under the screens that iOS presents modally.
  if (Platform.OS === 'ios') return <FullWindowOverlay>{children}</FullWindowOverlay>;
  return (
    <Modal animationType="fade" navigationBarTranslucent onRequestClose={onDismiss} statusBarTranslucent transparent>
      {children}
    </Modal>
  );
}

interface Props {
  anchor?: Frame;
  content: ReactNode;
  onDismiss?: () => void;
}

/** Stands in the middle of the window, or hangs from its anchor. */
export function DialogCard({ anchor, content, onDismiss }: Props) {
  const { colors } = useTheme();
  const { height, width } = useWindowDimensions();
  // Decides which edges line up. In a window 400 wide, an anchor at x 300 with width 48 has its
  // middle at 324, so the card's right edge goes 52 from the window's, under the anchor's own.
  const isAtStart = anchor && anchor.x + anchor.width / 2 < width / 2;
  return (
    <View
      accessibilityViewIsModal
      onAccessibilityEscape={onDismiss}
      style={anchor ? StyleSheet.absoluteFill : [StyleSheet.absoluteFill, styles.window]}
    >
      {/* Nothing to press, which in browsers would have the keyboard before the card does. */}
      <View
        {...(Platform.OS === 'web'
          ? { onClick: onDismiss }
          : { onResponderRelease: (event: GestureResponderEvent) => isPressDropped(event) || onDismiss?.() })}
        onStartShouldSetResponder={() => true}
        style={[StyleSheet.absoluteFill, !anchor && { backgroundColor: withOpacity('#000000', 0.4) }]}
      />
      <View
        style={[
          styles.card,
          { backgroundColor: colors.surfaceContainerHigh, maxWidth: Math.min(400, width - 2 * WINDOW_EDGE) },
          anchor && styles.menu,
          anchor && (isAtStart ? { left: anchor.x } : { right: width - anchor.x - anchor.width }),
          anchor && (anchor.y < height / 2 ? { top: anchor.y + anchor.height } : { bottom: height - anchor.y }),
        ]}
      >
        {content}
      </View>
    </View>
  );
}

/**
 * `menu` comes after the computed width in the card's style list, so its 280 wins over the 400.
 */
const styles = StyleSheet.create({
  card: {
    ...cardEdge,
    borderRadius: 28,
    boxShadow: '0 4px 8px 3px rgba(0, 0, 0, 0.15)',
    maxHeight: '100%',
    minWidth: 280,
    overflow: 'hidden',
  },
  menu: { borderRadius: 20, maxHeight: '50%', maxWidth: 280, minWidth: 160, position: 'absolute' },
  window: { alignItems: 'center', justifyContent: 'center', padding: WINDOW_EDGE },
});
