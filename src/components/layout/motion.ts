/*
 * Moves an animated number towards a target over 200 ms, or at once for people who asked the
 * system for less motion.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing } from 'react-native';

const GLIDE_MSEC = 200;
const curve = Easing.bezier(0.2, 0, 0, 1);

function useReducedMotion(): boolean {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    let isMounted = true;
    // The answer may arrive after the unmount, when the flag keeps it from setting state.
    void AccessibilityInfo.isReduceMotionEnabled().then((isEnabled) => isMounted && setIsReduced(isEnabled));
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);
    return () => {
      isMounted = false;
      subscription?.remove();
    };
  }, []);
  return isReduced;
}

/** A value that glides to `target` whenever that changes. */
export function useGlide(target: number): Animated.Value {
  const isReduced = useReducedMotion();
  // The initializer runs once, so one value serves the component for life; it starts at the first
  // target, which needs no glide.
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => {
    const animation = Animated.timing(value, {
      duration: isReduced ? 0 : GLIDE_MSEC,
      easing: curve,
      toValue: target,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [isReduced, target, value]);
  return value;
}
