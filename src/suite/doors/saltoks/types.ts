import type { SyncedAccount } from '../../integrations/sync';

export interface SaltoKSAccount extends SyncedAccount {
  email?: string | null;
  siteId?: string | null;
  siteTitle?: string | null;
}
