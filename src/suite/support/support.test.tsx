/*
 * Plays through the support screens as a person would, signed in as leo, a member, or nora, an
 * administrator. Where a request has to fail or come late, a test puts its own function in place
 * of globalThis.fetch and passes the rest on to fetchFromService. That has to happen after
 * renderScreen, which hands out fetchFromService, and before the step whose requests it should
 * catch. Other tests dispatch an answer straight to the store, to see how an open page takes it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { pushPage } from '@/navigation/stacks';
import { hasUnsavedWork } from '@/platform/unsaved-work';
import type { Membership } from '@/suite/organizations/types';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';

const organizationId = 'old-brewery';

/** Something that a request waits for. */
function createAnswer() {
  // A placeholder for the moment before the promise exists. The promise runs its function at once,
  // so answer is the real resolve by the time it is returned.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  return { answer, isAnswered };
}

test('a member reports a problem, which the list then shows first', async () => {
  const { store } = await renderScreen('PageOrganizationSupportMain', { organizationId }, { as: 'leo' });
  expect(await screen.findByRole('button', { name: /#130 Internet/ })).toBeTruthy();
  // Says something only because the line before has waited for the list: while it loads, no ticket
  // would be found either.
  expect(screen.queryByRole('button', { name: /#128/ })).toBeNull();
  // Only administrators need the long list of all members.
  const { memberships } = store.getState().membershipsReducers;
  // Compared as sets, so it matters whose memberships are in the store and not how many there are.
  expect(new Set(memberships.map(({ userRef }) => userRef))).toEqual(new Set(['leo']));

  await tap('Create Ticket');
  await tap(/^Type/);
  await tap('Cleaning', 'radio');
  const field = await screen.findByLabelText('How can we help?');
  await act(async () => fireEvent.changeText(field, 'The sink drips.'));
  await tap('Submit');
  // Looks at the first ticket alone, since the order is what counts, and tries again until the new
  // one has arrived.
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: /#\d+/ })[0]).toHaveTextContent(/#131 Cleaning.*The sink drips.*New/),
  );
});

test('managers are whom the service knows, also when it answers late, with what was tapped laid over them', async () => {
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationSupportMain',
    { organizationId },
    { as: 'nora' },
  );
  const { answer, isAnswered } = createAnswer();
  await screen.findByText('Support managers are notified about new tickets.');
  // Holds back the memberships and lets other requests through. It is set once the page has
  // loaded, so what waits is the answer for the dialog.
  globalThis.fetch = async (input, init) => {
    if (String(input).endsWith('/memberships')) await isAnswered;
    return fetchFromService(String(input), init as RequestInit) as never;
  };
  await tap('Select Support Managers');
  await tap(/Nora Lind/, 'checkbox');
  // Nora is ticked already, but saving has to wait until it is known who the managers are.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await act(async () => answer());
  // Nobody has tapped Elif: her tick comes from the late answer, which must not undo the tap on
  // Nora.
  expect(await screen.findByRole('checkbox', { name: /Elif Kaya/ })).toBeChecked();
  await tap('Save');
  await waitFor(() => expect(screen.queryByText('Support managers are notified about new tickets.')).toBeNull());
  const managers = store.getState().membershipsReducers.memberships.filter(({ isSupportManager }) => isSupportManager);
  expect(managers.map(({ userRef }) => userRef)).toEqual(['nora', 'elif']);
});

test('two who choose managers at the same time drop nobody whom the other has chosen', async () => {
  const { service } = await renderScreen('PageOrganizationSupportMain', { organizationId }, { as: 'nora' });
  await tap('Select Support Managers');
  await tap(/Nora Lind/, 'checkbox');
  expect(await screen.findByRole('checkbox', { name: /Elif Kaya/ })).toBeChecked();
  // Speaks to the same service as nora but past the app, so the open dialog and the store hear
  // nothing of it.
  const elsewhere = createSend(service, 'nora');
  const path = `/organizations/v1.3/${organizationId}/support/managers`;
  // Arrives while the dialog is open with Nora ticked but not saved.
  await elsewhere('PUT', path, { memberships: [{ id: 2 }, { id: 5 }] });
  await tap('Save');
  // The dialog has to be gone before the managers are read, or the saving might still be under
  // way.
  await waitFor(() => expect(screen.queryByRole('checkbox')).toBeNull());
  const { memberships } = await elsewhere('GET', `/organizations/v1.0/${organizationId}/memberships`);
  const managers = memberships.filter(({ isSupportManager }: Membership) => isSupportManager);
  // Leo can only come from the request made elsewhere and Nora from the tap in the dialog, so both
  // choices have survived.
  expect(managers.map(({ userRef }: Membership) => userRef)).toEqual(['nora', 'leo', 'elif']);
});

test('without a connection nobody reads that there are no tickets', async () => {
  // Starts on another page, so that fetch is replaced before the support page asks for its
  // tickets.
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  let isOffline = true;
  globalThis.fetch = async (input, init) => {
    // A real fetch also rejects with a TypeError when there is no connection. The flag is read at
    // each call, so turning it off is enough for Retry to succeed.
    if (isOffline && String(input).includes('tickets')) throw new TypeError('offline');
    return fetchFromService(String(input), init as RequestInit) as never;
  };
  await act(async () => pushPage({ name: 'PageOrganizationSupportMain', props: { organizationId } }));
  expect(await screen.findByRole('button', { name: 'Retry' })).toBeTruthy();
  expect(screen.queryByText('No Tickets')).toBeNull();
  isOffline = false;
  await tap('Retry');
  expect(await screen.findByRole('button', { name: /#130 Internet/ })).toBeTruthy();
});

test('an administrator takes a ticket on, solves it and says so', async () => {
  await renderScreen('PageOrganizationSupportTicketMain', { organizationId, ticketId: 'ticket-130' }, { as: 'nora' });
  await tap(/^Assignee/);
  await tap('Nora Lind', 'radio');
  expect(await screen.findByText(/assigned Nora Lind to this ticket/)).toBeTruthy();
  await tap(/^Status/);
  await tap('Solved', 'radio');
  expect(await screen.findByText(/changed status to Solved/)).toBeTruthy();

  await act(async () => fireEvent.changeText(screen.getByLabelText('Add a comment...'), 'A new router is up.'));
  await tap('Send');
  // The comment has to be in the log before it can be pressed; the long press brings up Delete.
  await act(async () => fireEvent(await screen.findByText(/A new router is up/), 'longPress'));
  await tap('Delete');
  await waitFor(() => expect(screen.queryByText(/A new router is up/)).toBeNull());
  // What belonged to the selected comment must not outlast it.
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
});

test('whoever is an administrator no longer doesn’t go on reading others’ tickets', async () => {
  const ids = { organizationId, ticketId: 'ticket-130' };
  const { fetchFromService, store } = await renderScreen('PageOrganizationSupportTicketMain', ids, { as: 'nora' });
  // Shows that the page was open to an administrator first; otherwise the refusal at the end would
  // prove little.
  await screen.findByRole('button', { name: /^Assignee/ });
  const answer = await (await fetchFromService('/memberships/v1.2/1')).json();
  // Takes the service's own answer and changes the role alone, so that nothing else can be the
  // reason for the refusal.
  const payload = { ...answer, membership: { ...answer.membership, roleType: 'MEMBER_ROLE_TYPE' } };
  await act(async () => store.dispatch({ type: 'FETCH_MEMBERSHIP_GET_SUCCESS', meta: { membershipId: 1 }, payload }));
  expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
});

test('what is typed while a comment is on its way is the next one', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationSupportTicketMain',
    { organizationId, ticketId: 'ticket-130' },
    { as: 'leo' },
  );
  const field = await screen.findByLabelText('Add a comment...');
  const type = (text: string) => act(async () => fireEvent.changeText(field, text));
  const { answer, isAnswered } = createAnswer();
  // Holds back every request from here on. Set any earlier, it would keep the page itself from
  // loading.
  globalThis.fetch = async (input, init) => {
    await isAnswered;
    return fetchFromService(String(input), init as RequestInit) as never;
  };
  await type('It happened again');
  await tap('Send');
  // Typed while the first comment still waits, so clearing the field when the answer comes would
  // lose it.
  await type('It happened again, at ten');
  await act(async () => answer());
  // A plain string has to match the whole text, so the longer one that is still being written
  // can't pass for the comment.
  expect(await screen.findByText('It happened again')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled();
  expect(field).toHaveTextContent('It happened again, at ten');
});

test('a ticket stays open when the list comes without it, and so does what is being written', async () => {
  const link = { organizationId, ticketId: 'ticket-130' };
  const { store } = await renderScreen('PageOrganizationSupportTicketMain', link, { as: 'leo' });
  const field = await screen.findByLabelText('Add a comment...');
  await act(async () => fireEvent.changeText(field, 'It works again'));
  await act(async () => {
    // A successful but empty list for this location, which no longer holds the ticket that is
    // open.
    store.dispatch({ type: 'FETCH_TICKETS_GET_SUCCESS', meta: { organizationId }, payload: { tickets: [] } });
  });
  expect(field).toHaveTextContent('It works again');
  await tap('Send');
  expect(await screen.findByText(/^Leo Brandt It works again$/)).toBeTruthy();
});

test('of hundreds of entries in a log only those near the view are drawn', async () => {
  const link = { organizationId, ticketId: 'ticket-130' };
  const { store } = await renderScreen('PageOrganizationSupportTicketMain', link, { as: 'leo' });
  const ticket = store.getState().ticketsReducers.tickets.find(({ id }) => id === link.ticketId);
  // Each entry is a minute older than the one before, so sorting by date keeps them as they are:
  // Entry 0 comes first and Entry 299 last.
  const activities = Array.from({ length: 300 }, (_, index) => ({
    createDate: new Date(Date.UTC(2026, 0, 1) - index * 60_000).toISOString(),
    id: `${index}`,
    text: `Entry ${index}`,
    ticketRef: link.ticketId,
    type: 'comment',
    userRef: 'leo',
  }));
  const payload = { ticket: { ...ticket, activities } };
  await act(async () => store.dispatch({ type: 'FETCH_TICKET_GET_SUCCESS', meta: link, payload } as never));
  // Scrolls far past the end of the list. The dollar sign keeps Entry 2 from matching Entry 20 or
  // Entry 299.
  fireEvent.scroll(await screen.findByText(/Entry 2$/), { nativeEvent: { contentOffset: { x: 0, y: 1e6 } } });
  expect(await screen.findByText(/Entry 299$/)).toBeOnTheScreen();
  expect(screen.queryByText(/Entry 2$/)).toBeNull();
});

test('a photo that doesn’t get into the log says so and stays for another try, as does what was typed', async () => {
  const picture = { height: 10, mimeType: 'image/png', uri: 'file:///lamp.png', width: 20 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: [picture], canceled: false });
  const link = { organizationId, ticketId: 'ticket-130' };
  const { fetchFromService } = await renderScreen('PageOrganizationSupportTicketMain', link, { as: 'leo' });
  const field = await screen.findByLabelText('Add a comment...');
  await act(async () => fireEvent.changeText(field, 'This is how it looks'));
  let isOffline = true;
  const uploads: string[] = [];
  globalThis.fetch = async (input, init) => {
    const url = String(input);
    // Fails the comment alone: the photo is uploaded, and what breaks is putting it into the log.
    if (isOffline && url.endsWith('/comment')) throw new TypeError('offline');
    if (url.endsWith('/upload_url')) uploads.push(url);
    // A response with status 204 must not have a body, hence null.
    if (url.endsWith('/storage')) return new Response(null, { status: 204 }) as never;
    return fetchFromService(url, init as RequestInit) as never;
  };
  await tap('Attach');
  await tap('Gallery', 'menuitem');
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('No internet connection.'));
  expect(field).toHaveTextContent('This is how it looks');
  expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled();
  // No newer build of the web app may take the photo's page away.
  await act(async () => fireEvent.changeText(field, ''));
  // The field has just been emptied, so the photo that is waiting is what counts as unsaved.
  expect(hasUnsavedWork()).toBe(true);
  isOffline = false;
  await tap('Retry');
  expect(await screen.findByRole('button', { name: 'Photo' })).toBeTruthy();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull());
  // Two tries but one upload address: Retry sends the comment again with the photo that is already
  // uploaded.
  expect(uploads).toHaveLength(1);
});
