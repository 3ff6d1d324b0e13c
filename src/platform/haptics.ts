import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';

/** A short pulse; nobody waits for it, and devices without a motor stay still. */
export function triggerHapticFeedback(kind?: 'notificationSuccess') {
  const pulse = kind ? notificationAsync(NotificationFeedbackType.Success) : impactAsync(ImpactFeedbackStyle.Light);
  pulse.catch(() => undefined);
}
