import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { Platform } from 'react-native';
import type { RouteParams } from './entries';

export type StackNavigation = NativeStackNavigationProp<Record<string, RouteParams>>;

export interface Header {
  isFullScreen: boolean;
  isLocked: boolean;
  /** Whether the system's own signs stand on a dark ground. */
  isOnDark: boolean;
  title: string;
}

/** Tells the system of a screen's title and bar. */
export function useHeader(navigation: StackNavigation, { isFullScreen, isLocked, isOnDark, title }: Header) {
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: !isLocked,
      headerShown: Platform.OS === 'ios' && !isFullScreen,
      navigationBarHidden: isFullScreen,
      statusBarHidden: isFullScreen,
      statusBarStyle: isOnDark ? 'light' : 'dark',
      title,
    });
  }, [isFullScreen, isLocked, isOnDark, navigation, title]);
}
