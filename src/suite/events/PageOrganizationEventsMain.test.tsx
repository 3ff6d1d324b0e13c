/*
 * Opens an organization's events page while the events request is answered with an empty list,
 * then gives the test service back its say and pulls to refresh, after which the event must be on
 * screen.
 */
import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { pushPage } from '@/navigation/stacks';
import { renderScreen } from '@/test/renderScreen';

const organizationId = 'old-brewery';

test('an event that was announced meanwhile comes with a pull, also where there was none', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'leo' });
  // Only requests whose address contains '/events?' get the empty list; the others still go to
  // fetchFromService.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    url.includes('/events?') ? Response.json({ events: [] }) : fetchFromService(url, init)) as typeof fetch;
  await act(async () => pushPage({ name: 'PageOrganizationEventsMain', props: { organizationId } }));
  expect(await screen.findByText('No Events')).toBeTruthy();

  globalThis.fetch = fetchFromService as typeof fetch;
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(await screen.findByText('Soup Evening')).toBeTruthy();
});
