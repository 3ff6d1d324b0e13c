import { Share } from 'react-native';

/** Hands a text to the system's share sheet. Whether it was shared, left or couldn't open makes no difference. */
export function shareText(message: string) {
  Share.share({ message }).catch(() => undefined);
}
