/*
 * Drives the product pages through rendered screens, with nora as the editor and leo as a member
 * without access to the settings. renderScreen gives back the store and the service's fetch; the
 * tests tap and type, then look at the screen or the store. Where the service has to answer
 * differently, a test replaces globalThis.fetch after the first screen is rendered, and uses
 * fetchFromService to forward calls or to restore it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pushPageAtOnce } from '@/navigation/stacks';
import { fetchOrganizationsGet } from '@/suite/organizations/requests';
import { getNetworkOfBuild } from '@/suite/organizations/selectors';
import type { Network } from '@/suite/organizations/types';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const save = () => tap('Save');
/**
 * Waits for the input to appear, so it can be called right after a tap that opens a modal.
 */
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);

test('name and domain are saved without the blanks around them, and the new domain is checked', async () => {
  const { store } = await renderScreen('PageProductSettingsGeneral', {}, { as: 'nora' });
  await tap('Edit');
  await type('Name', ' Fern Houses ');
  // A single label isn't the full name of a domain, so Save has to be off until the next text
  // replaces it.
  await type('Custom Domain', 'fern');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await type('Custom Domain', ' app.fern.example ');
  await save();
  expect(await screen.findByText('app.fern.example')).toBeTruthy();
  // The error appears only when the check has answered false, so it also proves that the new
  // domain was asked about.
  expect(await screen.findByText('CNAME is not set for this custom domain.')).toBeTruthy();
  expect(store.getState().appConfigReducers.appConfig?.title).toBe('Fern Houses');
});

test('an editor goes on from the terms that there are, though the network’s record may come without them', async () => {
  const { fetchFromService } = await renderScreen('PageProductSettingsMain', {}, { as: 'nora' });
  // Replaced only after the first page has rendered, so the earlier requests got the full record.
  globalThis.fetch = async (input, init) => {
    const answer = (await fetchFromService(String(input), init)) as Response;
    // Only reading a network is altered. Updates pass through untouched, so saving works as usual.
    if (!String(input).includes('/networks/') || init?.method !== 'GET') return answer;
    const { network } = await answer.json();
    // JSON has no undefined, so both keys vanish from the answer instead of arriving as null.
    return Response.json({ network: { ...network, privacy: undefined, terms: undefined } });
  };
  await act(() => pushPageAtOnce({ name: 'PageProductSettingsGeneral', props: {} }));
  await tap('Terms of Use');
  expect(await screen.findByDisplayValue(/^Leave every place/)).toBeTruthy();
  await type('Terms of Use', 'Water the plants.');
  await save();
  // The modal has to be gone first, or the next tap could meet it instead of the button on the
  // page.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());
  await tap('Terms of Use');
  expect(await screen.findByDisplayValue('Water the plants.')).toBeTruthy();
});

