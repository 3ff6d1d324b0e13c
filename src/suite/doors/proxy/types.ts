/*
 * A location's Proxy account: the picked ids and their names, which may be null or missing.
 */
import type { IntegrationAccount } from '@/suite/integrations/types';

export interface ProxyAccount extends IntegrationAccount {
  groupId?: string | null;
  groupName?: string | null;
  isEnabled?: boolean;
  orgId?: string | null;
  orgName?: string | null;
  siteId?: string | null;
  siteName?: string | null;
}
