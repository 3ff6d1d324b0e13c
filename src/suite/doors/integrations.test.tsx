/*
 * Walks through the settings of Kisi, ezeep, Proxy and IronWifi as an administrator would:
 * connect, choose, save, disconnect. The small helpers type into labelled fields, pick from select
 * lists and read whether Save is off; cutOff makes some requests fail until told otherwise. Steps
 * build on each other within a test, and a text awaited after Save shows that the modal's change
 * has reached the page. Where the screen can't tell enough, the service or the store is asked
 * directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
/**
 * Opens the select whose name matches, then presses the choice in the list that appears. The
 * patterns start with ^ and leave the end open, because a select's name goes on with its current
 * value, as in "Place, Not Selected".
 */
const pick = async (select: RegExp, choice: string) => {
  await tap(select);
  await act(async () => fireEvent.press(await screen.findByRole('radio', { name: choice })));
};
/**
 * Reads the state of this very moment. Where it takes a while to settle, the tests wrap it in
 * waitFor.
 */
const isSaveOff = () => screen.getByRole('button', { name: 'Save' }).props.accessibilityState.disabled;

/** Requests whose address holds the text get no answer, until the connection is back. */
function cutOff(part: string) {
  // Keeps the fetch in use so far, so that requests to other addresses still get their answers.
  const fetchBefore = globalThis.fetch;
  let isOffline = true;
  globalThis.fetch = (async (input, init) => {
    if (isOffline && String(input).includes(part)) throw new TypeError('offline');
    return fetchBefore(input, init);
  }) as typeof fetch;
  // Only turns the flag. The wrapper stays in place and from then on passes each request through.
  return () => {
    isOffline = false;
  };
}

test('Kisi asks for a second factor, and says so when the code is wrong', async () => {
  await renderScreen('PageOrganizationSettingsIntegrationsKisi', { organizationId }, { as: 'nora' });
  // The location starts out connected, so the old account has to go before Connect can be tapped.
  await tap('Disconnect');
  expect((await answerAlert('OK')).text).toMatch(/^All active plans will be unlinked from Kisi groups/);
  await tap('Connect');
  await type('Domain', 'fernhill');
  await type('Email', 'nora@fernhill.example');
  await type('Password', 'secret');
  await tap('Connect');
  // The wrong code leaves the form open, which lets the right one be typed into the same field
  // afterwards.
  await type('Code', '000000');
  await tap('Verify');
  expect(await screen.findByText('Type a valid Code.')).toBeTruthy();
  await type('Code', '123456');
  await tap('Verify');

  await pick(/^Place/, 'Bike Cellar');
  await tap('Save');
  expect(await screen.findByText('Bike Cellar')).toBeTruthy();
  expect(screen.getByText('Location Members')).toBeTruthy();
});

test('a saved form says whom the doors are shown to, and names no place that Kisi has no longer', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  // Sets the account up behind the app's back, before its page opens: nobody named to show the
  // doors to, and a place 99 that isn't among the choices.
  await fetchFromService('/integrations/kisi/v1.0/account', {
    body: JSON.stringify({ kisiAccessVisibilityType: null, organizationId, placeId: 99 }),
    headers: { 'Content-Type': 'application/json' },
    method: 'PUT',
  });
  await act(async () => pushPage({ name: 'PageOrganizationSettingsIntegrationsKisi', props: { organizationId } }));
  await tap('Edit');
  expect(await screen.findByRole('button', { name: /^Place, Not Selected/ })).toBeTruthy();
  await tap('Save');
  // Saving without touching a field has to write both corrections: null becomes 'members' and
  // place 99 becomes null. The service is asked again until it has them.
  await waitFor(async () => {
    const answer = await fetchFromService(`/integrations/kisi/v1.0/account?organizationRef=${organizationId}`);
    expect((await answer.json()).account).toMatchObject({ kisiAccessVisibilityType: 'members', placeId: null });
  });
});

test('what Kisi says of an account that it refuses is there to read, and the way out of it', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora' });
  const message = 'This account has been closed by its owner.';
  // Refuses only reading the account; the request to disconnect still gets through. The refusal
  // lasts to the end, so the Connect button can't depend on the account being read successfully
  // afterwards.
  globalThis.fetch = (async (input, init) =>
    String(input).includes('/kisi/v1.0/account') && init?.method === 'GET'
      ? Response.json({ error: { message, type: 'EXCEPTION_KISI_UNAUTHORIZED' } }, { status: 400 })
      : fetchFromService(String(input), init as RequestInit)) as typeof fetch;
  await act(async () => pushPage({ name: 'PageOrganizationSettingsIntegrationsKisi', props: { organizationId } }));
  expect(await screen.findByText(message)).toBeTruthy();
  await tap('Disconnect');
  await answerAlert('OK');
  expect(await screen.findByRole('button', { name: 'Connect' })).toBeTruthy();
});

