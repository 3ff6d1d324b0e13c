import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

/** A hook for what people switch on in the system. However many rows use it, the device is listened to once. */
function createSettingHook(event: 'reduceMotionChanged' | 'screenReaderChanged', ask: () => Promise<boolean>) {
  const listeners = new Set<() => void>();
  let isOn = false;
  let subscription: { remove: () => void } | undefined;
  const set = (next: boolean) => {
    isOn = next;
    for (const listener of listeners) listener();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    if (listeners.size === 1) {
      subscription = AccessibilityInfo.addEventListener(event, set);
      void ask().then(set);
    }
    return () => {
      listeners.delete(listener);
      if (listeners.size === 0) subscription?.remove();
    };
  };
  const get = () => isOn;
  return () => useSyncExternalStore(subscribe, get, get);
}

/** Whether somebody has the screen read to them, who can't swipe or press for long. */
export const useScreenReader = createSettingHook('screenReaderChanged', () =>
  AccessibilityInfo.isScreenReaderEnabled(),
);

export const useReducedMotion = createSettingHook('reduceMotionChanged', () =>
  AccessibilityInfo.isReduceMotionEnabled(),
);
