import { act, fireEvent, screen } from '@testing-library/react-native';
import { useKeepAwake } from '@/platform/keep-awake';
import { FETCH_FAILURE_UNAUTHORIZED } from '@/store/errors';
import { fetchSettingsGet } from '@/suite/account/requests';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';

// The real module isn't loaded; the mock also lets a test see that the display asked to stay
// awake.
jest.mock('@/platform/keep-awake', () => ({ useKeepAwake: jest.fn() }));

const roomId = 'brew-hall';
/**
 * The offset is written out, so the instants are the same whatever time zone the tests run in.
 */
const at = (time: string) => new Date(`2026-10-13T${time}+02:00`);

afterEach(() => jest.useRealTimers());

/** Opens the display; the room is booked from 13:00 until 14:00. */
async function renderDisplay(time: string) {
  // With `advanceTimers` the fake clock also follows real time, so that the waiting in `findBy…`
  // queries can come to an end.
  jest.useFakeTimers({ advanceTimers: true, now: at(time) });
  const props = { organizationId: 'old-brewery', roomId };
  const { fetchFromService, store } = await renderScreen('PageOrganizationRoomCalendar', props, {
    as: 'nora',
    now: at(time),
  });
  // Starts at 13:00 and ends at 14:00, so a display opened at 13:20 has it running, and one opened
  // at 10:00 has it ahead.
  const roomBooking = {
    attendees: [],
    dateEnd: at('14:00').getTime(),
    dateStart: at('13:00').getTime(),
    id: 'lunch-talk',
    paymentType: 'PAYMENT_TYPE_EXTERNAL',
    roomRef: roomId,
    title: '',
    userRefOwner: 'leo',
  };
  // Booked before the display opens, so its first answer can already contain the booking.
  await fetchFromService('/room_bookings/v1.0', {
    body: JSON.stringify({ roomBooking }),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  });
  fireEvent.press(await screen.findByRole('button', { name: 'More' }));
  fireEvent.press(await screen.findByText('Room Display'));
  // This heading appears only when bookings have arrived, so whoever calls this starts with a
  // loaded sign.
  await screen.findByText('Next Bookings');
  return { store };
}

/** Lets `answer` stand in for the service where a path ends so; counts the requests. */
function intercept(pathEnd: string, answer: () => Response | undefined) {
  // An object and not a bare number: the caller holds on to it and reads the count that later
  // requests have raised.
  const requests = { count: 0 };
  const fetchBefore = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    // Other paths go to the fetch that was there before, so the rest of the app keeps working.
    if (!new URL(String(input)).pathname.endsWith(pathEnd)) return fetchBefore(input, init);
    // Counted before `answer` runs, so that requests which fail count too.
    requests.count += 1;
    // When `answer` returns undefined the request goes through as usual; when it throws, this
    // async function rejects, as fetch does without a network.
    return answer() ?? fetchBefore(input, init);
  };
  return requests;
}

test('says who is in the room, and lets them check in', async () => {
  await renderDisplay('13:20');
  // At 13:20 the booking until 14:00 leaves 40 minutes.
  expect(await screen.findByText('Available in 40 minutes')).toBeOnTheScreen();
  expect(screen.getByText('Current Booking')).toBeOnTheScreen();
  expect(screen.getByText('Leo Brandt')).toBeOnTheScreen();

  // The answer function reads this variable at each request, so flipping it below brings the
  // network back without a second `intercept`.
  let isOffline = true;
  intercept('/check_in', () => {
    if (isOffline) throw new TypeError('Network request failed');
    return undefined;
  });
  fireEvent.press(screen.getByRole('button', { name: 'Check In' }));
  // Lets the failed request settle, so that the alert is there to be answered.
  await act(async () => undefined);
  expect(await answerAlert('OK')).toMatchObject({ text: 'No internet connection.' });

  isOffline = false;
  fireEvent.press(screen.getByRole('button', { name: 'Check In' }));
  expect(await screen.findByText('Booking confirmed.')).toBeOnTheScreen();
  // The button changes only after the second, successful try; the failed one left it ready to be
  // pressed.
  expect(await screen.findByRole('button', { name: 'Checked In' })).toBeDisabled();
});

