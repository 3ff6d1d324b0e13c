/*
 * Tests the information page as a rendered screen: joining the Wi-Fi and editing the location. The
 * location permission and the Wi-Fi module are mocked, so a test decides what the person and the
 * device answer. `renderScreen` gives access to the store and to the fetch of the test service,
 * which a test can swap out to go offline. `openWithoutPassword` prepares the state in which the
 * page doesn't know the Wi-Fi password.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { AppState } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import type { ReactTestInstance } from 'react-test-renderer';
import { getOrganizationById } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { answerAlert } from '@/test/answerAlert';
import { changeOrganizationElsewhere, getSavedOrganization } from '@/test/organizationElsewhere';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

jest.mock('expo-location');
// After a second it would lie over the page.
jest.mock('@/suite/surveys/useSurvey', () => ({ useSurveyOnOpening: () => undefined }));
// The device reports a network other than 'Old Brewery', so the page offers Connect unless a test
// changes the answer.
jest.mock('react-native-wifi-reborn', () => ({
  connectToProtectedWifiSSID: jest.fn(async () => undefined),
  getCurrentWifiSSID: jest.fn(async () => 'Another'),
}));

const organizationId = 'old-brewery';

/** What the person answers when the system asks them, and what it remembers from then on. */
function answerPermission(granted: boolean) {
  const answer = { canAskAgain: true, granted };
  // The stored permission changes inside the request and not before it, because the page must not
  // see the answer until somebody has been asked.
  jest.mocked(requestForegroundPermissionsAsync).mockImplementation(async () => {
    jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(answer as never);
    return answer as never;
  });
}

// Answers given in one test could otherwise carry over, so the permission is set back to not
// granted.
beforeEach(() => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ canAskAgain: true, granted: false } as never);
});

test('only a tap on Connect asks where the phone is, once for each tap', async () => {
  answerPermission(false);
  await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'leo' });
  const [connect] = await screen.findAllByRole('button', { name: 'Connect' });
  if (!connect) throw new Error('There is no network to join.');
  // Has to stand before the first tap: it proves that opening the page alone asks for nothing.
  expect(requestForegroundPermissionsAsync).not.toHaveBeenCalled();

  await act(async () => fireEvent.press(connect));
  expect(await screen.findByText('Location permission denied by user.')).toBeOnTheScreen();
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
  expect(WifiManager.connectToProtectedWifiSSID).not.toHaveBeenCalled();

  // The button has to survive a refusal. The same element is pressed again, now with the
  // permission granted, and this time the join goes through with the location's own password.
  answerPermission(true);
  await act(async () => fireEvent.press(connect));
  expect(await screen.findByRole('button', { name: 'Connected' })).toBeDisabled();
  expect(WifiManager.connectToProtectedWifiSSID).toHaveBeenCalledWith({
    isWEP: false,
    password: 'barley-and-hops',
    ssid: 'Old Brewery',
  });
});

test('a network that the phone has lost can be joined again; without the permission nobody knows better', async () => {
  answerPermission(true);
  // No button is tapped in this test, so the request is made here to have the permission count as
  // granted before the page opens.
  await requestForegroundPermissionsAsync();
  // The spy must be in place before rendering to catch the listeners that the page adds.
  // `comeBack` then calls them with 'active', as if the app had returned to the foreground.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const comeBack = () =>
    act(async () => {
      for (const [, onChange] of listen.mock.calls) onChange('active');
    });
  const look = jest.mocked(WifiManager.getCurrentWifiSSID).mockResolvedValue('Old Brewery');
  await renderScreen('PageOrganizationInformationMain', { organizationId }, { as: 'leo' });
  await screen.findByRole('button', { name: 'Connected' });
  // The two failures mean different things. A missing permission tells nothing about the network,
  // so Connected stays; 'couldNotDetectSSID' counts as having no network, so Connect is offered
  // again.
  look.mockRejectedValue({ code: 'locationPermissionMissing' });
  await comeBack();
  expect(screen.getByRole('button', { name: 'Connected' })).toBeDisabled();
  look.mockRejectedValue({ code: 'couldNotDetectSSID' });
  await comeBack();
  expect(screen.queryByRole('button', { name: 'Connected' })).toBeNull();
  expect(screen.getAllByRole('button', { name: 'Connect' })[0]).toBeEnabled();
});

/** The page of somebody who has signed in without hearing the location's Wi-Fi password again. */
async function openWithoutPassword() {
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationInformationMain',
    { organizationId },
    { as: 'nora' },
  );
  const getOrganization = () => getOrganizationById(store.getState(), organizationId);
  // The page's own request has to be answered first, or its answer could bring the password back
  // after the dispatch below has removed it.
  await waitFor(() => expect(getOrganization()?.wifiPassword).toBe('barley-and-hops'));
  const organization = { ...getOrganization(), wifiPassword: undefined } as Organization;
  // Sent as the success of an update, so the change takes the normal way through the reducers.
  // Undefined stands for a password that isn't known, not for a network without one.
  await act(async () =>
    store.dispatch({ type: 'FETCH_ORGANIZATION_UPDATE_SUCCESS', meta: { organizationId }, payload: { organization } }),
  );
  return { fetchFromService, getOrganization };
}

test('a protected network is never joined without its password', async () => {
  const { fetchFromService } = await openWithoutPassword();
  answerPermission(true);
  // Joins from earlier tests could still be counted and would fail the check that nothing was
  // joined.
  jest.mocked(WifiManager.connectToProtectedWifiSSID).mockClear();
  // With every fetch failing the password can't be had, so the tap must end in the alert and not
  // in an attempt to join.
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  const [connect] = screen.getAllByRole('button', { name: 'Connect' });
  await act(async () => fireEvent.press(connect as ReactTestInstance));
  expect((await answerAlert('OK')).text).toBe('No internet connection.');
  expect(WifiManager.connectToProtectedWifiSSID).not.toHaveBeenCalled();

  // Back online, the same tap gets the password from the service and joins with it.
  globalThis.fetch = fetchFromService as typeof fetch;
  await act(async () => fireEvent.press(connect as ReactTestInstance));
  await screen.findByRole('button', { name: 'Connected' });
  expect(WifiManager.connectToProtectedWifiSSID).toHaveBeenCalledWith(
    expect.objectContaining({ password: 'barley-and-hops' }),
  );
});

test('editing a location keeps a Wi-Fi password that isn’t known', async () => {
  const { getOrganization } = await openWithoutPassword();
  fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  fireEvent.changeText(await screen.findByLabelText('Name'), 'New Brewery');
  // Edit has fetched the location again before opening the form, so the input shows the password
  // that the page had lost.
  expect(screen.getByLabelText('Password')).toHaveDisplayValue('barley-and-hops');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() =>
    expect(getOrganization()).toMatchObject({ title: 'New Brewery', wifiPassword: 'barley-and-hops' }),
  );
});

test('editing a location leaves alone what another administrator has changed meanwhile', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationInformationMain',
    { organizationId },
    { as: 'nora' },
  );
  await tap('Edit');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'New Brewery');
  // Happens while the form is open and still holds the old address. Saving may send the new title
  // but must not write the old address back.
  await changeOrganizationElsewhere(fetchFromService, organizationId, { address: 'Elsewhere', eventsEnabled: false });
  await tap('Save');
  // Looks at what the service has stored, not at the store of the app, and repeats until the save
  // has arrived.
  await waitFor(async () =>
    expect(await getSavedOrganization(fetchFromService, organizationId)).toMatchObject({
      address: 'Elsewhere',
      eventsEnabled: false,
      title: 'New Brewery',
    }),
  );
});
