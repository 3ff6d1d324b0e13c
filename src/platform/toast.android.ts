/*
 * Hands the text to Android's own toast, so the host draws nothing.
 */
import { ToastAndroid } from 'react-native';

export function showToast(text: string) {
  ToastAndroid.show(text, ToastAndroid.SHORT);
}

export function ToastHost() {
  return null;
}
