import { AppState, Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';

/** From Android 10 on a network that an app joins serves that app alone, and only until it ends. */
const isLeftToPerson = () => Platform.OS === 'android' && Platform.Version >= 29;

const LOOKS_AFTER_CHOICE = 6;
const LOOK_EVERY_MSEC = 1000;

const wait = (msec: number) => new Promise((resolve) => setTimeout(resolve, msec));

/** Whether the app can see and choose the device's network. */
export const isWifiAvailable = true;

/** Needs the location permission. Its errors have a `code` and a `message`. */
export function getCurrentNetwork(): Promise<string> {
  return WifiManager.getCurrentWifiSSID();
}

const waitForReturn = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** The device takes a moment to join what was chosen. */
async function isSoonOn(name: string): Promise<boolean> {
  for (let looks = 0; looks < LOOKS_AFTER_CHOICE; looks += 1) {
    if ((await getCurrentNetwork().catch(() => undefined)) === name) return true;
    await wait(LOOK_EVERY_MSEC);
  }
  return false;
}

/** Lets the person choose the network in the system's own panel. */
async function joinInPanel(name: string, password = '') {
  // Whoever doesn't take suggestions from this app types the password there.
  await WifiManager.suggestWifiNetwork([{ password, ssid: name }]).catch(() => undefined);
  const isBack = waitForReturn();
  // Only the person can: it opens the panel.
  WifiManager.setEnabled(true);
  await isBack;
  if (!(await isSoonOn(name))) throw new Error('Another network was chosen, or none.');
}

/** Needs the location permission. Without a password the network is open. */
export async function joinNetwork(name: string, password?: string) {
  if (isLeftToPerson()) await joinInPanel(name, password);
  else await WifiManager.connectToProtectedWifiSSID({ isWEP: false, password: password || null, ssid: name });
}
