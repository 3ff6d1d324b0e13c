/*
 * Tests the guard of location pages from the outside: a screen is rendered against the sample
 * service, a route is opened, and the texts on the screen tell what the guard decided. Tests swap
 * `globalThis.fetch` to play a lost connection or a certain answer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { resetOpenGuard } from '@/navigation/open-guard';
import { openRoute } from '@/navigation/stacks';
import { EXCEPTION_USER_NOT_FOUND } from '@/store/error-types';
import { renderScreen } from '@/test/renderScreen';
import { createSend } from '../../service/fetch';

async function open(route: string) {
  resetOpenGuard();
  // `act` lets the updates that opening sets off run before the test goes on.
  await act(async () => openRoute(route));
}

test('a linked page waits for its location, which counts as missing only when the service says so', async () => {
  const { fetchFromService } = await renderScreen('PageProfileUserMain', { userId: 'leo' }, { as: 'nora' });
  // `fetch` rejects with a TypeError when there is no network, so the guard has to show an error
  // that can be retried, not a missing page.
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await open('/suite/organizations/old-brewery/information');
  expect(await screen.findByText('No internet connection.')).toBeTruthy();

  globalThis.fetch = fetchFromService as typeof fetch;
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('The coffee machine')).toBeTruthy();

  await open('/suite/organizations/nowhere/information');
  expect(await screen.findByText("We couldn't find the page you were looking for.")).toBeTruthy();
  // Closing the page that wasn't found uncovers the location's page opened before.
  fireEvent.press(screen.getByRole('button', { name: 'Return' }));
  expect(await screen.findByText('The coffee machine')).toBeTruthy();
});

test('a visitor, who is no member anywhere, gets past as well', async () => {
  await renderScreen('PageOrganizationInformationMain', { organizationId: 'old-brewery' });
  expect(await screen.findByText('Log In Required')).toBeTruthy();
});

test('whoever was just made an administrator gets into what was closed to them', async () => {
  const { fetchFromService, service } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  const { membership } = await (await fetchFromService('/memberships/v1.2/2')).json();
  // Nora changes the role at the service directly, so Leo's store still holds the old one. The
  // guard finds him without access and asks for the location again before it decides.
  await createSend(service, 'nora')('PUT', '/memberships/v1.2/2', {
    membership: { ...membership, roleType: 'ADMIN_ROLE_TYPE' },
  });
  await open('/suite/organizations/old-brewery/settings');
  expect(await screen.findByRole('button', { name: 'General' })).toBeTruthy();
});

test('a page gives way when its location is gone, and asks for it again', async () => {
  const organizationId = 'old-brewery';
  const { store } = await renderScreen('PageOrganizationRoomsMain', { organizationId }, { as: 'nora' });
  expect(await screen.findByText('Brew Hall')).toBeTruthy();
  // Goes offline before the location is removed: the connection error can then only come from a
  // new request.
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await act(async () => store.dispatch({ type: 'ORGANIZATION_REMOVE', meta: { organizationId } }));
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
});

test('a membership that the service lists but doesn’t know is asked for once, not without end', async () => {
  const { fetchFromService, rest } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  const asked: string[] = [];
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    asked.push(url);
    // Ends a runaway loop with an error, where the test would otherwise hang.
    if (asked.length > 100) throw new Error('There is no end.');
    // Only this membership is unknown; everything else is answered by the service as usual.
    if (!url.endsWith('/memberships/v1.2/2')) return fetchFromService(url, init);
    return Response.json({ error: { type: EXCEPTION_USER_NOT_FOUND } }, { status: 404 });
  }) as typeof fetch;
  await open('/suite/organizations/old-brewery/membership');
  await rest();
  // The guard remembers for whom the page was opened, and so doesn't ask again once the membership
  // is gone.
  expect(asked.filter((url) => url.includes('/memberships/'))).toHaveLength(1);
});
