import { openRoute, route } from '../router';

export const integrationRoutes = [
  openRoute('GET', '/integrations/ironwifi/v1.0/networks_ssids', () => ({ ssids: ['Old Brewery Guests'] })),
  route('GET', '/integrations/google/v1.0/calendars', () => ({
    calendars: [
      { id: 'rooms@fernhill.example', title: 'Rooms' },
      { id: 'team@fernhill.example', title: 'Team' },
    ],
  })),
];
