/*
 * Renders one room's calendar as leo on a fixed October morning and drives it through its buttons,
 * whose accessible names carry the day and hours of a block. The timers are faked, so the 30
 * seconds between two polls take no real waiting. Tests replace fetch on globalThis after the
 * first render, to make requests fail or to record them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';

const organizationId = 'old-brewery';
const now = new Date('2026-10-13T10:24:00+02:00');

beforeEach(() => jest.useFakeTimers({ advanceTimers: true, now }));
afterEach(() => jest.useRealTimers());

/** Collects the requests for bookings that are sent from now on. */
function collectRequests() {
  const requests: { isEnded: () => boolean; weekStart: string }[] = [];
  const answer = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    // What has no startDate isn't a request for bookings and goes on uncounted.
    const start = new URL(String(input)).searchParams.get('startDate');
    if (start) {
      requests.push({
        // A function, because the abort comes after the request has been recorded.
        isEnded: () => init?.signal?.aborted === true,
        weekStart: new Date(Number(start)).toISOString(),
      });
    }
    return answer(input, init);
  };
  return requests;
}

test('a tap on free time books it, unless it is over', async () => {
  await renderScreen('PageOrganizationRoomCalendar', { organizationId, roomId: 'quiet-corner' }, { as: 'leo', now });
  expect(
    await screen.findByRole('button', { name: /^Reading, Jonas Weber, .*Tuesday, October 13, 3:00 PM – 3:30 PM$/ }),
  ).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: /^[\w ]+, Monday, October 12/ }));
  await act(async () => undefined);
  expect(await answerAlert('OK')).toMatchObject({ text: 'Unable to book in the past.' });

  const afternoon = screen.getByRole('button', { name: /Tuesday, October 13, 3:30 PM – 8:00 PM/ });
  // The press itself carries no position here, so pressIn has to come first and tell how far down
  // the block the finger is: 112 points below 3:30 PM means 4:30 PM.
  fireEvent(afternoon, 'pressIn', { nativeEvent: { locationY: 112 } });
  fireEvent.press(afternoon);
  expect(await screen.findByText(/4:30 PM/)).toBeOnTheScreen();
});

test('time is free to book once the bookings of its week are known', async () => {
  const props = { organizationId, roomId: 'quiet-corner' };
  const { fetchFromService } = await renderScreen('PageOrganizationRoomCalendar', props, { as: 'leo', now });
  const freeTime = /Wednesday, October 21, /;
  await screen.findAllByRole('button', { name: /Tuesday, October 13, / });
  globalThis.fetch = async () => Promise.reject(new TypeError('offline'));
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  expect(await screen.findByText("Couldn't load bookings.")).toBeOnTheScreen();
  // After a failure no hour may be offered as free, since it isn't known which ones are taken.
  expect(screen.queryByRole('button', { name: freeTime })).toBeNull();
  globalThis.fetch = fetchFromService as typeof fetch;
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findAllByRole('button', { name: freeTime })).not.toHaveLength(0);
});

test('asks for the bookings of the week that is shown, and again every 30 seconds until the page has gone', async () => {
  const props = { organizationId, roomId: 'linden-room' };
  const { unmount } = await renderScreen('PageOrganizationRoomCalendar', props, { as: 'leo', now });
  await screen.findByText('TUESDAY');
  const requests = collectRequests();
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  expect(screen.getByText('Oct 25 – Oct 31')).toBeOnTheScreen();
  // Both weeks start at 8:00 in Berlin, which is 06:00 UTC in summer time and 07:00 UTC after it.
  // The second tap has ended the request of the first.
  expect(requests.map(({ isEnded, weekStart }) => [weekStart, isEnded()])).toEqual([
    ['2026-10-18T06:00:00.000Z', true],
    // The clocks have gone back in between.
    ['2026-10-25T07:00:00.000Z', false],
  ]);

  await act(async () => jest.advanceTimersByTimeAsync(30_000));
  expect(requests).toHaveLength(3);
  // Two taps and one poll make three. A timer that outlived the page would add more within the
  // next minute.
  unmount();
  jest.advanceTimersByTime(60_000);
  expect(requests).toHaveLength(3);
});
