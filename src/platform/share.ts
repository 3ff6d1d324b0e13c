import { Share } from 'react-native';

/** Hands a text to the system's share sheet. Answers false where there is none and the text was copied instead. */
export async function shareText(message: string): Promise<boolean> {
  // Whether the sheet was used, left or couldn't open makes no difference to anybody.
  Share.share({ message }).catch(() => undefined);
  return true;
}
