/*
 * Extends the shared account with the Google profile and the four synchronization flags.
 */
import type { IntegrationAccount } from '@/suite/integrations/types';

/**
 * The flags are optional: the edit form reads a missing one as off.
 */
export interface GoogleAccount extends IntegrationAccount {
  email?: string | null;
  imageUrl?: string | null;
  memoSyncEnabled?: boolean;
  name?: string | null;
  titleSyncEnabled?: boolean;
  userEmailSyncEnabled?: boolean;
  userNameSyncEnabled?: boolean;
}
