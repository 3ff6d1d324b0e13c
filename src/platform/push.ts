import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type Notification,
  type NotificationResponse,
  requestPermissionsAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';
import whiteLabel from '../../config/white-label.json';
import { displayMode } from './display-mode';
import { followToken } from './push-token';

/** What the service puts into a push message. */
export type PushData = Record<string, unknown>;

export interface PushListeners {
  /** A message that arrives while the app is in front. */
  onMessage: (data: PushData) => void;
  /** A tap on a notification, also on the one that started the app. */
  onTap: (data: PushData) => void;
  /** The address of this installation, now and whenever it changes, and the Firebase project that it belongs to. */
  onToken: (token: string, projectId?: string) => void;
}

function getData({ request: { content, trigger } }: Notification): PushData {
  if (trigger && 'remoteMessage' in trigger && trigger.remoteMessage) return trigger.remoteMessage.data;
  if (trigger && 'payload' in trigger && trigger.payload) return trigger.payload;
  return content.data ?? {};
}

/** Android asks the person only for an app that has a channel. */
async function askPermission(): Promise<boolean> {
  await setNotificationChannelAsync('default', {
    importance: AndroidImportance.DEFAULT,
    name: whiteLabel.config.name,
  });
  return (await requestPermissionsAsync()).granted;
}

/** The system keeps the last tap until it is told to forget it, and would open its page again at the next sign-in. */
function answerTap(response: NotificationResponse | null, onTap: PushListeners['onTap']) {
  if (!response) return;
  clearLastNotificationResponse();
  onTap(getData(response.notification));
}

/** For while nobody is signed in: what was meant for the last person must not open for the next one. */
export function ignoreTaps(): () => void {
  clearLastNotificationResponse();
  const subscription = addNotificationResponseReceivedListener(() => clearLastNotificationResponse());
  return () => subscription.remove();
}

/** Follows push messages until the returned function is called. */
export function startPush({ onMessage, onTap, onToken }: PushListeners): () => void {
  setNotificationHandler({
    handleNotification: async () => {
      const isShown = Platform.OS === 'ios' && !displayMode.get();
      return { shouldPlaySound: isShown, shouldSetBadge: false, shouldShowBanner: isShown, shouldShowList: isShown };
    },
  });
  // The system may hand out the same token twice.
  let known: string | undefined;
  const tellToken: typeof onToken = (token, projectId) => {
    if (token !== known) onToken(token, projectId);
    known = token;
  };
  const subscriptions = [
    addNotificationReceivedListener((notification) => onMessage(getData(notification))),
    addNotificationResponseReceivedListener((response) => answerTap(response, onTap)),
    followToken(
      askPermission().catch(() => false),
      tellToken,
    ),
  ];
  answerTap(getLastNotificationResponse(), onTap);
  return () => {
    setNotificationHandler(null);
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** The number on the app's icon. Android counts the notifications by itself, and would take them all away for a 0. */
export function setBadge(count: number) {
  if (Platform.OS === 'ios') setBadgeCountAsync(count).catch(() => undefined);
}
