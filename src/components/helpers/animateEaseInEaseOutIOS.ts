import { LayoutAnimation, Platform } from 'react-native';

/** Animates the next change of layout; called right before the state changes. */
export function animateEaseInEaseOutIOS() {
  if (Platform.OS === 'ios') LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
}
