import type { LocationPermission, Position } from './location';

/** Indoors a position may never come. One that was found for the question whether the app may know it still holds. */
const limits: PositionOptions = { enableHighAccuracy: true, maximumAge: 10_000, timeout: 5000 };

export function getPosition(): Promise<Position> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      limits,
    );
  });
}

const readPermission = async () => (await navigator.permissions.query({ name: 'geolocation' })).state;

export const hasLocationPermission = async () => (await readPermission()) === 'granted';

/** A browser asks when the position is read, and remembers a refusal. */
export async function askLocationPermission(): Promise<LocationPermission> {
  const state = await readPermission();
  if (state !== 'prompt') return state === 'granted' ? 'granted' : 'revoked';
  try {
    await getPosition();
    return 'granted';
  } catch (error) {
    const isRefused = error instanceof GeolocationPositionError && error.code === error.PERMISSION_DENIED;
    return isRefused ? 'denied' : 'granted';
  }
}
