/*
 * A location's SALTO KS account: the email and the picked site, on top of what synced accounts
 * share.
 */
import type { SyncedAccount } from '@/suite/integrations/sync';

export interface SaltoKSAccount extends SyncedAccount {
  email?: string | null;
  siteId?: string | null;
  siteTitle?: string | null;
}
