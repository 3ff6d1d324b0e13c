import { createSelectorByOrganizationId } from '../organizations/selectors';

export const getKisiLocksByOrganizationId = createSelectorByOrganizationId(
  ({ kisiLocksReducers }) => kisiLocksReducers.kisiLocks,
);
