import { Platform } from 'react-native';
import type { BarButton } from './ScreenFrame';

/** The button that sends a form: a tick on Android, its text elsewhere. */
export const getSubmitButton = (button: BarButton): BarButton => ({
  ...button,
  icon: Platform.OS === 'android' ? 'done' : undefined,
});
