/*
 * Answers the same list of network names to whoever asks.
 */
import { openRoute } from './router';

export const integrationRoutes = [
  openRoute('GET', '/integrations/ironwifi/v1.0/networks_ssids', () => ({ ssids: ['Old Brewery Guests'] })),
];
