/*
 * Walks through the analytics pages as different people and checks what they read, against a
 * service reached through fetch. The clock is fixed to one moment so that months and days in the
 * labels are predictable. To see failures or partial answers, a test swaps the global fetch for
 * analytics addresses alone and puts it back afterwards. The swap must come after the first page
 * has loaded, or that page would get the replaced answer too.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
// A Tuesday, half past ten in Berlin.
const now = new Date('2026-10-20T08:30:00Z');

// Fixes Date.now only; a bare new Date() still reads the real clock, so the moment is also handed
// to renderScreen.
beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
});

const openMain = (as: string) => renderScreen('PageOrganizationAnalyticsMain', { organizationId }, { as, now });

/** Lets the service say something else of a location's figures; answers what ends that. */
function replaceFigures(answer: () => Response) {
  // The earlier fetch is kept both for the other addresses and for putting it back.
  const { fetch } = globalThis;
  // Being async, it turns an error thrown by answer into a rejected promise, which is how a real
  // fetch fails.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    url.includes('/analytics/') ? answer() : fetch(url, init)) as typeof fetch;
  return () => {
    globalThis.fetch = fetch;
  };
}

test('a booking made now shows in the figures, and a finger finds its day', async () => {
  const { fetchFromService } = await openMain('nora');
  const rooms = await screen.findByRole('button', { name: 'Rooms' });
  expect(await within(rooms).findByText('bookings')).toBeTruthy();
  expect(rooms).toHaveTextContent(/^RoomsOctober\d+bookings162€$/);
  // One hour after now is 11:30 in Berlin and the booking ends at 12:00, so it falls on 20 October
  // both there and in UTC.
  const dateStart = now.getTime() + 60 * 60 * 1000;
  const booking = { attendees: [], dateEnd: dateStart + 30 * 60 * 1000, dateStart, id: 'now', memo: '', title: '' };
  await fetchFromService('/room_bookings/v1.0', {
    body: JSON.stringify({
      roomBooking: { ...booking, paymentType: 'PAYMENT_TYPE_FREE', roomRef: 'phone-booth', userRefOwner: 'leo' },
    }),
    headers: { 'content-type': 'application/json' },
    method: 'POST',
  });
  // The expected total is read from the service after the booking is made, so it needn't be
  // changed when the sample bookings do. It holds as long as they number no more than 500.
  const { roomBookings } = await (
    await fetchFromService(`/organizations/v1.0/${organizationId}/room_bookings?limit=500`)
  ).json();
  await tap(/^Rooms/);
  expect(await screen.findByLabelText(new RegExp(`^Bookings by Room: ${roomBookings.length}, Linden`))).toBeTruthy();

  const byDay = screen.getByRole('slider', { name: 'Bookings by Status' });
  // Before any touch the slider already speaks for the current day, with the new booking among the
  // six.
  expect(byDay.props['aria-valuetext']).toBe('Oct 20: Active 6, Deleted 0');
  // The touch lies far to the right, and the last day's 6 is expected to appear as text.
  await act(async () => fireEvent(byDay, 'responderGrant', { nativeEvent: { locationX: 2000, locationY: 0 } }));
  expect(screen.getByText('6')).toBeTruthy();
  // Stepping down moves the choice one day back, from 20 to 19 October.
  await act(async () => fireEvent(byDay, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } }));
  expect(byDay.props['aria-valuetext']).toMatch(/^Oct 19/);
  // The page takes the finger for scrolling.
  await act(async () => fireEvent(byDay, 'responderTerminate'));
  // Losing the touch drops the choice, and the value falls back to the current day.
  expect(byDay.props['aria-valuetext']).toMatch(/^Oct 20/);
});

test('members see no figures, and nothing is asked for them', async () => {
  const { fetchFromService } = await openMain('leo');
  expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
  // The service refuses as well, so the figures aren't kept back by the page alone.
  expect((await fetchFromService(`/analytics/v1.0?organizationRef=${organizationId}`)).status).toBe(403);
});

test('whoever gets no figures reads why, and can ask again', async () => {
  // Starts one page earlier, so that the figures are first asked for after fetch has been
  // replaced.
  await renderScreen('PageOrganizationsMyMain', {}, { as: 'nora', now });
  await screen.findByRole('button', { name: 'Analytics' });
  const restore = replaceFigures(() => {
    throw new TypeError('Failed to fetch');
  });
  await tap('Analytics');
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  // Each area still leads to its charts.
  expect(screen.getByRole('button', { name: /^Finance/ })).toBeTruthy();
  // Comes before the retry, which would otherwise fail in the same way.
  restore();
  await tap('Retry');
  expect(await screen.findByText('companies')).toBeTruthy();
});

/**
 * One day is enough for a chart over time to count as having figures.
 */
const axisX = [{ value: '2026-10-01', x: 1 }];

// Each row names a tile, a partial answer and the one chart it should give. An empty object, a
// null axis and revenue without a currency give none, while missing counts read as 0: two active
// events without a canceled count become "2, Active 2, Canceled 0".
test.each([
  [
    'Rooms',
    { roomBookingsByDate: { axisX }, roomBookingsQuantityByRoom: {}, roomBookingsRevenue: { axisX: null } },
    'Bookings by Status',
  ],
  ['Events', { events: { active: 2 }, eventUsersRevenueBuCurrency: [{ axisX }] }, 'Status: 2, Active 2, Canceled 0'],
  ['Finance', { revenuesBySource: [{ axisX, currencyCode: 'EUR' }, { axisX }] }, 'Revenue by Source, EUR'],
  ['Plans', { company: {}, plansByTemplate: null }, 'Companies by Plan: 0, Active Plan 0, No Plan 0'],
])('%s has a chart for each figure that the service knows', async (area, figures, expected) => {
  await openMain('nora');
  // Waits for the headline figures, so that only the request of the area's own page meets the
  // replaced answer.
  await screen.findByText('members');
  const restore = replaceFigures(() => Response.json(figures));
  await tap(area);
  await screen.findByLabelText(expected);
  // Charts that can be stepped through by day are sliders and the others are images, so both roles
  // are gathered.
  const charts = [...screen.queryAllByRole('img'), ...screen.queryAllByRole('slider')];
  // Compares the whole list, so an extra chart fails the test just as a missing one does.
  expect(charts.map(({ props }) => props['aria-label'])).toEqual([expected]);
  restore();
});
