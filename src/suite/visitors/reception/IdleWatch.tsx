import { createContext, type ReactNode, useCallback, useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsInView } from '@/navigation/useScreen';
import { convertFromMinToMsec } from '@/utils/units';

const IDLE_MSEC = convertFromMinToMsec(1);
const READING_MSEC = convertFromMinToMsec(5);

const ReadingContext = createContext(() => {});

/** To be called when something opens over the form that takes a while to read. */
export const useReading = () => useContext(ReadingContext);

interface Props {
  children: ReactNode;
  /** What the guest has sent is on its way, and ends by itself. */
  isBusy?: boolean;
  onIdle: () => void;
  /** What the guest types: every key counts as a touch. */
  typed?: unknown;
}

/** A guest who walks away leaves name and address to the next: after a minute without a touch `onIdle` clears the screen. */
export function IdleWatch({ children, isBusy = false, onIdle, typed }: Props) {
  const isInView = useIsInView();
  const [touch, setTouch] = useState({ msec: IDLE_MSEC });
  const end = useEffectEvent(onIdle);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each key begins the time anew.
  useEffect(() => {
    if (!isInView || isBusy) return undefined;
    const timer = setTimeout(() => end(), touch.msec);
    return () => clearTimeout(timer);
  }, [isBusy, isInView, touch, typed]);
  const onTouch = () => {
    setTouch({ msec: IDLE_MSEC });
    return false;
  };
  const read = useCallback(() => setTouch({ msec: READING_MSEC }), []);
  return (
    <View onMoveShouldSetResponderCapture={onTouch} onStartShouldSetResponderCapture={onTouch} style={styles.fill}>
      <ReadingContext value={read}>{children}</ReadingContext>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
