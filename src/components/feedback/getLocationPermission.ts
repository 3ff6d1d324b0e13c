import type { IntlShape } from 'react-intl';
import { askLocationPermission } from '@/platform/location';
import { showToast } from '@/platform/toast';

/** Whether the app may read where exactly the device is; asks if need be, and tells a refusal. */
export async function getLocationPermission({ intl }: { intl: IntlShape }): Promise<boolean> {
  const answer = await askLocationPermission();
  if (answer === 'denied') showToast(intl.formatMessage({ defaultMessage: 'Location permission denied by user.' }));
  if (answer === 'revoked') showToast(intl.formatMessage({ defaultMessage: 'Location permission revoked by user.' }));
  return answer === 'granted';
}
