import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsInView } from '@/navigation/useScreen';
import { convertFromMinToMsec } from '@/utils/units';

const IDLE_MSEC = convertFromMinToMsec(1);

interface Props {
  children: ReactNode;
  onIdle: () => void;
  /** What the guest types: every key counts as a touch. */
  typed?: unknown;
}

/** A guest who walks away leaves name and address to the next: after a minute without a touch `onIdle` clears the screen. */
export function IdleWatch({ children, onIdle, typed }: Props) {
  const isInView = useIsInView();
  const [touchCount, setTouchCount] = useState(0);
  const end = useEffectEvent(onIdle);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each touch and each key begin the minute anew.
  useEffect(() => {
    if (!isInView) return undefined;
    const timer = setTimeout(() => end(), IDLE_MSEC);
    return () => clearTimeout(timer);
  }, [isInView, touchCount, typed]);
  const onTouch = () => {
    setTouchCount((count) => count + 1);
    return false;
  };
  return (
    <View onMoveShouldSetResponderCapture={onTouch} onStartShouldSetResponderCapture={onTouch} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
