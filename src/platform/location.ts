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

/** `revoked` when the person doesn't want to be asked again. */
export type LocationPermission = 'denied' | 'granted' | 'revoked';

const isPreciseGranted = ({ android, granted }: LocationPermissionResponse) =>
  granted && (Platform.OS !== 'android' || android?.accuracy === 'fine');

/** Whether the app may read the precise location already; asks nobody. */
export const hasLocationPermission = async () => isPreciseGranted(await getForegroundPermissionsAsync());

/** Asks for the precise location, unless the app may read it already. */
export async function askLocationPermission(): Promise<LocationPermission> {
  const answer = await requestForegroundPermissionsAsync();
  if (isPreciseGranted(answer)) return 'granted';
  return answer.canAskAgain ? 'denied' : 'revoked';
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
