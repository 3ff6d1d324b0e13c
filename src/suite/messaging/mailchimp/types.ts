/*
 * Describes a synced account whose own fields may all be absent, so readers must treat an unset
 * switch as well as a false one.
 */
import type { SyncedAccount } from '@/suite/integrations/sync';

export interface MailchimpAccount extends SyncedAccount {
  accountName?: string | null;
  adminTagSyncEnabled?: boolean;
  companyManagerTagSyncEnabled?: boolean;
  companyTitleTagSyncEnabled?: boolean;
  /** The audience that members are copied to. */
  listId?: string | null;
  listName?: string | null;
  loginEmail?: string | null;
  loginName?: string | null;
  organizationTagSyncEnabled?: boolean;
}
