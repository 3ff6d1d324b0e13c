export function triggerHapticFeedback(kind?: 'notificationSuccess') {
  navigator.vibrate?.(kind ? [20, 60, 20] : 20);
}
