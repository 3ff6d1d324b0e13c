// Bundlers take a .ts file before the .web.tsx one, so this one ends alike.
import { Alert } from 'react-native';

export interface AlertButton {
  label: string;
  onTap?: () => void;
}

export interface AlertOptions {
  /** From the negative to the positive one. Without them the platform's own button closes the alert. */
  buttons?: readonly AlertButton[];
  /** Whether a tap outside or the back button closes it. */
  isCancelable?: boolean;
  text: string;
  title: string;
}

export function showAlert({ buttons, isCancelable = true, text, title }: AlertOptions) {
  Alert.alert(
    title,
    text,
    buttons?.map(({ label, onTap }) => ({ onPress: onTap, style: onTap ? 'default' : 'cancel', text: label })),
    { cancelable: isCancelable },
  );
}
