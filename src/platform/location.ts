import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationObject,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';

export interface Position {
  latitude: number;
  longitude: number;
}

/**
 * `revoked` when the person doesn't want to be asked again. On iPhones `approximate` when they keep the precise location to
 * themselves, which only the settings change.
 */
export type LocationPermission = 'approximate' | 'denied' | 'granted' | 'revoked';

/** Android tells neither the place nor the network to apps that may know only roughly where it is. */
const isGranted = ({ android, granted }: LocationPermissionResponse) =>
  granted && (Platform.OS !== 'android' || android?.accuracy === 'fine');

/** Whether the app may see which network the device is on; asks nobody. */
export const hasLocationPermission = async () => isGranted(await getForegroundPermissionsAsync());

/** Asks for the precise location, unless the app may read it already. */
export async function askLocationPermission(): Promise<LocationPermission> {
  const answer = await requestForegroundPermissionsAsync();
  if (!isGranted(answer)) return answer.canAskAgain ? 'denied' : 'revoked';
  return answer.ios?.accuracy === 'reduced' ? 'approximate' : 'granted';
}

/** Indoors a position may never come. */
const POSITION_WAIT_MSEC = 5000;

/** Fails when the device doesn't find itself within a few seconds. */
export async function getPosition(): Promise<Position> {
  const { coords } = await new Promise<LocationObject>((resolve, reject) => {
    setTimeout(reject, POSITION_WAIT_MSEC);
    getCurrentPositionAsync({ accuracy: Accuracy.High }).then(resolve, reject);
  });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
