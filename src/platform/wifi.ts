import WifiManager from 'react-native-wifi-reborn';

/** Whether the app can see and choose the device's network. */
export const isWifiAvailable = true;

/** Needs the location permission. Its errors have a `code` and a `message`. */
export function getCurrentNetwork(): Promise<string> {
  return WifiManager.getCurrentWifiSSID();
}

/** Needs the location permission. Without a password the network is open. */
export function joinNetwork(name: string, password?: string, isWep = false): Promise<void> {
  return WifiManager.connectToProtectedWifiSSID({ isWEP: isWep, password: password || null, ssid: name });
}
