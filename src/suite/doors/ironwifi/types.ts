import type { IntegrationAccount } from '@/suite/integrations/types';

/** Who gets onto a Wi-Fi without any condition. */
export type AccessType = 'admins' | 'members' | 'networkMembers' | 'public';

/** For how long. */
export type AccessPeriod = 'day' | 'forever' | 'month' | 'week';

/** Whom a portal lets in. Whoever doesn't fall under `accessType` needs one of the conditions. */
export interface AccessRules {
  accessPeriod: AccessPeriod;
  accessType: AccessType;
  deskBookingAccess: boolean;
  eventUserAccess: boolean;
  planAccess: boolean;
  roomBookingAccess: boolean;
  visitAccess: boolean;
}

/** Where people log in before a Wi-Fi takes them onto the internet. */
export interface CaptivePortal extends AccessRules {
  id: string;
  isUsed?: boolean;
  name: string;
  /** The network that it stands before. */
  nasname: string;
}

export interface IronWifiAccount extends IntegrationAccount {
  iwCaptivePortals?: CaptivePortal[];
  username?: string | null;
}
