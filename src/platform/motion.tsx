/*
 * Every glide is one animated number between 0 and 1, which the function that `useGlide` returns
 * maps onto any pair of style values. `AppearingView` drives the same hook from its own state,
 * which turns true only after the first render, so its opacity runs from 0 to 1.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { useReducedMotion } from './accessibility';

const GLIDE_MSEC = 200;
const curve = Easing.bezier(0.2, 0, 0, 1);

/** Answers what lies between a style's two values: it glides from one to the other in a `GlidingView`. */
export function useGlide(isOn: boolean) {
  const isReduced = useReducedMotion();
  const target = isOn ? 1 : 0;
  // Starts at the target, so nothing moves on mount.
  const [progress] = useState(() => new Animated.Value(target));
  // A change midway stops the running animation, and the next one goes on from the value reached.
  useEffect(() => {
    const animation = Animated.timing(progress, {
      duration: isReduced ? 0 : GLIDE_MSEC,
      easing: curve,
      toValue: target,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [isReduced, progress, target]);
  return <Value extends number | string>(off: Value, on: Value) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [off, on] as number[] | string[] });
}

export const GlidingView = Animated.View;

/** It isn't there at once. */
export function AppearingView({ style, ...props }: ViewProps) {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => setIsThere(true), []);
  const opacity = useGlide(isThere)(0, 1);
  return <GlidingView {...props} style={[style, { opacity }]} />;
}
