/**
 * Hands over the address of this installation, now and whenever it changes. The service reaches iPhones through
 * Firebase, and there is no address until the person allows messages.
 */
export function followToken(permission: Promise<boolean>, onToken: (token: string) => void) {
  let isFollowing = true;
  let stop: (() => void) | undefined;
  const tell = (token: string) => {
    if (isFollowing) onToken(token);
  };
  const follow = async () => {
    if (!(await permission) || !isFollowing) return;
    const { getMessaging, getToken, onTokenRefresh } = await import('@react-native-firebase/messaging');
    const messaging = getMessaging();
    stop = onTokenRefresh(messaging, tell);
    tell(await getToken(messaging));
  };
  // A build without Firebase's file is without its library too.
  follow().catch(() => undefined);
  return {
    remove: () => {
      isFollowing = false;
      stop?.();
    },
  };
}
