import type { ReactNode } from 'react';
import { Modal, Platform, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useTheme, withOpacity } from '../utils/theme';
import { createLiveValue } from './live-value';

/** Where something stands in the window. */
export interface Frame {
  height: number;
  width: number;
  x: number;
  y: number;
}

interface DialogOptions {
  /** Hangs the dialog, as a menu, under what was tapped. */
  anchor?: Frame;
  /** Fills the window, without a card. */
  isFull?: boolean;
  /** Called when the person leaves the dialog without an answer; without it only an answer closes it. */
  onDismiss?: () => void;
}

interface Dialog extends DialogOptions {
  content: ReactNode;
  id: number;
}

const WINDOW_EDGE = 24;

const dialogs = createLiveValue<readonly Dialog[]>([]);
let nextId = 0;

/** Shows a card over everything until it calls `close` or the person dismisses it. */
export function openDialog(render: (close: () => void) => ReactNode, { onDismiss, ...options }: DialogOptions = {}) {
  const id = nextId++;
  const close = () => dialogs.set(dialogs.get().filter((dialog) => dialog.id !== id));
  const dismiss = () => {
    close();
    onDismiss?.();
  };
  dialogs.set([...dialogs.get(), { ...options, content: render(close), id, onDismiss: onDismiss && dismiss }]);
}

/** Draws the dialogs that the platform lacks. Stands once, above all screens. */
export function DialogHost() {
  return dialogs.useValue().map((dialog) => (
    <Layer key={dialog.id} onDismiss={dialog.onDismiss}>
      {dialog.isFull ? dialog.content : <DialogCard {...dialog} />}
    </Layer>
  ));
}

function Layer({ children, onDismiss }: { children: ReactNode; onDismiss?: () => void }) {
  // A modal view of the app's root stays under the screens that iOS presents modally.
  if (Platform.OS === 'ios') return <FullWindowOverlay>{children}</FullWindowOverlay>;
  return (
    <Modal animationType="fade" navigationBarTranslucent onRequestClose={onDismiss} statusBarTranslucent transparent>
      {children}
    </Modal>
  );
}

function DialogCard({ anchor, content, onDismiss }: Dialog) {
  const { colors } = useTheme();
  const { height, width } = useWindowDimensions();
  const isAtStart = anchor && anchor.x + anchor.width / 2 < width / 2;
  return (
    <View accessibilityViewIsModal style={anchor ? StyleSheet.absoluteFill : [StyleSheet.absoluteFill, styles.window]}>
      <Pressable
        accessible={false}
        onPress={onDismiss}
        style={[StyleSheet.absoluteFill, styles.backdrop, !anchor && { backgroundColor: withOpacity('#000000', 0.4) }]}
        tabIndex={-1}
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

const styles = StyleSheet.create({
  backdrop: { outlineWidth: 0 },
  card: {
    borderRadius: 28,
    boxShadow: '0 4px 8px 3px rgba(0, 0, 0, 0.15)',
    maxHeight: '100%',
    minWidth: 280,
    overflow: 'hidden',
  },
  menu: { borderRadius: 20, maxHeight: '50%', maxWidth: 280, minWidth: 160, position: 'absolute' },
  window: { alignItems: 'center', justifyContent: 'center', padding: WINDOW_EDGE },
});
