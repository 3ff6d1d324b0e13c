import { plain } from '../../store/request';

/** The names of the networks that a location's IronWifi account runs. */
export const fetchIntegrationsIronWifiNetworksSSIDsGet = plain({
  path: () => '/integrations/ironwifi/v1.0/networks_ssids',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  answer: ({ ssids }: { ssids: string[] }) => ssids,
});
