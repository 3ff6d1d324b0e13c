import { plain } from '../../store/request';

/** The names of the networks that a location's IronWifi account runs. */
export const fetchIntegrationsIronWifiNetworksSSIDsGet = plain({
  path: '/integrations/ironwifi/v1.0/networks_ssids',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  answer: ({ ssids }: { ssids: string[] }) => ssids,
});

/** A calendar of the location's Google account. */
export interface GoogleCalendar {
  id: string;
  title: string;
}

export const fetchGoogleCalendarsGet = plain({
  path: '/integrations/google/v1.0/calendars',
  query: ({ organizationRef }: { organizationRef: string }) => ({ organizationRef }),
  answer: ({ calendars }: { calendars: GoogleCalendar[] }) => calendars,
});
