import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  requestPermissionsAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';
import whiteLabel from '../../config/white-label.json';

/** What the service puts into a push message. */
export type PushData = Record<string, unknown>;

export interface PushListeners {
  /** A message that arrives while the app is in front. */
  onMessage: (data: PushData) => void;
  /** A tap on a notification, also on the one that started the app. */
  onTap: (data: PushData) => void;
  /** The address of this installation, now and whenever it changes. */
  onToken: (token: string) => void;
}

function getData({ request: { content, trigger } }: Notification): PushData {
  if (trigger && 'remoteMessage' in trigger && trigger.remoteMessage) return trigger.remoteMessage.data;
  if (trigger && 'payload' in trigger && trigger.payload) return trigger.payload;
  return content.data ?? {};
}

async function getToken(): Promise<string | undefined> {
  try {
    // Android asks the person only for an app that has a channel, and hands out the token whatever they say.
    await setNotificationChannelAsync('default', {
      importance: AndroidImportance.DEFAULT,
      name: whiteLabel.config.name,
    });
    const { granted } = await requestPermissionsAsync();
    if (Platform.OS === 'ios' && !granted) return undefined;
    return String((await getDevicePushTokenAsync()).data);
  } catch {
    return undefined;
  }
}

/** Follows push messages until the returned function is called. */
export function startPush({ onMessage, onTap, onToken }: PushListeners): () => void {
  const isShown = Platform.OS === 'ios';
  setNotificationHandler({
    handleNotification: async () => ({
      shouldPlaySound: isShown,
      shouldSetBadge: false,
      shouldShowBanner: isShown,
      shouldShowList: isShown,
    }),
  });
  const subscriptions = [
    addNotificationReceivedListener((notification) => onMessage(getData(notification))),
    addNotificationResponseReceivedListener(({ notification }) => onTap(getData(notification))),
    addPushTokenListener(({ data }) => onToken(String(data))),
  ];
  const first = getLastNotificationResponse();
  if (first) {
    // Else it would open its page again after the next sign-in.
    clearLastNotificationResponse();
    onTap(getData(first.notification));
  }
  void getToken().then((token) => token && onToken(token));
  return () => {
    setNotificationHandler(null);
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** The number on the app's icon. */
export function setBadge(count: number) {
  setBadgeCountAsync(count).catch(() => undefined);
}
