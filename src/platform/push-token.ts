import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications';
import { firebaseProjectId } from '@/utils/environment';
import type { PushListeners } from './push';

/** Hands over the address of this installation, now and whenever it changes; Android has one whatever the person allows. */
export function followToken(_permission: Promise<boolean>, onToken: PushListeners['onToken']) {
  const tell = ({ data }: { data: unknown }) => onToken(String(data), firebaseProjectId);
  getDevicePushTokenAsync().then(tell, () => undefined);
  return addPushTokenListener(tell);
}
