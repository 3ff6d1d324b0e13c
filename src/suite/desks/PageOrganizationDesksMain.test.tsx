/*
 * Drives the desk screens as a user would, by visible texts and roles, against the service that
 * renderScreen provides. Most tests act as the member leo, those about administration as nora, and
 * amir books through the service directly to create conflicts. Several tests replace
 * globalThis.fetch to lose an answer, hold it back or split it into pages, while passing the calls
 * on to the same service. The clock stands at a fixed moment, so dates and availability can be
 * stated exactly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootState } from '@/store/store';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { createSend } from '../../../service/fetch';
import { getDeskBookingsByDate } from './bookings/selectors';

const organizationId = 'old-brewery';
// A Tuesday, half past ten in Berlin.
const now = new Date('2026-10-20T08:30:00Z');

beforeEach(() => {
  // Only Date.now is replaced; new Date() without arguments still reads the real clock.
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
});

const openDesks = (as: string, date?: string) =>
  renderScreen('PageOrganizationDesksMain', { date, organizationId }, { as, now });

/**
 * A POST to /desk_bookings/v1.0 counts, while a GET of the same address doesn't, so the tests can
 * lose the answer to a booking and leave reads alone.
 */
const isBooking = (url: unknown, init?: RequestInit) => /desk_bookings\/v/.test(String(url)) && init?.method === 'POST';

test('a member books two seats together, and can delete but not move them on their day', async () => {
  await openDesks('leo');
  expect(await screen.findByText('4 / 6 available')).toBeTruthy();
  await tap(/Long Table/);
  // Seat 1 is chosen from the start, so this tap makes it two seats, as the label "Seats: 1 and 2"
  // confirms further down.
  await tap('Seat 2', 'checkbox');
  expect(await screen.findByText('If you delete this booking, no credits will be refunded.')).toBeTruthy();
  await tap('Money', 'radio');
  // Both seats, with his plan's discount.
  expect(await screen.findByRole('button', { name: 'Book for €14.40' })).toBeTruthy();
  await tap(/^Personal Credits/, 'radio');
  await tap('Book for ✦ 2');
  // Four seats were free and two have just been booked, so 4 - 2 = 2 remain of the 6.
  expect(await screen.findByText('2 / 6 available')).toBeTruthy();

  await tap('Desk Bookings');
  await tap(/Seats: 1 and 2/);
  expect(await screen.findByText('October 20, 2026')).toBeTruthy();
  // On its day only administrators move a booking.
  expect(screen.queryByRole('button', { name: 'Edit' })).toBeNull();
  await tap('Delete');
  expect((await answerAlert('OK')).text).toMatch(/No credits will be refunded/);
  await waitFor(() => expect(screen.queryByText('Seats: 1 and 2')).toBeNull());
});

test('whoever is second sees which seats are left, and keeps the form', async () => {
  const { fetchFromService, service } = await openDesks('leo');
  await tap(/Window Desk/);
  expect(await screen.findByRole('checkbox', { name: 'Seat 1' })).toBeDisabled();
  // Skips Seat 1, which is taken already, and picks the next one, the seat that leo's open form
  // still offers.
  const [seat] = (await (await fetchFromService('/desks/v1.0/south-window')).json()).desk.seats.slice(1);
  const deskBooking = { date: '2026-10-20', deskRef: 'south-window', paymentType: 'PAYMENT_TYPE_FREE', seats: [seat] };
  // Goes straight to the service, so the app doesn't learn of this booking until its own attempt
  // is refused.
  await createSend(service, 'amir')('POST', '/desk_bookings/v1.0', {
    deskBooking: { ...deskBooking, userRefOwner: 'amir' },
  });
  await tap('Book for ✦ 2');
  expect((await answerAlert('OK')).text).toBe('Another booking already exists at the same time.');
  // With the last seat gone, the button has lost its price and can't be pressed, but the form is
  // still there.
  expect(await screen.findByRole('button', { name: 'Book' })).toBeDisabled();
  expect(screen.getByRole('checkbox', { name: 'Seat 2' })).toBeDisabled();
});

