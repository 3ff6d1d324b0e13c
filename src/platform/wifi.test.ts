/*
 * Takes joinNetwork through the system panel on fake time, once ending on the wanted network and
 * once on another. The test plays the person: it calls the app state listener itself, then changes
 * the current network.
 */
import { AppState, Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import { joinNetwork } from './wifi';

jest.mock('react-native-wifi-reborn', () => ({
  getCurrentWifiSSID: jest.fn(),
  setEnabled: jest.fn(),
  suggestWifiNetwork: jest.fn(),
}));
const { getCurrentWifiSSID, setEnabled, suggestWifiNetwork } = jest.mocked(WifiManager);

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  // From 29 on the choice is left to the panel.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(35);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['joined', 'Old Brewery'],
  ['left', 'Home'],
])('the network that a person chooses in the system panel is %s', async (end, chosen) => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  // Whoever once refused this app's suggestions can still choose.
  suggestWifiNetwork.mockRejectedValue(new Error('disallowed'));
  getCurrentWifiSSID.mockResolvedValue('Home');
  const result = joinNetwork('Old Brewery', 'beer').then(
    () => 'joined',
    () => 'left',
  );
  // However long the person stays away, joining waits for the app's return.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(suggestWifiNetwork).toHaveBeenCalledWith([{ password: 'beer', ssid: 'Old Brewery' }]);
  expect(setEnabled).toHaveBeenCalledWith(true);

  listen.mock.lastCall?.[1]('active');
  // The first looks still find Home, which mustn't end the search.
  await jest.advanceTimersByTimeAsync(2000);
  getCurrentWifiSSID.mockResolvedValue(chosen);
  // Outlasts all six looks, a second apart, so Home gets to fail.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await result).toBe(end);
});
