import { plain } from '../../../store/request';
import type { AccessRules, CaptivePortal } from './types';

interface OfLocation {
  organizationId: string;
}

export const fetchIronWifiNetworksGet = plain({
  path: '/integrations/ironwifi/v1.0/networks',
  list: 'iwNetworks',
  query: ({ organizationId }: OfLocation) => ({ organizationRef: organizationId }),
  answer: ({ iwNetworks }: { iwNetworks: { id: string; nasname: string }[] }) =>
    iwNetworks.map(({ id, nasname }) => ({ id, name: nasname })),
});

/** The portals of a network that no location uses yet. */
export const fetchIronWifiCaptivePortalsGet = plain({
  path: '/integrations/ironwifi/v1.0/captive_portals',
  list: 'iwCaptivePortals',
  query: ({ iwNetworkId, organizationId }: OfLocation & { iwNetworkId: string }) => ({
    organizationRef: organizationId,
    iwNetworkId,
  }),
  answer: ({ iwCaptivePortals }: { iwCaptivePortals: CaptivePortal[] }) =>
    iwCaptivePortals.filter(({ isUsed }) => !isUsed),
});

interface Answer {
  iwCaptivePortal: CaptivePortal;
}

export const fetchIntegrationsIronWifiCaptivePortalConnect = plain({
  method: 'POST',
  path: '/integrations/ironwifi/v1.0/captive_portals',
  body: (args: OfLocation & { iwCaptivePortal: AccessRules & { id: string } }) => args,
  answer: ({ iwCaptivePortal }: Answer) => iwCaptivePortal,
});

export const fetchIntegrationsIronWifiCaptivePortalUpdate = plain({
  method: 'PUT',
  path: '/integrations/ironwifi/v1.0/captive_portals/:iwCaptivePortal.id',
  body: (args: OfLocation & { iwCaptivePortal: CaptivePortal }) => args,
  answer: ({ iwCaptivePortal }: Answer) => iwCaptivePortal,
});

export const fetchIntegrationsIronWifiCaptivePortalDisconnect = plain({
  method: 'DELETE',
  path: '/integrations/ironwifi/v1.0/captive_portals/:iwCaptivePortalId',
  answer: 'ignored',
});
