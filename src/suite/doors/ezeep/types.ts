/*
 * Adds the owner's names and the chosen user group to a synced account.
 */
import type { SyncedAccount } from '@/suite/integrations/sync';

export interface EzeepAccount extends SyncedAccount {
  organizationName?: string | null;
  userGroupId?: string | null;
  userGroupName?: string | null;
  username?: string | null;
}
