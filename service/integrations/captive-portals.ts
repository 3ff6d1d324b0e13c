/*
 * Lets administrators put the vendor's captive portals to use at their locations. The vendor's
 * networks and portals are fixed lists; what a location uses is the iwCaptivePortals list inside
 * its stored account. Reading and writing both reach that list through findPortals, which checks
 * the rights first, so an account has to be connected before a portal can be added.
 */
import type { CaptivePortal, IronWifiAccount } from '@/suite/doors/ironwifi/types';
import type { User } from '@/suite/people/types';
import type { Data } from '../data';
import { findById, removeById } from '../lists';
import { adminRoute, allow, isAdmin } from '../rights';
import { Refusal, route } from '../router';
import { getAccountKey } from './sample';

const path = '/integrations/ironwifi/v1.0';

const networks = [
  { id: 'brewery', nasname: 'brewery-guests' },
  { id: 'loft', nasname: 'loft-guests' },
];

/** What the vendor has: each stands before one network. */
const known = [
  { id: 'front', name: 'Front Room', nasname: 'brewery-guests' },
  { id: 'yard', name: 'Courtyard', nasname: 'brewery-guests' },
  { id: 'pier', name: 'Pier', nasname: 'loft-guests' },
];

function findPortals(data: Data, user: User, organizationId: string | null): CaptivePortal[] {
  // Rights come first: whoever lacks them is refused before the answer tells whether an account
  // exists.
  allow(isAdmin(data, user, organizationId ?? ''));
  const account = data.integrationAccounts.get(getAccountKey('ironwifi', organizationId ?? ''));
  if (!account) throw new Refusal('EXCEPTION_IW_NOT_CONNECTED');
  return (account as IronWifiAccount).iwCaptivePortals ?? [];
}

interface Body {
  iwCaptivePortal: CaptivePortal;
  organizationId: string;
}

export const captivePortalRoutes = [
  adminRoute('GET', `${path}/networks`, () => ({ iwNetworks: networks })),
  route('GET', `${path}/captive_portals`, ({ data, query, user }) => {
    const used = findPortals(data, user, query.get('organizationRef'));
    // For brewery the nasname is brewery-guests, which leaves front and yard. An unknown network
    // matches no portal and gives an empty list.
    const network = networks.find(({ id }) => id === query.get('iwNetworkId'));
    return {
      iwCaptivePortals: known
        .filter(({ nasname }) => nasname === network?.nasname)
        .map((portal) => ({ ...portal, isUsed: used.some(({ id }) => id === portal.id) })),
    };
  }),
  route('POST', `${path}/captive_portals`, ({ body, data, user }) => {
    const { iwCaptivePortal: given, organizationId } = body<Body>();
    // The vendor's fields are spread last, so name and nasname can't differ from what it knows.
    const iwCaptivePortal = { ...given, ...findById(known, given.id, 'EXCEPTION_IW_CAPTIVE_PORTAL_NOT_FOUND') };
    // The account's own list is handed out, so this push is what stores the portal.
    findPortals(data, user, organizationId).push(iwCaptivePortal);
    return { iwCaptivePortal };
  }),
  route('PUT', `${path}/captive_portals/:id`, ({ body, data, params, user }) => {
    const { iwCaptivePortal, organizationId } = body<Body>();
    const portals = findPortals(data, user, organizationId);
    const held = findById(portals, params.id, 'EXCEPTION_IW_CAPTIVE_PORTAL_NOT_FOUND');
    return { iwCaptivePortal: Object.assign(held, iwCaptivePortal) };
  }),
  route('DELETE', `${path}/captive_portals/:id`, ({ data, params, user }) => {
    for (const { id } of data.organizations.filter((location) => isAdmin(data, user, location.id))) {
      // Locations without an account are passed over, since findPortals would throw and end the
      // loop before the others.
      if (data.integrationAccounts.has(getAccountKey('ironwifi', id)))
        removeById(findPortals(data, user, id), params.id);
    }
  }),
];
