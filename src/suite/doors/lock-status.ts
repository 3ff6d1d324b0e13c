import { defineMessage } from 'react-intl';
import type { KisiLock } from './types';

interface Lock extends Pick<KisiLock, 'isLockedDown' | 'isOnline' | 'isUnlocked' | 'isUnseen'> {
  isUnlocking: boolean;
}

/** What a lock is doing, in words; what keeps it from opening comes first. */
export function getLockStatus({ isLockedDown, isOnline, isUnlocked, isUnlocking, isUnseen }: Lock) {
  if (!isOnline) return defineMessage({ defaultMessage: 'Offline' });
  if (isLockedDown) return defineMessage({ defaultMessage: 'Locked Down' });
  if (isUnlocking) return defineMessage({ defaultMessage: 'Unlocking' });
  if (isUnseen) return undefined;
  return isUnlocked ? defineMessage({ defaultMessage: 'Unlocked' }) : defineMessage({ defaultMessage: 'Locked' });
}
