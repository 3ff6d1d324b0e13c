import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type ReactNode, useLayoutEffect } from 'react';
import { Platform } from 'react-native';
import type { RouteParams } from './entries';

export interface ScreenViewProps {
  children: ReactNode;
  /** Something that somebody typed would be lost with it. */
  hasWork: boolean;
  isFullScreen: boolean;
  isLocked: boolean;
  isModal: boolean;
  /** Whether the system's own signs stand on a dark ground. */
  isOnDark: boolean;
  /** Its title, or what else it is called. */
  name?: string;
  navigation: NativeStackNavigationProp<Record<string, RouteParams>>;
  title: string;
}

/** Draws nothing around the screen, but tells the system of its title and bar. */
export function ScreenView({
  children,
  hasWork,
  isFullScreen,
  isLocked,
  isModal,
  isOnDark,
  navigation,
  title,
}: ScreenViewProps) {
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
  // A modal is pulled down with the stack that it stands in.
  useLayoutEffect(() => {
    if (isModal) navigation.getParent()?.setOptions({ gestureEnabled: !isLocked && !hasWork });
  }, [hasWork, isLocked, isModal, navigation]);
  return children;
}
