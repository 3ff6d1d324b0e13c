/*
 * Checks what becomes of a screen when its session is lost and somebody signs in again. Most tests
 * type into a screen, dispatch `FETCH_FAILURE_UNAUTHORIZED` and then sign in by dispatching the
 * settings answer, so that neither step needs a request. The last two cut the connection and let
 * `keepSessionUp` run, to tell an unknown session from a missing one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FETCH_FAILURE_UNAUTHORIZED } from '@/store/errors';
import type { Store } from '@/store/store';
import { fetchOrganizationsGet } from '@/suite/organizations/requests';
import { fetchRoomsGet } from '@/suite/rooms/requests';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { keepSessionUp } from '../useSessionUpkeep';

const organizationId = 'old-brewery';
const inAWeek = Date.now() + 7 * 24 * 60 * 60_000;

/**
 * `act` lets React finish the drawing that the dispatch sets off before anything is expected. The
 * action is one that `settingsReducers` merges, so its `userRef` decides who counts as signed in.
 */
const signInAs = (store: Store, id: string) =>
  act(async () => {
    const user = { id, name: id };
    store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { user, userRef: id } });
  });

/** A booking that somebody had begun to fill in when the service ended the session. */
async function loseSession() {
  const { store } = await renderScreen(
    'ModalOrganizationRoomBookingCreate',
    { bookingInitialDurationMsec: 3_600_000, date: inAWeek, organizationId, roomId: 'linden-room' },
    { as: 'leo' },
  );
  // The organizations and rooms are put into the store before typing, as the ids in the props
  // refer to them.
  await act(async () => {
    await store.dispatch(fetchOrganizationsGet({}));
    await store.dispatch(fetchRoomsGet({ organizationId }));
  });
  fireEvent.changeText(screen.getByLabelText('Title'), 'Boat builders');
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  return { signIn: (id: string) => signInAs(store, id) };
}

test('a lost session covers the form, and the same person finds it as it was', async () => {
  const { signIn } = await loseSession();
  expect(screen.getByText('Log In Required')).toBeOnTheScreen();
  // `KeptScreen` still has 'leo' as owner, since a missing `userRef` doesn't replace it; the key
  // stays 0 and the hidden form is shown again.
  await signIn('leo');
  expect(screen.getByLabelText('Title')).toHaveDisplayValue('Boat builders');
  expect(screen.queryByText('Log In Required')).toBeNull();
});

test('nobody finds what another person had opened', async () => {
  const { signIn } = await loseSession();
  // The owner changes from 'leo' to 'nora', which raises the key of `Activity` from 0 to 1 and
  // drops the half-filled form with its state.
  await signIn('nora');
  expect(screen.queryByLabelText('Title')).toBeNull();
  expect(screen.queryByText('Log In Required')).toBeNull();
});

test('what was typed into a page is there again too', async () => {
  const props = { organizationId, ticketId: 'ticket-130' };
  const { store } = await renderScreen('PageOrganizationSupportTicketMain', props, { as: 'nora' });
  fireEvent.changeText(await screen.findByLabelText('Add a comment...'), 'It works again.');
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  expect(await screen.findByText('Log In Required')).toBeOnTheScreen();
  await signInAs(store, 'nora');
  expect(await screen.findByDisplayValue('It works again.')).toBeOnTheScreen();
  expect(screen.queryByText('Log In Required')).toBeNull();
});

test('what a page saves by itself is saved then', async () => {
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationSettingsGeneral',
    { organizationId },
    { as: 'nora' },
  );
  const sent: unknown[] = [];
  // Answers 401 to everything, so the text can't be saved before the session is lost.
  globalThis.fetch = (async () => Response.json({ error: {} }, { status: 401 })) as unknown as typeof fetch;
  fireEvent.changeText(await screen.findByLabelText('Billing Details'), 'Fernhill, Mill Lane 3');
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  // Put in place before signing in, so that the save on return is caught; requests without a body
  // are passed on unrecorded.
  globalThis.fetch = ((input: string, init: RequestInit) => {
    if (init.body) sent.push(JSON.parse(String(init.body)));
    return fetchFromService(input, init);
  }) as typeof fetch;
  await signInAs(store, 'nora');
  await waitFor(() => expect(JSON.stringify(sent)).toContain('Fernhill, Mill Lane 3'));
});

test('it is also there when the service spoke to them as to a visitor before it refused anything', async () => {
  const props = { organizationId, ticketId: 'ticket-130' };
  const { store } = await renderScreen('PageOrganizationSupportTicketMain', props, { as: 'nora' });
  fireEvent.changeText(await screen.findByLabelText('Add a comment...'), 'It works again.');
  const { networksReducers, organizationsReducers } = store.getState();
  // The store's own organizations with the memberships emptied: an answer as for a visitor, though
  // `meta` names 'nora'.
  const payload = { ...networksReducers, ...organizationsReducers, memberships: [] };
  await act(async () =>
    store.dispatch({ type: 'FETCH_ORGANIZATIONS_GET_SUCCESS', meta: { userRef: 'nora' }, payload } as never),
  );
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  await signInAs(store, 'nora');
  expect(await screen.findByDisplayValue('It works again.')).toBeOnTheScreen();
});

test('whoever is signed in, though nobody has heard it, finds the screen with a tap', async () => {
  const { fetchFromService, store } = await renderScreen('PageAccountCalendarSync', {}, { as: 'leo' });
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  // Without an answer nobody can say whether 'leo' is still signed in, so the prompt to log in
  // must stay away and 'Retry' is offered.
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await act(() => store.dispatch(keepSessionUp));
  expect(screen.queryByText('Log In Required')).toBeNull();

  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  expect(await screen.findByText(/\.ics$/)).toBeOnTheScreen();
});

test('whoever isn’t signed in is offered to as soon as that is known', async () => {
  // No `as` here, so once the connection is back the retry learns that nobody is signed in.
  const { fetchFromService, store } = await renderScreen('PageAccountCalendarSync', {});
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await act(() => store.dispatch(keepSessionUp));
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  expect(await screen.findByText('Log In Required')).toBeOnTheScreen();
});
