import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications';

/** Hands over the address of this installation, now and whenever it changes; Android has one whatever the person allows. */
export function followToken(_permission: Promise<boolean>, onToken: (token: string) => void) {
  getDevicePushTokenAsync().then(
    ({ data }) => onToken(String(data)),
    () => undefined,
  );
  return addPushTokenListener(({ data }) => onToken(String(data)));
}
