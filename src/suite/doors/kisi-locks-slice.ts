import { patchInPlace, replaceAll, scopedReplace } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { KisiLock } from './types';

/** Two locations may share a lock: each then has its own record of it, with the same id. */
export const kisiLocksReducers = entitySlice<{ kisiLocks: KisiLock[] }>('kisiLocks', {
  FETCH_ACCESS_KISI_LOCKS_GET_SUCCESS: (locks, { meta, payload }) =>
    scopedReplace(locks, payload.locks, { organizationRef: meta.organizationId }),
  FETCH_ACCESS_KISI_LOCK_UNLOCK_SUCCESS: (locks, { meta }) =>
    patchInPlace(locks, meta.lockId, { isUnlocked: true, isUnseen: false }),
  KISI_ACCESS_FAILED: (locks) => replaceAll(locks, []),
  KISI_LOCKS_UNSEEN: (locks, { organizationId }) =>
    locks.map((lock) => (lock.organizationRef === organizationId ? { ...lock, isUnseen: true } : lock)),
});
