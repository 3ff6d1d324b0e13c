import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useTheme, withOpacity } from '../utils/theme';
import { createLiveValue } from './live-value';

interface Dialog {
  content: ReactNode;
  id: number;
  /** Called when the person leaves the dialog without an answer; without it only an answer closes it. */
  onDismiss?: () => void;
}

const dialogs = createLiveValue<readonly Dialog[]>([]);
let nextId = 0;

/** Shows a card over everything until it calls `close` or the person dismisses it. */
export function openDialog(render: (close: () => void) => ReactNode, onDismiss?: () => void) {
  const id = nextId++;
  const close = () => dialogs.set(dialogs.get().filter((dialog) => dialog.id !== id));
  const dismiss = () => {
    close();
    onDismiss?.();
  };
  dialogs.set([...dialogs.get(), { content: render(close), id, onDismiss: onDismiss && dismiss }]);
}

/** Draws the alerts and lists for which the platform has no dialog of its own. Stands once, above all screens. */
export function AlertHost() {
  const { colors } = useTheme();
  return dialogs.use().map(({ content, id, onDismiss }) => (
    <Modal animationType="fade" key={id} onRequestClose={onDismiss} statusBarTranslucent transparent>
      <View style={styles.window}>
        <Pressable
          accessible={false}
          onPress={onDismiss}
          style={[StyleSheet.absoluteFill, { backgroundColor: withOpacity('#000000', 0.4) }]}
          tabIndex={-1}
        />
        <View style={[styles.card, { backgroundColor: colors.surfaceContainerHigh }]}>{content}</View>
      </View>
    </Modal>
  ));
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 28,
    boxShadow: '0 4px 8px 3px rgba(0, 0, 0, 0.15)',
    maxHeight: '100%',
    maxWidth: 400,
    minWidth: 280,
    overflow: 'hidden',
  },
  window: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: 24 },
});
