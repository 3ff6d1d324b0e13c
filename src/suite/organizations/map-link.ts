import { Platform } from 'react-native';
import { encodeForUrl } from '@/utils/encode';

/** Shows an address on the device's maps. */
export function getMapUrl(address: string) {
  const query = encodeForUrl(address);
  return Platform.OS === 'ios' ? `http://maps.apple.com/?q=${query}&z=13` : `https://www.google.com/maps?q=${query}`;
}
