/*
 * Renders the calendar of all rooms as leo on a fixed October morning and finds blocks by their
 * accessible names, which hold title, person, room, day and hours. Besides moving between days,
 * the tests cover what is hard to see by hand: the turn of the year in another time zone, failed
 * requests, layout heights and long lists. Where a test needs other answers, it wraps
 * fetchFromService, which renderScreen returns, so fetch is replaced after the first render.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pushPage } from '@/navigation/stacks';
import { isForFormer } from '@/platform/double-taps';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const now = new Date('2026-10-13T10:24:00+02:00');

beforeEach(() => jest.useFakeTimers({ advanceTimers: true, now }));
afterEach(() => jest.useRealTimers());

test('shows all rooms on the day that the link names, and the days beside it', async () => {
  const props = { date: '2026-10-14', organizationId: 'old-brewery' };
  await renderScreen('PageOrganizationRoomsCalendar', props, { as: 'leo', now });
  expect(
    await screen.findByRole('button', {
      name: 'Coaching, Mei Tanaka, Linden Room, Wednesday, October 14, 9:30 AM – 10:00 AM',
    }),
  ).toBeOnTheScreen();
  expect(
    screen.getByRole('button', { name: /^Focus, My Booking, Quiet Corner, .* 2:00 PM – 3:00 PM$/ }),
  ).toBeOnTheScreen();
  expect(
    screen.getByRole('button', { name: /^Phone Booth, Wednesday, October 14, 8:00 AM – 8:00 PM/ }),
  ).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Previous' }));
  expect(await screen.findByRole('button', { name: /^Rehearsal, Clara Rossi/ })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Coaching/ })).toBeNull();
});

test('whoever taps through the days quickly moves on with each tap', async () => {
  await renderScreen('PageOrganizationRoomsCalendar', { organizationId: 'old-brewery' }, { as: 'leo', now });
  const place = { x: 300, y: 100 };
  // Shows that the place was open to taps beforehand, so that the same check after the tap says
  // something about the tap.
  expect(isForFormer(place)).toBe(false);
  await tap('Next');
  expect(isForFormer(place)).toBe(false);
});

test('the year goes without saying as soon as it has begun at the location', async () => {
  // In Berlin it is half past midnight.
  const newYear = new Date('2026-12-31T23:30:00Z');
  // The clock set before each test stands in October, so it has to be moved before the page
  // renders. By UTC the year is still 2026 and the label would have to name 2027; by Berlin's
  // clocks it is 2027 already.
  jest.setSystemTime(newYear);
  await renderScreen('PageOrganizationRoomsCalendar', { organizationId: 'old-brewery' }, { as: 'leo', now: newYear });
  expect(await screen.findByRole('button', { name: 'Fri, Jan 1' })).toBeOnTheScreen();
});

test('a day whose bookings couldn’t be loaded says so, and asks again', async () => {
  const props = { date: '2026-10-14', organizationId: 'old-brewery' };
  const { fetchFromService } = await renderScreen('PageOrganizationRoomsCalendar', props, { as: 'leo', now });
  await screen.findByRole('button', { name: /^Coaching/ });
  // Rejects the requests for bookings alone. The others are still answered, so the message can't
  // stem from rooms that failed to load.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    /room_bookings/.test(url) ? Promise.reject(new TypeError()) : fetchFromService(url, init)) as typeof fetch;
  await tap('Previous');
  expect(await screen.findByText("Couldn't load bookings.")).toBeOnTheScreen();
  // Counts the requests and still answers them, so the same function serves the check on the tap
  // and the recovery after it.
  const fetchAgain = jest.fn(fetchFromService);
  globalThis.fetch = fetchAgain as unknown as typeof fetch;
  await tap('Retry');
  // The page would ask by itself after a while.
  expect(fetchAgain).toHaveBeenCalled();
  expect(await screen.findByRole('button', { name: /^Rehearsal, Clara Rossi/ })).toBeOnTheScreen();
  expect(screen.queryByText("Couldn't load bookings.")).toBeNull();
});

test('the table stays down when longer titles go out of view, but not for a height that a phone took back', async () => {
  const props = { date: '2026-10-14', organizationId: 'old-brewery' };
  await renderScreen('PageOrganizationRoomsCalendar', props, { as: 'leo', now });
  const booking = await screen.findByRole('button', { name: /^Coaching/ });
  // Looks the element up anew each time, as its props change with each render. Comparing with 0
  // also sorts out elements without a minHeight, because undefined >= 0 is false.
  const getTitles = () => screen.root.find(({ props: { onLayout, style } }) => onLayout && style?.minHeight >= 0);
  const layOut = (height: number) => act(() => getTitles().props.onLayout({ nativeEvent: { layout: { height } } }));
  // First a height of 844, then 72 for the same titles: the larger one was taken back and must not
  // be kept. Once the view scrolls sideways, the 72 that was last laid out becomes the minimum.
  layOut(844);
  layOut(72);
  expect(getTitles().props.style.minHeight).toBe(0);
  fireEvent.scroll(booking, { nativeEvent: { contentOffset: { x: 400, y: 0 } } });
  expect(getTitles().props.style.minHeight).toBe(72);
});

test('of hundreds of rooms only those near the view are drawn, in their list and in the calendar', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo', now });
  // Set before the page with the rooms opens, so that its first request already gets the long
  // list.
  globalThis.fetch = (async (url: string, init?: RequestInit) => {
    const response = await fetchFromService(url, init);
    if (!url.endsWith('/old-brewery/rooms')) return response;
    const { rooms } = await response.json();
    // Copies one real room 300 times with its own id and title, so each copy has the fields that
    // the pages read.
    const many = Array.from({ length: 300 }, (_, index) => ({ ...rooms[0], id: `${index}`, title: `Room ${index}` }));
    return Response.json({ rooms: many });
  }) as typeof fetch;
  await act(async () => pushPage({ name: 'PageOrganizationRoomsMain', props: { organizationId: 'old-brewery' } }));
  expect(await screen.findByText('Room 2')).toBeOnTheScreen();
  expect(screen.queryByText('Room 50')).toBeNull();

  await tap('All Rooms');
  const booked = await screen.findByRole('button', { name: /^Room 2, / });
  expect(screen.queryByRole('button', { name: /^Room 50, / })).toBeNull();
  // Far to the right a room with a three-digit number must be drawn. Which one doesn't matter, so
  // the check doesn't hang on the exact width of a column.
  await act(async () => fireEvent.scroll(booked, { nativeEvent: { contentOffset: { x: 40_000, y: 0 } } }));
  expect(await screen.findAllByRole('button', { name: /^Room \d{3}, / })).not.toHaveLength(0);
  // Columns that have gone out of view are removed again, not just added late. The comma in the
  // pattern keeps Room 20 and the like from matching.
  expect(screen.queryByRole('button', { name: /^Room 2, / })).toBeNull();
});