test('a booking whose answer got lost isn’t made twice, nor is one whose form takes its time to leave', async () => {
  const { fetchFromService } = await openDesks('leo');
  await tap(/Garden Desk/);
  let bookingCount = 0;
  // A placeholder until the promise below hands over its resolve function, which happens at once,
  // as a promise runs its executor synchronously.
  let endSurvey = () => {};
  const survey = new Promise<void>((resolve) => {
    endSurvey = resolve;
  });
  // The booking reaches the service before the error is thrown, so it exists although the app sees
  // a failed request. Calls about surveys wait for endSurvey, which keeps the form from leaving in
  // the meantime.
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    if (/surveys/.test(url)) await survey;
    const response = await fetchFromService(url, init);
    if (!isBooking(url, init)) return response;
    bookingCount += 1;
    throw new TypeError('Failed to fetch');
  }) as typeof fetch;
  await tap('Book for ✦ 1');
  expect(await screen.findByText('Booking is made successfully.')).toBeTruthy();
  // The form is still on the screen because the survey hasn't been answered. This second tap must
  // not send another booking, which the count at the end checks.
  await tap('Book for ✦ 1');
  await act(async () => endSurvey());
  // Beside the Window Desk, of which somebody else has one.
  await waitFor(() => expect(screen.getAllByText('1 / 2 available')).toHaveLength(2));
  expect(bookingCount).toBe(1);
});

/** The service gets the booking, and nobody hears of it. */
async function bookWhileConnectionIsLost(button: string | RegExp, fetchFromService: (...request: never) => unknown) {
  const service = fetchFromService as typeof fetch;
  let isOffline = false;
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    // No answer gets back to the app, but calls up to and including the booking still reach the
    // service.
    if (!isOffline) await service(url, init);
    // Set after the call above, or the booking itself would never arrive. Once true it stays true,
    // so later calls, such as a check whether the booking exists, fail without reaching the
    // service.
    isOffline ||= isBooking(url, init);
    throw new TypeError('Failed to fetch');
  }) as typeof fetch;
  await tap(button);
  await answerAlert('OK');
  // Makes sure that a booking was really sent; without one the tests using this helper would prove
  // nothing.
  expect(isOffline).toBe(true);
  globalThis.fetch = service;
}

/** How Leo has paid for his seats at the Window Desk. */
const getOwnPaymentTypes = (state: RootState) =>
  getDeskBookingsByDate(state, organizationId, '2026-10-20')
    .filter(({ deskRef, userRefOwner }) => deskRef === 'south-window' && userRefOwner === 'leo')
    .map(({ paymentType }) => paymentType);

test('whoever leaves the form after an answer got lost with the connection is told that the booking is made', async () => {
  const { fetchFromService, store } = await openDesks('leo');
  await tap(/Window Desk/);
  await bookWhileConnectionIsLost('Book for ✦ 2', fetchFromService);
  await tap('Cancel');
  await waitFor(async () => expect((await answerAlert('OK')).title).toBe('Booking'));
  // Comparing the whole list catches a second booking as well as a missing one.
  expect(getOwnPaymentTypes(store.getState())).toEqual(['PAYMENT_TYPE_CREDITS_PERSONAL']);
});

test('whoever turns from the payment window to credits after a lost answer pays with credits, once', async () => {
  const { fetchFromService, store } = await openDesks('leo');
  await tap(/Window Desk/);
  await tap('Money', 'radio');
  await bookWhileConnectionIsLost(/^Book for €/, fetchFromService);
  await tap(/^Personal Credits/, 'radio');
  await tap('Book for ✦ 2');
  expect(await screen.findByText('Booking is made successfully.')).toBeTruthy();
  // The attempt with money had reached the service too, so a single entry shows that it didn't
  // remain beside the booking paid with credits.
  expect(getOwnPaymentTypes(store.getState())).toEqual(['PAYMENT_TYPE_CREDITS_PERSONAL']);
});

test('an administrator books for somebody else', async () => {
  await openDesks('nora');
  await tap(/Garden Desk/);
  await tap(/^Booker/);
  await tap('Mei Tanaka', 'radio');
  // Choosing another booker clears the payment method in the form, so one is picked again for her.
  await tap('Personal Credits', 'radio');
  await tap('Book for ✦ 1');
  await screen.findByText('Booking is made successfully.');
  await tap('Desk Bookings');
  // She sits at the Long Table already.
  await waitFor(() => expect(screen.getAllByText('Mei Tanaka')).toHaveLength(2));
});

test('“Today” is the location’s, where it may be tomorrow already', async () => {
  // This is 00:30 on Wednesday in Berlin, two hours ahead of UTC, where it is still Tuesday. A
  // page that went by UTC would show October 20.
  jest.mocked(Date.now).mockReturnValue(Date.parse('2026-10-20T22:30:00Z'));
  await openDesks('leo');
  await screen.findByRole('button', { name: 'Wed, Oct 21' });
  await tap('Next');
  await screen.findByRole('button', { name: 'Thu, Oct 22' });
  await tap('Today');
  expect(await screen.findByRole('button', { name: 'Wed, Oct 21' })).toBeTruthy();
});

