/*
 * Drives `startPush`, `ignoreTaps` and the iPhone's `followToken` over a mocked notification
 * library. Listeners are never fired by a system here: a test takes the callback that was
 * registered last from the mock and calls it. The last tap is shared between a mocked getter and
 * its clearing function, so a tap outlives a stop just as it would on a device.
 */
import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  requestPermissionsAsync,
} from 'expo-notifications';
import { TurboModuleRegistry } from 'react-native';
import { ignoreTaps, startPush } from './push';

jest.unmock('./push');
// The ending in the name picks this variant whatever platform the tests resolve files for; the
// iPhone's is loaded by itself in the last test.
jest.mock('./push-token', () => jest.requireActual('./push-token.ts'));
jest.mock('expo-notifications', () => {
  // Each listener function gets a mock of its own, so `lastCall` of one never holds a callback of
  // another.
  const subscribe = () => jest.fn(() => ({ remove: jest.fn() }));
  return {
    AndroidImportance: {},
    addNotificationReceivedListener: subscribe(),
    addNotificationResponseReceivedListener: subscribe(),
    addPushTokenListener: subscribe(),
    clearLastNotificationResponse: jest.fn(),
    getDevicePushTokenAsync: async () => ({ data: 'token' }),
    getLastNotificationResponse: jest.fn(() => null),
    requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
    setNotificationChannelAsync: async () => null,
    setNotificationHandler: jest.fn(),
  };
});

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({ app: { options: { projectId: 'project' } } }),
  getToken: async () => 'firebase token',
  onTokenRefresh: () => () => undefined,
}));

const response = { notification: { request: { content: { data: { action: 'tap' } } } } };

/** As the system does: it keeps the last tap until it is cleared. */
function tapNotification() {
  // Kept before the listener hears of it: `answerTap` clears it in that call, and the other way
  // round it would be left for the next start.
  jest.mocked(getLastNotificationResponse).mockReturnValue(response as never);
  jest.mocked(addNotificationResponseReceivedListener).mock.lastCall?.[0](response as never);
}

beforeEach(() => {
  jest
    .mocked(clearLastNotificationResponse)
    .mockImplementation(() => jest.mocked(getLastNotificationResponse).mockReturnValue(null) as never);
});

test('a notification opens once, and never for whoever signs in next', () => {
  const onTap = jest.fn();
  const listeners = { onMessage: jest.fn(), onTap, onToken: jest.fn() };
  const stop = startPush(listeners);
  tapNotification();
  stop();
  // Started and stopped at once, so only a tap that was still kept could reach `onTap`.
  startPush(listeners)();
  expect(onTap).toHaveBeenCalledTimes(1);
  const stopIgnoring = ignoreTaps();
  tapNotification();
  stopIgnoring();
  startPush(listeners)();
  expect(onTap).toHaveBeenCalledTimes(1);
});

test('the token is told once, without waiting for what the person allows', async () => {
  const onToken = jest.fn();
  // Never settles, so a token that waited for the answer would never come.
  jest.mocked(requestPermissionsAsync).mockReturnValueOnce(new Promise(() => undefined));
  startPush({ onMessage: jest.fn(), onTap: jest.fn(), onToken });
  await Promise.resolve();
  await Promise.resolve();
  // The same token for the second time: `known` in `startPush` holds it back.
  jest.mocked(addPushTokenListener).mock.lastCall?.[0]({ data: 'token', type: 'android' });
  expect(onToken.mock.calls).toEqual([['token', undefined]]);
});

test('an iPhone has a token once the person allows messages', async () => {
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});
  const { followToken } = jest.requireActual('./push-token.ios.ts');
  const onToken = jest.fn();
  followToken(Promise.resolve(false), onToken);
  // Lets the awaits and the import inside `followToken` finish first.
  await new Promise(setImmediate);
  expect(onToken).not.toHaveBeenCalled();
  followToken(Promise.resolve(true), onToken);
  await new Promise(setImmediate);
  expect(onToken.mock.calls).toEqual([['firebase token', 'project']]);
});