test('asks every 30 seconds until the rooms close', async () => {
  await renderDisplay('19:58:50');
  const requests = intercept('/display_mode', () => undefined);
  // From 19:58:50 a minute holds two rounds of 30 seconds, up to about 19:59:50.
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(requests.count).toBe(2);
  // The next request would fall at about 20:00:20. The count must stay at two through the whole
  // hour, so the rooms have closed by then.
  await act(async () => jest.advanceTimersByTime(3_600_000));
  expect(requests.count).toBe(2);
  expect(screen.getByText('Unavailable')).toBeOnTheScreen();
});

test('says nothing of the room before it knows what is booked', async () => {
  // `renderDisplay` can't be used here: it waits for the bookings, and this test needs the very
  // first request to fail.
  const requests = { isOffline: true };
  jest.useFakeTimers({ advanceTimers: true, now: at('10:00') });
  await renderScreen(
    'PageOrganizationRoomCalendar',
    { organizationId: 'old-brewery', roomId },
    { as: 'nora', now: at('10:00') },
  );
  intercept('/display_mode', () => {
    if (requests.isOffline) throw new TypeError('offline');
    return undefined;
  });
  fireEvent.press(await screen.findByRole('button', { name: 'More' }));
  fireEvent.press(await screen.findByText('Room Display'));
  // Long enough for the first request to fail, and too short for the next round.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Next Bookings')).toBeNull();
  requests.isOffline = false;
  // The next round after 30 seconds finds the service again, and the sign fills without anybody
  // touching it.
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(await screen.findByText('Next Bookings')).toBeOnTheScreen();
});

test('after a night without the service it doesn’t show yesterday’s bookings as today’s', async () => {
  await renderDisplay('19:00');
  intercept('/display_mode', () => {
    throw new TypeError('offline');
  });
  // 19:00 and 14 hours make 09:00 on the next day. The async variant lets promises settle between
  // the timers, so each failed request is dealt with before the next one.
  await act(async () => jest.advanceTimersByTimeAsync(14 * 3_600_000));
  expect(screen.queryByText('Next Bookings')).toBeNull();
  expect(screen.getByText("Couldn't load bookings.")).toBeOnTheScreen();
  expect(useKeepAwake).toHaveBeenCalled();
});

test('a sign without a line says after some minutes that it doesn’t know, and knows again with the first answer', async () => {
  await renderDisplay('10:00');
  let isOffline = true;
  intercept('/display_mode', () => {
    if (isOffline) throw new TypeError('offline');
    return undefined;
  });
  // Four minutes of failures still leave the last answer on the sign; seven in all, after the next
  // step, don't.
  await act(async () => jest.advanceTimersByTimeAsync(4 * 60_000));
  expect(screen.getByText('Next Bookings')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTimeAsync(3 * 60_000));
  expect(screen.getByText("Couldn't load bookings.")).toBeOnTheScreen();
  isOffline = false;
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(await screen.findByText('Next Bookings')).toBeOnTheScreen();
});

test('once its session has ended the sign leads nowhere but to the sign-in, and is a sign again after it', async () => {
  const { store } = await renderDisplay('10:00');
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  // The text of the whole rendered tree is searched below, so that buttons hidden from
  // accessibility queries count as well.
  expect(await screen.findByText('Log In Required')).toBeOnTheScreen();
  // The sign itself is only covered.
  expect(JSON.stringify(screen.toJSON()).match(/"role":"button"/g)).toHaveLength(1);
  // Loading the settings again makes the user count as signed in; the display is not opened anew.
  await act(async () => store.dispatch(fetchSettingsGet()));
  expect(await screen.findByText('Next Bookings')).toBeOnTheScreen();
});

test('ends when the person who set it up is no administrator any more', async () => {
  await renderDisplay('10:00');
  const type = 'EXCEPTION_USER_HAS_NO_PERMISSION';
  const requests = intercept('/display_mode', () => Response.json({ error: { type } }, { status: 403 }));
  // The first round after opening gets the refusal.
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(await screen.findByText('No Access to Room Display')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(60_000));
  // Two more rounds would have fitted into that minute; after a refusal nobody asks any more.
  expect(requests.count).toBe(1);
});
