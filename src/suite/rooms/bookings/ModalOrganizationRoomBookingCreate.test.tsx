/*
 * Drives the form for a new booking on the rendered calendar page and checks how it recovers when
 * requests fail. The tests freeze the clock at `now` before rendering, since the start of the
 * booking is reckoned from it. They replace `globalThis.fetch` after the page has been rendered,
 * so that the failure meets the requests of the form and not the first ones of the page. Where
 * requests are to succeed again, `fetchFromService` is put back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showModal } from '@/navigation/stacks';
import { fetchSettingsGet } from '@/suite/account/requests';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
const roomId = 'quiet-corner';
const hourMsec = 60 * 60 * 1000;
// A Tuesday, two in the afternoon in Berlin.
const now = new Date('2026-10-20T12:00:00Z');

/** The service does what it is asked for, and the connection is lost before it can say so. */
function loseAnswers(count: number) {
  const send = globalThis.fetch;
  // With a count of 1, the first booking request reaches the service, its answer is dropped, and
  // the second request passes. With a count of 2, the second request fails too, without having
  // been sent, and the third passes.
  let lost = 0;
  globalThis.fetch = async (input, init) => {
    const isAboutBooking = String(input).includes('/room_bookings/v1.0');
    const isLost = isAboutBooking && lost < count;
    if (isLost) lost += 1;
    // Without a connection no question arrives; the first request did.
    const answer = isLost && lost > 1 ? undefined : await send(input, init);
    if (isLost) throw new TypeError('offline');
    return answer as Response;
  };
}

test.each([
  ['at once', 1],
  ['at the next tap', 2],
])('a booking whose answer got lost is found %s, and isn’t made again', async (_, lostAnswers) => {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const { fetchFromService } = await renderScreen(
    'PageOrganizationRoomCalendar',
    { organizationId, roomId },
    { as: 'leo', now },
  );
  // Asks the service past the replaced fetch, so that counting the bookings doesn't use up a lost
  // answer.
  const getOwn = async () => {
    const answer = await fetchFromService(`/users/v1.1/leo/room_bookings?organizationRef=${organizationId}`);
    return (await answer.json()).roomBookings.length;
  };
  const before = await getOwn();
  // Four hours after `now` is 16:00 UTC, so the booking runs from 18:00 to 19:00 in Berlin.
  const props = { bookingInitialDurationMsec: hourMsec, date: now.getTime() + 4 * hourMsec, organizationId, roomId };
  await act(async () => showModal({ name: 'ModalOrganizationRoomBookingCreate', openers: [], props }));
  await screen.findByRole('button', { name: 'Book for ✦ 1' });
  loseAnswers(lostAnswers);
  await tap('Book for ✦ 1');
  // With one lost answer the first tap already ends in success. With two, the user sees an error
  // and has to tap again, though the service made the booking at the first tap.
  if (lostAnswers > 1) {
    await waitFor(async () => expect((await answerAlert('OK')).title).toBe('Error'));
    await tap('Book for ✦ 1');
  }
  expect(await screen.findByText('Booking is made successfully.')).toBeTruthy();
  // One more than before, not two: the second tap must not have made another booking.
  expect(await getOwn()).toBe(before + 1);
});

test('all members are asked for when a booker is to be chosen, and again when they couldn’t be loaded', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const { fetchFromService } = await renderScreen(
    'PageOrganizationRoomCalendar',
    { organizationId, roomId },
    { as: 'nora', now },
  );
  // The executor below runs at once, so `fail` is the rejecting function before anything can call
  // it. Rejecting by hand leaves the request pending long enough to see the busy state.
  let fail = () => {};
  const lost = new Promise<never>((_, reject) => {
    fail = () => reject(new TypeError('offline'));
  });
  const fetchLosing = jest.fn(async (url: string, init?: RequestInit) =>
    url.includes('/memberships') ? lost : fetchFromService(url, init),
  );
  globalThis.fetch = fetchLosing as unknown as typeof fetch;
  const props = { bookingInitialDurationMsec: hourMsec, date: now.getTime() + 4 * hourMsec, organizationId, roomId };
  await act(async () => showModal({ name: 'ModalOrganizationRoomBookingCreate', openers: [], props }));
  // Whom she can invite, her company's record tells.
  expect(await screen.findByText('Invitees not selected.')).toBeTruthy();
  // Opening the form must not ask for memberships, even for an administrator who could choose
  // another booker.
  expect(fetchLosing.mock.calls.filter(([url]) => url.includes('/memberships'))).toEqual([]);

  await tap('Booker, Nora Lind (me)');
  expect(screen.getByRole('button', { name: /^Booker/ })).toBeBusy();
  await act(async () => fail());
  // Put back before the retry, which would otherwise get the same rejected promise again.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap(/^Retry/);
  await act(async () => fireEvent.press(await screen.findByRole('radio', { name: /^Mei Tanaka/ })));
  expect(await screen.findByRole('button', { name: /^Booker, Mei Tanaka/ })).toBeTruthy();
});

test('a booking that a lost session refused is made at once after a new sign-in, and paid as it was chosen', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationRoomCalendar',
    { organizationId, roomId },
    { as: 'leo', now },
  );
  const props = { bookingInitialDurationMsec: hourMsec, date: now.getTime() + 4 * hourMsec, organizationId, roomId };
  await act(async () => showModal({ name: 'ModalOrganizationRoomBookingCreate', openers: [], props }));
  await act(async () => fireEvent.press(await screen.findByRole('radio', { name: /^Company Credits/ })));
  // From here on any request is refused with a 401, until the service's fetch is put back.
  globalThis.fetch = async () => new Response('{}', { status: 401 });
  await tap('Book for ✦ 1');
  await waitFor(async () => expect((await answerAlert('OK')).text).toBe('Authorization failed.'));
  globalThis.fetch = fetchFromService as typeof fetch;
  await act(async () => store.dispatch(fetchSettingsGet()));
  // Otherwise the next tap waits for it.
  expect(store.getState().attemptsReducers.attempts).toEqual([]);
  // The refused attempt must leave the chosen payment method as it was.
  expect(await screen.findByRole('radio', { name: /^Company Credits/ })).toBeChecked();
  await tap('Book for ✦ 1');
  expect(await screen.findByText('Booking is made successfully.')).toBeTruthy();
});
