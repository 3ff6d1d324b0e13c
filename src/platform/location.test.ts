import { requestForegroundPermissionsAsync } from 'expo-location';
import { Platform } from 'react-native';
import { askLocationPermission } from './location';

jest.mock('expo-location', () => ({ requestForegroundPermissionsAsync: jest.fn() }));

test.each([
  ['ios', { granted: true, ios: { accuracy: 'full' } }, 'granted'],
  ['ios', { granted: true, ios: { accuracy: 'reduced' } }, 'approximate'],
  ['ios', { canAskAgain: false, granted: false, ios: { accuracy: 'full' } }, 'revoked'],
  ['android', { android: { accuracy: 'fine' }, granted: true }, 'granted'],
  ['android', { android: { accuracy: 'coarse' }, canAskAgain: true, granted: true }, 'denied'],
] as const)('on %s %j means %s', async (platform, answer, permission) => {
  jest.replaceProperty(Platform, 'OS', platform);
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue(answer as never);
  expect(await askLocationPermission()).toBe(permission);
});