test.each(['PageProductSettingsGeneral', 'PageProductSettingsAppearance'] as const)(
  '%s says that it couldn’t be loaded again, until a retry has done so',
  async (page) => {
    const { fetchFromService } = await renderScreen('PageProductSettingsMain', {}, { as: 'nora' });
    await screen.findByText('Appearance');
    // fetch rejects with a TypeError when the network fails, and this imitates it. The main page
    // was loaded before, so the page under test meets the failure with a network already known.
    globalThis.fetch = () => Promise.reject(new TypeError('offline'));
    await act(() => pushPageAtOnce({ name: page, props: {} }));
    expect(await screen.findByText('No internet connection.')).toBeTruthy();
    globalThis.fetch = fetchFromService as typeof fetch;
    // The general page can have two retries, one for the network and one for the administrators,
    // so each of them is pressed.
    for (const retry of screen.getAllByRole('button', { name: 'Retry' })) fireEvent.press(retry);
    await waitFor(() => expect(screen.queryByText('No internet connection.')).toBeNull());
    // The administrator section has a failure text of its own, which the wait above doesn't cover.
    await waitFor(() => expect(screen.queryByText(/^Couldn't fetch/)).toBeNull());
  },
);

test('an administrator who doesn’t run the network sees who does, and changes nothing', async () => {
  const { store } = await renderScreen('PageProductSettingsGeneral', {}, { as: 'nora' });
  // An enabled button shows that the page has finished loading before its state is changed below.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Edit' })).toBeEnabled());
  const network = { ...(getNetworkOfBuild(store.getState()) as Network), userRef: 'leo' };
  const settings = { hasProductSettingsEditPermission: false };
  // The fetch is awaited before the two handmade actions, so its answer can't come in after them
  // and undo what they set. Afterwards nora lacks the permission and leo runs the network.
  await act(async () => {
    await store.dispatch(fetchOrganizationsGet({ networkRef: network.id }));
    store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: settings });
    store.dispatch({ type: 'FETCH_NETWORK_UPDATE_SUCCESS', meta: { networkId: network.id }, payload: { network } });
  });
  // The name as a button comes from the read-only section, which stands in place of the picker for
  // those who aren't editors.
  expect(await screen.findByRole('button', { name: /^Leo / })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Edit' })).toBeNull();
});

test('a gradient needs both its colours, which are saved as they were typed', async () => {
  const { store } = await renderScreen('PageProductSettingsAppearance', {}, { as: 'nora' });
  await tap('Edit');
  // A function, so that the state is read afresh from the current button at each call.
  const isSaveOff = () => screen.getByRole('button', { name: 'Save' }).props.accessibilityState.disabled;
  // One colour without the other keeps Save off, and so does the word green in the second field.
  await type('Background Top Color', '12484c');
  expect(isSaveOff()).toBe(true);
  await type('Background Bottom Color', 'green');
  expect(isSaveOff()).toBe(true);
  await type('Background Bottom Color', ' #4C8560 ');
  await save();
  expect(await screen.findByText('12484c')).toBeTruthy();
  // Unlike the name and the domain, the colours keep the blanks around them.
  expect(store.getState().appConfigReducers.appConfig).toMatchObject({
    themeBackgroundColorBottom: ' #4C8560 ',
    themeBackgroundColorTop: '12484c',
  });
});

test('a location is taken over by an editor, then deleted', async () => {
  await renderScreen('PageProductSettingsWorkspaces', {}, { as: 'nora' });
  await tap('Edit, Harbour Loft');
  await tap('Become Administrator', 'menuitem');
  expect(await screen.findByText('You are now the administrator of the location.')).toBeTruthy();
  await tap('Edit, Harbour Loft');
  // Having taken the location over, the editor is no longer offered to do so.
  expect(screen.queryByRole('menuitem', { name: 'Become Administrator' })).toBeNull();
  await tap('Delete', 'menuitem');
  await answerAlert('OK');
  await waitFor(() => expect(screen.queryByText('Harbour Loft')).toBeNull());
  // The other location is still listed, so the deletion took only the one that was chosen.
  expect(screen.getByText('Old Brewery')).toBeTruthy();
});

test('the secret is readable only once it is tapped', async () => {
  await renderScreen('PageProductSettingsAPI', {}, { as: 'nora' });
  expect(await screen.findByText('Client Secret')).toBeTruthy();
  // Before the tap the value mustn't be in the rendered text at all; the label alone is there.
  expect(screen.queryByText(/^sk_/)).toBeNull();
  await tap(/^Client Secret/);
  expect(screen.getByText(/^sk_/)).toBeTruthy();
});

test.each(['PageProductSettingsMain', 'PageProductSettingsWorkspaces', 'PageProductSettingsAPI'] as const)(
  '%s is closed to members',
  async (page) => {
    // Leo is a member who can't edit, so each of these pages has to show the refusal instead of
    // its content.
    await renderScreen(page, {}, { as: 'leo' });
    expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
  },
);

test('news are read in another language, and answered', async () => {
  await renderScreen('PageUpdatesMain', {}, { as: 'leo' });
  expect(await screen.findByText('Visitors check themselves in')).toBeTruthy();
  await tap('See Translation', 'link');
  expect(await screen.findByText(/^\[en\]/)).toBeTruthy();
  // Several news can each have this button, and the first one is pressed. getAllByRole throws when
  // it finds none, so the condition below only satisfies the type checker.
  const [fire] = screen.getAllByRole('button', { name: '🔥' });
  if (fire) fireEvent.press(fire);
  expect(await screen.findByText('Thank you! 😊')).toBeTruthy();
});