test('members are copied to somewhere or not at all, also when the list can’t be had', async () => {
  const { store } = await renderScreen('PageOrganizationSettingsIntegrationsEzeep', { organizationId }, { as: 'nora' });
  await tap('Edit');
  await pick(/^User Group/, 'Not Selected');
  // Sync is on and no group is picked, so there is nowhere to copy members to. Turning sync off
  // makes the same choice one that can be saved.
  expect(isSaveOff()).toBe(true);
  await tap('Sync', 'switch');
  await tap('Save');
  expect(await screen.findByText('Disabled sync')).toBeTruthy();

  // Now the groups can't be loaded. Turning sync on again must not open Save, as there is still no
  // group.
  const reconnect = cutOff('user_groups');
  await tap('Edit');
  await tap('Sync', 'switch');
  expect(isSaveOff()).toBe(true);
  // Has to come before Retry, or the list would fail once more.
  reconnect();
  await tap(/^Retry/);
  await pick(/^User Group/, 'Guests');
  await tap('Save');
  expect(await screen.findByText('Guests')).toBeTruthy();
  // The list of locations in the store carries the sync status too and has to follow the save, not
  // just the open page.
  const location = store.getState().organizationsReducers.organizations.find(({ id }) => id === organizationId);
  expect(location?.ezeepSyncStatus).toBe('INTEGRATION_SYNC_STATUS_SUCCESS');
});

test('Proxy’s choices hang together, and a list that can’t be had changes none of them', async () => {
  await renderScreen('PageOrganizationSettingsIntegrationsProxy', { organizationId }, { as: 'nora' });
  await tap('Connect');
  await type('Application Key', 'key');
  await type('Application Secret', 'secret');
  await tap('Connect');
  await tap('Proxy', 'switch');
  // The order counts: sites and groups are picked after the organization they hang on.
  await pick(/^Organization/, 'Fernhill');
  await pick(/^Site/, 'Berlin');
  await pick(/^Group/, 'Members');
  await tap('Save');
  expect(await screen.findByText('Berlin')).toBeTruthy();

  // Fails the sites alone. The saved choices must stay good enough for Save although their list is
  // missing.
  const reconnect = cutOff('/proxy/v1.0/sites');
  await tap('Edit');
  await screen.findByRole('button', { name: /^Retry/ });
  await waitFor(() => expect(isSaveOff()).toBe(false));
  await pick(/^Organization/, 'Friends');
  await screen.findByRole('button', { name: /^Retry/ });
  // Another organization can't keep the site Berlin, and without the list no new one can be
  // picked. Going back to Fernhill brings the saved choices back, as the texts after Save show.
  expect(isSaveOff()).toBe(true);
  await pick(/^Organization/, 'Fernhill');
  await waitFor(() => expect(isSaveOff()).toBe(false));
  await tap('Save');
  expect(await screen.findByText('Berlin')).toBeTruthy();
  expect(screen.getByText('Members')).toBeTruthy();
  reconnect();
});

test('a portal is put before the Wi-Fi, opened to more people and taken away', async () => {
  await renderScreen('PageOrganizationSettingsIntegrationsIronWifi', { organizationId }, { as: 'nora' });
  await tap('Connect');
  await type('API Key', 'key');
  await tap('Connect');
  await pick(/^Network/, 'brewery-guests');
  await pick(/^Captive Portal/, 'Courtyard');
  await tap('Visit', 'switch');
  await tap('Plan', 'switch');
  await tap('Connect');
  // The row names the portal, its network, the access with its period, and then the conditions.
  // "Location (1 month)" comes from the initial rules, and Plan stands before Visit although Visit
  // was switched on first.
  await tap('Courtyard, brewery-guests, Location (1 month), Plan and Visit');
  await tap('Plan', 'switch');
  await tap('Visit', 'switch');
  await tap('Save');
  await tap('Courtyard, brewery-guests, Location (1 month)');
  await tap('Disconnect Captive Portal');
  await answerAlert('OK');
  // queryByText gives null for a missing text where getByText would throw, so it is the one to use
  // for something that has to vanish.
  await waitFor(() => expect(screen.queryByText('Courtyard')).toBeNull());
});
