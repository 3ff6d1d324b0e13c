import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls on every change between foreground and background for as long as it is mounted. */
export function AppStateListenerNative({ onAppStateChange }: { onAppStateChange: () => void }) {
  const onChange = useEffectEvent(onAppStateChange);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => onChange());
    return () => subscription.remove();
  }, []);
  return null;
}
