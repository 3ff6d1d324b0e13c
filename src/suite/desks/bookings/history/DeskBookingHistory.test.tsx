/*
 * Tries the desk booking histories on rendered screens, with people of different rights. The clock
 * stands still, so the same bookings are ahead and gone by in each run. Besides the tabs and the
 * permissions, the tests follow the list through paging, a failed page, and bookings that are made
 * or deleted outside it. Some of them act on the store or the service directly to bring that
 * about.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { openAlone } from '@/test/pages';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { fetchDeskBookingCreate } from '../requests';

const organizationId = 'old-brewery';
// A Tuesday, half past ten in Berlin.
const now = new Date('2026-10-20T08:30:00Z');

// The refund check on the details page reads Date.now() itself, so handing the time to
// renderScreen alone would not reach it.
beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
});

/**
 * An offset of a million lies far below the last row, so the list takes itself to be at its end
 * and loads the next page. The event is fired at a row's text and climbs to the nearest scroll
 * handler.
 */
const scrollToEnd = (text: string) =>
  act(async () => fireEvent.scroll(screen.getByText(text), { nativeEvent: { contentOffset: { x: 0, y: 1e6 } } }));

test('a member finds the days ahead apart from those gone by, back to the first', async () => {
  await renderScreen('PageOrganizationMembershipUserDeskBookings', { organizationId }, { as: 'leo', now });
  expect(await screen.findByText('October 21, 2026')).toBeTruthy();
  expect(screen.getByText('Garden Desk')).toBeTruthy();

  await tap('Past');
  const latest = 'October 13, 2026';
  await screen.findByText(latest);
  expect(screen.queryByText('Garden Desk')).toBeNull();
  await scrollToEnd(latest);
  expect(await screen.findByText('March 24, 2026')).toBeTruthy();
});

// This history has no tabs: the day ahead and October 13 stand in one list. After the deletion
// only the deleted row may be missing.
test('an administrator sees whatever a member has booked, and follows what becomes of it', async () => {
  const props = { organizationId, userSelectedId: 'leo' };
  await renderScreen('PageOrganizationCommunityUserDeskBookingHistory', props, { as: 'nora', now });
  await tap(/Garden Desk/);
  await tap('Delete');
  await answerAlert('OK');
  expect(await screen.findByText('Booking owner got 100% refund of credits.')).toBeTruthy();
  expect(screen.getByText('October 13, 2026')).toBeTruthy();
  expect(screen.queryByText('Garden Desk')).toBeNull();
});

test('members don’t see what others have booked', async () => {
  const props = { organizationId, userSelectedId: 'leo' };
  await renderScreen('PageOrganizationCommunityUserDeskBookingHistory', props, { as: 'mei', now });
  expect(await screen.findByText("You don't have permission to access this page.")).toBeTruthy();
});

test('a page that failed is told at the list’s end, and comes after all', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationMembershipUserDeskBookings',
    { organizationId, tab: 'past' },
    { as: 'leo', now },
  );
  const latest = 'October 13, 2026';
  await screen.findByText(latest);
  // From here on requests fail as they do without a network. The first page is already shown, so
  // the failure hits the next one.
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await scrollToEnd(latest);
  expect(await screen.findByText("Couldn't show bookings. Check the internet and try again.")).toBeTruthy();
  // The service has to be back before the retry, or the same page would fail again.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  expect(await screen.findByText('March 24, 2026')).toBeTruthy();
});

test('a day that is booked while the list lies below stands in it', async () => {
  const { store } = await renderScreen(
    'PageOrganizationMembershipUserDeskBookings',
    { organizationId },
    { as: 'leo', now },
  );
  await screen.findByText('October 21, 2026');
  const deskBooking = { date: '2026-10-30', deskRef: 'corner-desk', seats: [{ id: 'corner-desk-1', number: 1 }] };
  const payment = { paymentType: 'PAYMENT_TYPE_CREDITS_PERSONAL', userRefOwner: 'leo' } as const;
  const creation = { deskBooking: { ...deskBooking, ...payment }, membershipId: '2' };
  // Goes straight to the store while the list is open. The row must appear without scrolling or
  // opening again, since the list draws what the store holds.
  await act(async () => store.dispatch(fetchDeskBookingCreate(creation)));
  expect(screen.getByText('October 30, 2026')).toBeTruthy();
});

test('a booking far down that was deleted elsewhere is gone when the page is opened again', async () => {
  const { fetchFromService, store } = await renderScreen(
    'PageOrganizationInformationMain',
    { organizationId },
    { as: 'leo', now },
  );
  const [latest, oldest] = ['October 13, 2026', 'March 24, 2026'];
  const open = async () => {
    await openAlone(`/suite/organizations/${organizationId}/membership/member/desk_bookings?tab=past`);
    await screen.findByText(latest);
    await scrollToEnd(latest);
  };
  await open();
  await screen.findByText(oldest);
  // The test knows the booking by its day alone; the id for the request comes from the store.
  const booking = store.getState().deskBookingsReducers.deskBookings.find(({ date }) => date === '2026-03-24');
  // Sent past the store, which therefore still holds the booking. Only the pages loaded at the
  // next opening can show that it is gone.
  await fetchFromService(`/desk_bookings/v1.0/${booking?.id}`, { method: 'DELETE' });
  await open();
  await waitFor(() => expect(screen.queryByText(oldest)).toBeNull());
  // An empty list would pass the check above too, so some dated rows must be left.
  expect(screen.getAllByText(/, 2026$/)).not.toHaveLength(0);
});
