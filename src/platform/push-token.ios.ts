import { TurboModuleRegistry } from 'react-native';
import type { PushListeners } from './push';

/**
 * Hands over the address of this installation, now and whenever it changes. The service reaches iPhones through
 * Firebase, and there is no address until the person allows messages.
 */
export function followToken(permission: Promise<boolean>, onToken: PushListeners['onToken']) {
  let isFollowing = true;
  let stop: (() => void) | undefined;
  const follow = async () => {
    // A build without Firebase's file is without its native half too, and the library would end the app as it loads.
    if (!(await permission) || !TurboModuleRegistry.get('NativeRNFBTurboMessaging')) return;
    const { getMessaging, getToken, onTokenRefresh } = await import('@react-native-firebase/messaging');
    if (!isFollowing) return;
    const messaging = getMessaging();
    const tell = (token: string) => {
      if (isFollowing) onToken(token, messaging.app.options.projectId);
    };
    stop = onTokenRefresh(messaging, tell);
    tell(await getToken(messaging));
  };
  follow().catch(() => undefined);
  return {
    remove: () => {
      isFollowing = false;
      stop?.();
    },
  };
}
