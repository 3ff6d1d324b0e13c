/*
 * Runs the rooms pages as rendered screens: an administrator's round of adding, changing and
 * deleting, the form's limits, and the free times that members read. Where an answer has to fail
 * or come in pieces, a test replaces globalThis.fetch and passes the remaining requests on to
 * fetchFromService. The tests about free time fix the clock at 08:30 UTC, from which their
 * expected labels are counted.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';

const organizationId = 'old-brewery';
test('an administrator adds a room, changes it and deletes it', async () => {
  await renderScreen('PageOrganizationRoomsMain', { organizationId }, { as: 'nora' });
  await tap('Add Room');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Attic');
  await tap('Create');
  expect(await screen.findByRole('heading', { name: 'About Attic' })).toBeTruthy();

  await tap('Edit');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Garret');
  await tap('Save');
  expect(await screen.findByRole('heading', { name: 'About Garret' })).toBeTruthy();

  await tap('Delete');
  expect((await answerAlert('OK')).title).toBe('Delete Room');
  // The details have to be gone first: the two checks below are about the list, where another room
  // stays and the deleted one doesn't.
  await waitFor(() => expect(screen.queryByText('About Garret')).toBeNull());
  expect(screen.getByText('Linden Room')).toBeTruthy();
  expect(screen.queryByText('Garret')).toBeNull();
});

test('the longest booking pulls the shortest one down, which no room can have below its increment', async () => {
  await renderScreen('PageOrganizationRoomsMain', { organizationId }, { as: 'nora' });
  await tap('Add Room');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Attic');
  await tap(/^Max time/);
  // Choosing 10 minutes as the longest booking moves the shortest to 10 as well. That is less than
  // the room's step, so the form shows the message and keeps Create disabled.
  await act(async () => fireEvent.press(await screen.findByRole('radio', { name: '10 minutes' })));
  expect(await screen.findByRole('button', { name: 'Min time, 10 minutes' })).toBeTruthy();
  expect(screen.getByText('Min time cannot be smaller than availability increment.')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Create' })).toBeDisabled();
});

test('without an answer about bookings no room passes for free', async () => {
  const now = new Date('2026-10-20T08:30:00Z');
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  // Starts on another page, so that fetch can be replaced before the rooms page asks for anything.
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo', now });
  let isOffline = true;
  globalThis.fetch = async (input, init) => {
    // Only the bookings fail. The rooms still load, which gives the page cells to mark as unknown.
    if (isOffline && String(input).includes('room_bookings')) throw new TypeError('offline');
    return fetchFromService(String(input), init as RequestInit) as never;
  };
  await act(async () => pushPage({ name: 'PageOrganizationRoomsMain', props: { organizationId } }));
  expect((await screen.findAllByText('Availability unknown')).length).toBeGreaterThan(1);
  expect(screen.queryByText(/^Available/)).toBeNull();
  // The replaced fetch stays in place and now lets bookings through, so the labels can recover
  // only by asking again.
  isOffline = false;
  await tap('Retry');
  expect(await screen.findByText('Available for 30 minutes')).toBeTruthy();
});

test('a member sees which rooms are free however many pages the bookings take, and nothing to change', async () => {
  // A Tuesday, half past ten in Berlin.
  const now = new Date('2026-10-20T08:30:00Z');
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo', now });
  // Cuts the first page down to one booking, so the labels below come out right only if the
  // following pages are fetched too.
  globalThis.fetch = ((url: string, init?: RequestInit) =>
    fetchFromService(url.replace('offset=0', 'limit=1&offset=0'), init)) as typeof fetch;
  await act(async () => pushPage({ name: 'PageOrganizationRoomsMain', props: { organizationId } }));
  // It is 10:30 in Berlin: free for 30 minutes means until 11:00, and unavailable for 1 hour 30
  // minutes means until 12:00.
  for (const text of ['Available for 30 minutes', 'Unavailable for 1 hour 30 minutes', '40 seats']) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
  expect(screen.queryByRole('button', { name: 'Add Room' })).toBeNull();
});

test('a booking that somebody cancels while the page is open no longer ends a room’s free time', async () => {
  const now = new Date('2026-10-20T08:30:00Z');
  // With advanceTimers the fake clock also runs along with real time, so the awaited queries can
  // finish, and the test can still push it forward by hand.
  jest.useFakeTimers({ advanceTimers: true, now });
  const { service } = await renderScreen('PageOrganizationRoomsMain', { organizationId }, { as: 'leo', now });
  await screen.findByText('Available for 30 minutes');
  // Goes straight to the service as another person, past the store of the page that is open.
  await createSend(service, 'nora')('DELETE', '/room_bookings/v1.0/sample-booking-4');
  // Half a minute is enough for the page to notice. Its free time from 10:30 then reaches 13:00
  // and no longer ends at 11:00.
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(await screen.findByText('Available for 2 hours 30 minutes')).toBeTruthy();
  // The fake clock would otherwise stay on for the tests after this one.
  jest.useRealTimers();
});

test('a private room isn’t said to be for nobody while its companies are unknown', async () => {
  const { fetchFromService, service } = await renderScreen(
    'PageOrganizationRoomsMain',
    { organizationId },
    { as: 'nora' },
  );
  const path = '/rooms/v1.0/linden-room';
  const send = createSend(service, 'nora');
  const { room } = await send('GET', path);
  const { companies } = await send('GET', `/organizations/v1.0/${organizationId}/companies`);
  // The room is sent back whole with two fields replaced, so it is private and does have a
  // company.
  await send('PUT', path, { room: { ...room, companyIds: [companies[0].id], isPrivate: true } });
  // Only the list of companies fails, so the room itself opens and its form has an id that it
  // can't yet name.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    url.endsWith('/companies') ? Promise.reject(new TypeError()) : fetchFromService(url, init)) as typeof fetch;
  await act(async () => pushPage({ name: 'PageOrganizationRoomDetails', props: { organizationId, roomId: room.id } }));
  await screen.findByRole('heading', { name: 'About Linden Room' });
  await tap('Edit');
  expect(await screen.findByRole('button', { name: /^Retry/ })).toBeTruthy();
  expect(screen.queryByText(/Companies are not selected/)).toBeNull();
  // Lets the retry succeed; the company's title then shows that the room's selection outlasted the
  // failure.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap(/^Retry/);
  expect(await screen.findByText(companies[0].title)).toBeTruthy();
});
