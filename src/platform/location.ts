import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { Platform } from 'react-native';

export interface Position {
  latitude: number;
  longitude: number;
}

/** `revoked` when the person doesn't want to be asked again. */
export type LocationPermission = 'denied' | 'granted' | 'revoked';

/** Asks for the precise location, unless the app may read it already. */
export async function askLocationPermission(): Promise<LocationPermission> {
  const { android, canAskAgain, granted } = await requestForegroundPermissionsAsync();
  const isPrecise = Platform.OS !== 'android' || android?.accuracy === 'fine';
  if (granted && isPrecise) return 'granted';
  return canAskAgain ? 'denied' : 'revoked';
}

export async function getPosition(): Promise<Position> {
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.High });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
