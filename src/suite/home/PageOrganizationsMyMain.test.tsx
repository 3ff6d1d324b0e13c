/*
 * Runs the home page against a test service and checks what people see when things go wrong or are
 * unfinished: a pending request, an outdated app, damaged records, a hanging request and failed
 * settings. Each test renders the page as a named user, then changes the service, the store or the
 * clock, and looks at the screen, the store or the requests made. Some tests replace the global
 * `fetch` only after the first render, so that the page starts from sound data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, RefreshControl } from 'react-native';
import { getBuildNumber } from '@/platform/device';
import { keepSessionUp } from '@/suite/account/useSessionUpkeep';
import { fetchOrganizationsGet } from '@/suite/organizations/requests';
import { renderScreen } from '@/test/renderScreen';

// Jest lifts this call above the imports, so the page gets the mocked module too. The rest of the
// module stays real.
jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  getBuildNumber: jest.fn(() => '1'),
}));

// A return value set inside a test outlasts it, so the '0' of the version test would otherwise
// reach the tests after it.
beforeEach(() => jest.mocked(getBuildNumber).mockReturnValue('1'));

test('a location that somebody has only asked to join shows how that stands, and lets them change it', async () => {
  const { fetchFromService, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'sam' });
  expect(await screen.findByRole('button', { name: 'Request to join' })).toBeTruthy();

  const membershipRequest = { comment: 'Hello', organizationRef: 'old-brewery', userRef: 'sam' };
  // Puts the request on the service only. The store learns of it from the fetch that follows, as
  // it would on a device.
  await fetchFromService('/membership_requests/v1.1', {
    body: JSON.stringify({ membershipRequest, user: {} }),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  });
  await act(() => store.dispatch(fetchOrganizationsGet({ userRef: 'sam' })));
  expect(screen.getByText('Your request is in review.')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  // The comment sent above is found in the form, which shows that the modal got the request
  // itself.
  expect(await screen.findByDisplayValue('Hello')).toBeTruthy();
});

test('a version that the service no longer speaks with asks for an update', async () => {
  // Must come before the render, because the gate reads the build number once, when it mounts.
  jest.mocked(getBuildNumber).mockReturnValue('0');
  const { store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  expect(await screen.findByText('Your app is outdated')).toBeTruthy();
  expect(screen.queryByText('Old Brewery')).toBeNull();

  // The network's colours come later, and with them another background.
  const colors = { themeBackgroundColorBottom: '#203040', themeBackgroundColorTop: '#405060' };
  // The colours are spread last so that they win over those already in the configuration.
  const payload = { id: 'network', ...store.getState().appConfigReducers.appConfig, ...colors };
  await act(async () => store.dispatch({ type: 'FETCH_APP_CONFIG_GET_SUCCESS', meta: {}, payload }));
  // The gate keeps its finding in its own state. If the new background mounted the page afresh,
  // that state would be lost and this text gone.
  expect(screen.getByText('Your app is outdated')).toBeTruthy();
});

test('a location or a widget whose saved record is damaged makes room, and the others stay', async () => {
  // React logs errors that a boundary catches, and here they are expected.
  jest.spyOn(console, 'error').mockImplementation();
  const { store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  await screen.findByText('Harbour Loft');
  // Without bills in the store the map below would yield an empty list, and no widget would be
  // damaged at all.
  await waitFor(() => expect(store.getState().billsReducers.bills).not.toHaveLength(0));
  const { organizations } = store.getState().organizationsReducers;
  // An object can't be drawn as text, so React throws as soon as a card shows this title.
  const bills = store.getState().billsReducers.bills.map((bill) => ({ ...bill, title: {} as string }));
  const damaged = organizations.map((each) => (each.id === 'old-brewery' ? { ...each, title: {} as string } : each));
  const payload = { ...store.getState(), billsReducers: { bills }, organizationsReducers: { organizations: damaged } };
  await act(async () => store.dispatch({ type: 'STORE_RESTORE', payload }));
  expect(screen.getByText('Harbour Loft')).toBeTruthy();
  expect(store.getState().organizationsReducers.organizations.some(({ id }) => id === 'old-brewery')).toBe(false);
});

test('a request for locations that hangs holds up no other', async () => {
  // Set up before the render, so that the listeners the page adds are recorded and can be called
  // by hand below.
  const appState = jest.spyOn(AppState, 'addEventListener');
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  let asked: string[] = [];
  globalThis.fetch = (async (input: string) => {
    asked.push(new URL(input).pathname);
    // The promise never settles, so the request for locations from the first round is still open
    // in the second.
    return input.includes('/organizations/') ? new Promise(() => undefined) : fetchFromService(input);
  }) as unknown as typeof fetch;
  const clock = jest.spyOn(Date, 'now');
  // Two rounds are needed: the first leaves a request hanging, and the second shows that
  // notifications are asked for all the same. The clock stands at one minute past midnight UTC,
  // then at two.
  for (const minutes of [1, 2]) {
    asked = [];
    clock.mockReturnValue(Date.parse('2100-01-01') + minutes * 60_000);
    await act(async () => {
      for (const [, onChange] of appState.mock.calls) onChange('active');
    });
    expect(asked).toContain('/notifications/v1.0');
  }
  // Gives back the real time, or what runs later would still be in the year 2100.
  clock.mockRestore();
});

test('whoever is signed in, though the settings didn’t come at first, is so after a pull', async () => {
  const { fetchFromService, store } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  await act(async () => store.dispatch({ type: 'FETCH_FAILURE_UNAUTHORIZED' }));
  // Only the settings fail; other requests still reach the service. `Response.error()` resolves to
  // a response that is not ok, rather than rejecting.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    url.endsWith('/settings/v1.0') ? Response.error() : fetchFromService(url, init)) as typeof fetch;
  await act(() => store.dispatch(keepSessionUp));
  expect(await screen.findByRole('button', { name: 'Log In' })).toBeTruthy();

  globalThis.fetch = fetchFromService as typeof fetch;
  // Calls the handler directly in place of a pull, which a test can't perform.
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Log In' })).toBeNull());
});
