import { Platform } from 'react-native';
import { getBundleId } from './device';
import { openOutside } from './links';

/** Opens this app's page in the platform's store. Answers whether there was one to open. */
export async function openStorePage(appStoreId?: string | null): Promise<boolean> {
  if (Platform.OS === 'android') return openOutside(`market://details?id=${getBundleId()}`);
  return appStoreId ? openOutside(`itms-apps://apps.apple.com/app/id${appStoreId}`) : false;
}
