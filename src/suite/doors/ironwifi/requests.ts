/*
 * Defines the requests for IronWiFi networks and captive portals. The two reads reshape or narrow
 * their answers into lists to choose from, and connecting posts the chosen portal's id with its
 * rules. An update is put together by `updating` from two parts: one finds the portal in the
 * location's account, the other sends a whole portal with PUT.
 */
import { plain } from '@/store/request';
import type { Thunk } from '@/store/store';
import { updating } from '@/store/updating';
import { accountRequests } from '@/suite/integrations/requests';
import type { AccessRules, CaptivePortal, IronWifiAccount } from './types';

interface OfLocation {
  organizationId: string;
}

export const fetchIronWifiNetworksGet = plain({
  path: '/integrations/ironwifi/v1.0/networks',
  list: 'iwNetworks',
  // The queries call the location `organizationRef`, while the bodies below use `organizationId`.
  query: ({ organizationId }: OfLocation) => ({ organizationRef: organizationId }),
  // The answer has no `name`, so `nasname` takes its place and the entries become pairs of id and
  // name.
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
  // A missing `isUsed` counts as free: of three portals with true, false and no flag, the last two
  // remain.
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

/**
 * The id in the path comes from inside the nested portal, so the portal must be passed whole, not
 * just its changed fields.
 */
const sendCaptivePortal = plain({
  method: 'PUT',
  path: '/integrations/ironwifi/v1.0/captive_portals/:iwCaptivePortal.id',
  body: ({ iwCaptivePortal, organizationId }: OfLocation & { iwCaptivePortal: CaptivePortal }) => ({
    iwCaptivePortal,
    organizationId,
  }),
  // Keeps the wrapper, unlike the connect request, so that it has the same shape as what the
  // reading part of the update returns.
  answer: (body: Answer) => body,
});

interface OfPortal extends OfLocation {
  iwCaptivePortalId: string;
}

export const fetchIntegrationsIronWifiCaptivePortalUpdate = updating(
  'iwCaptivePortal',
  ({ iwCaptivePortalId, organizationId }: OfPortal): Thunk<Promise<{ iwCaptivePortal?: CaptivePortal }>> =>
    async (dispatch) => {
      // The portal is looked up in the account's own list, not asked for by itself. If its id is
      // no longer there, or the account has no list, `iwCaptivePortal` is `undefined`.
      const { account } = await dispatch(accountRequests.ironwifi.get({ organizationId }));
      const { iwCaptivePortals = [] } = account as IronWifiAccount;
      return { iwCaptivePortal: iwCaptivePortals.find(({ id }) => id === iwCaptivePortalId) };
    },
  sendCaptivePortal,
);

export const fetchIntegrationsIronWifiCaptivePortalDisconnect = plain({
  method: 'DELETE',
  path: '/integrations/ironwifi/v1.0/captive_portals/:iwCaptivePortalId',
  answer: 'ignored',
});
