import type { IntegrationAccount } from '@/suite/integrations/types';

export interface KisiAccount extends IntegrationAccount {
  domain?: string | null;
  /** Whether Kisi writes to the people who get access. */
  notifyEnabled?: boolean;
  organizationName?: string | null;
  placeId?: number | null;
  placeName?: string | null;
  /** Who connected the account. */
  userEmail?: string | null;
  userImage?: string | null;
  userName?: string | null;
}
