/*
 * Fills the sample's locations with accounts as if they had been connected earlier, and holds two
 * helpers that the routes use for the same work: one makes the key of an account in the map, the
 * other copies its status onto the owner. Every location gets stripe and kisi; the rest goes to
 * the first location alone.
 */
import type { IntegrationAccount } from '@/suite/integrations/types';
import type { Network, Organization } from '@/suite/organizations/types';
import { hourMsec } from '../time';
import { complete, vendors } from './vendors';

interface Owners {
  network: Network;
  organizations: Organization[];
}

export const getAccountKey = (vendor: string, ownerId: string) => `${vendor} ${ownerId}`;

/** Locations and the network tell how their accounts are doing. */
export function carryStatus(owner: Network | Organization, vendor: string, account: IntegrationAccount | undefined) {
  // The prefix can differ from the vendor's key: saltoks writes saltoKSConnectionStatus, and
  // ironwifi writes iwConnectionStatus.
  const { prefix } = vendors[vendor] ?? {};
  Object.assign(owner, {
    [`${prefix}ConnectionStatus`]: account?.connectionStatus ?? 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED',
    [`${prefix}SyncStatus`]: account?.syncStatus ?? 'INTEGRATION_SYNC_STATUS_DISABLED',
    ...(vendor === 'kisi' && { kisiAccessVisibilityType: account?.kisiAccessVisibilityType ?? 'members' }),
  });
}

/** All that can be paid for through a gateway. */
const payments = {
  chargeCardEnabled: true,
  creditsEnabled: true,
  deskBookingEnabled: true,
  eventEnabled: true,
  roomBookingEnabled: true,
  serviceEnabled: true,
};

/** What the locations have connected before. */
export function createIntegrationData(now: Date, { organizations }: Owners) {
  const integrationAccounts = new Map<string, IntegrationAccount>();
  // What is given stands for what somebody typed at the log-in; the choices are laid over what the
  // vendor makes of it.
  const connect = (organization: Organization, vendor: string, given = {}, choices = {}) => {
    // Shows up as lastSyncDate only where syncing is on, which here is ezeep.
    const twoHoursAgo = new Date(now.getTime() - 2 * hourMsec);
    const account = complete(vendor, { ...vendors[vendor]?.create(given), ...choices }, twoHoursAgo);
    integrationAccounts.set(getAccountKey(vendor, organization.id), account);
    carryStatus(organization, vendor, account);
  };
  for (const organization of organizations) {
    connect(organization, 'stripe', {}, payments);
    connect(organization, 'kisi', { domain: 'fernhill', email: 'nora@fernhill.example' });
  }
  const [brewery] = organizations;
  // With paybox only the location's status is set and no account is stored, so asking for the
  // account is refused although the location says connected.
  if (brewery) {
    connect(brewery, 'google');
    connect(brewery, 'ezeep', { username: 'nora@fernhill.example' }, { syncEnabled: true, userGroupId: 'old-brewery' });
    // This gateway has forgotten its merchant.
    brewery.payboxConnectionStatus = 'INTEGRATION_CONNECTION_STATUS_CONNECTED';
  }
  return { integrationAccounts };
}
