import type { IntlShape } from 'react-intl';
import { askLocationPermission } from '@/platform/location';
import { showToast } from '@/platform/toast';

interface Options {
  intl: IntlShape;
  /** For those who need the place itself, and not only what the system ties to the permission. */
  isPrecise?: boolean;
}

/** Whether the app may read where the device is; asks if need be, and tells a refusal. */
export async function getLocationPermission({ intl, isPrecise = false }: Options): Promise<boolean> {
  const answer = await askLocationPermission();
  if (answer === 'denied') showToast(intl.formatMessage({ defaultMessage: 'Location permission denied by user.' }));
  if (answer === 'revoked') showToast(intl.formatMessage({ defaultMessage: 'Location permission revoked by user.' }));
  if (answer !== 'approximate') return answer === 'granted';
  if (isPrecise) showToast(intl.formatMessage({ defaultMessage: 'Turn on "Precise Location" in Settings.' }));
  return !isPrecise;
}
