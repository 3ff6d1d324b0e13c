/*
 * Selects a location's doors from the Kisi locks in the store.
 */
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';

export const getKisiLocksByOrganizationId = createSelectorByOrganizationId(
  ({ kisiLocksReducers }) => kisiLocksReducers.kisiLocks,
);