test('no seat is offered before the day’s bookings are known', async () => {
  const { fetchFromService } = await openDesks('leo');
  // The first day has to be complete before fetch is replaced, so that the held-back answer
  // belongs to the next day.
  await screen.findByText('4 / 6 available');
  let answer = () => {};
  const lost = new Promise<never>((_, reject) => {
    answer = () => reject(new TypeError());
  });
  // Calls about bookings hang until answer rejects them, while the desks keep loading. The page
  // thus knows the desks but not who sits there, and must not show a number of free seats.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    /desk_bookings/.test(String(url)) ? lost : fetchFromService(url, init)) as typeof fetch;
  await tap('Next');
  expect(screen.queryByText(/available/)).toBeNull();
  await act(async () => answer());
  expect(await screen.findByText("Couldn't show bookings. Check the internet and try again.")).toBeTruthy();
  expect(screen.queryByText(/available/)).toBeNull();
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  // Two others sit there tomorrow.
  expect(await screen.findByText('4 / 6 available')).toBeTruthy();
  expect(screen.queryByText('Corner Desk')).toBeNull();
});

test('seats that others take while the page is open are no longer offered', async () => {
  // With advanceTimers the fake clock also moves along with real time, so the screen keeps working
  // while the test can jump ahead.
  jest.useFakeTimers({ advanceTimers: true, now });
  const { service } = await openDesks('leo');
  expect(await screen.findByText(/Garden Desk/)).toBeTruthy();
  const send = createSend(service, 'amir');
  const { desk } = await send('GET', '/desks/v1.0/garden-view-desk');
  // Takes all seats of the desk, as a desk with one left would still be listed.
  await send('POST', '/desk_bookings/v1.0', {
    deskBooking: {
      date: '2026-10-20',
      deskRef: desk.id,
      paymentType: 'PAYMENT_TYPE_FREE',
      seats: desk.seats,
      userRefOwner: 'amir',
    },
  });
  // Nobody touches the screen here; the passing of time alone has to bring in the new bookings.
  await act(async () => jest.advanceTimersByTime(30_000));
  await waitFor(() => expect(screen.queryByText(/Garden Desk/)).toBeNull());
  jest.useRealTimers();
});

test('a busy day is known once its last page is there, the first time and again', async () => {
  const { fetchFromService, store } = await openDesks('leo');
  await screen.findByText('4 / 6 available');
  const pages: string[] = [];
  globalThis.fetch = ((url: string, init?: RequestInit) => {
    if (/desk_bookings\?/.test(url)) pages.push(url);
    // Limits the first page to one booking, so the three bookings of the next day need three
    // requests.
    return fetchFromService(url.replace('offset=0', 'limit=1&offset=0'), init);
  }) as typeof fetch;
  const getCount = () => getDeskBookingsByDate(store.getState(), organizationId, '2026-10-21').length;
  const counts = new Set<number>();
  // Notes the count at each change of the store. Were pages stored one by one, 1 and 2 would turn
  // up here besides 3.
  store.subscribe(() => counts.add(getCount()));
  await tap('Next');
  await waitFor(() => expect(getCount()).toBe(3));
  await tap('Previous');
  await tap('Next');
  // Three pages for the first visit and three for the second make six requests.
  await waitFor(() => expect(pages.filter((url) => url.includes('2026-10-21'))).toHaveLength(6));
  expect([...counts]).toEqual([3]);
});

// The first column just completes the test's name. A past day has its own message, while a closed
// weekday and a day too far ahead share one.
test.each([
  ['yesterday', '2026-10-19', "Can't book in the past."],
  ['on a Sunday', '2026-10-25', 'Desk booking is disabled for this day.'],
  ['in two months', '2026-12-21', 'Desk booking is disabled for this day.'],
])('nobody books %s', async (_, date, text) => {
  await openDesks('leo', date);
  expect(await screen.findByText(text)).toBeTruthy();
});

test('an administrator adds a desk, changes its seats and deletes it', async () => {
  await openDesks('nora');
  await tap('See All');
  await tap('Add Desk');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Attic Desk');
  await tap('Add');
  await tap('Create');
  expect(await screen.findByRole('heading', { name: 'About Attic Desk' })).toBeTruthy();
  expect(screen.getByText(/This desk has 2 seat/)).toBeTruthy();

  await tap('Edit');
  // Unticking the seat takes it out of the desk, so the count falls from 2 to 1.
  await tap('Seat 1', 'checkbox');
  await tap('Save');
  expect(await screen.findByText(/This desk has 1 seat/)).toBeTruthy();

  await tap('Delete');
  expect((await answerAlert('OK')).title).toBe('Delete Desk');
  await waitFor(() => expect(screen.queryByText(/Attic Desk/)).toBeNull());
  // Another desk in sight proves that the list is showing, and that the deleted name isn't missing
  // from a blank screen.
  expect(screen.getByText('Workshop Bench')).toBeTruthy();
});
