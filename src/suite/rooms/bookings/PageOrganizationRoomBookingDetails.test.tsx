/*
 * Checks who sees and may do what on the page of a booking, and what happens when it is deleted
 * here or elsewhere. The tests render the page as a certain user, or reach it from another page
 * when the first request of the details has to fail. `fetchFromService` changes the service behind
 * the store's back, which is how a booking gets deleted elsewhere. Questions come as alerts, which
 * `answerAlert` answers and whose text is then checked.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Alert, Platform } from 'react-native';
import { pushPage } from '@/navigation/stacks';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { parseDateToTimestamp } from '@/utils/dates';
import { getRoomBookingById } from './selectors';

const organizationId = 'old-brewery';
/** Leo's, with Mei and Amir. */
const bookingId = 'sample-booking-13';
test('whoever was invited reads nothing private and can only leave', async () => {
  await renderScreen('PageOrganizationRoomBookingDetails', { bookingId, organizationId }, { as: 'mei' });
  expect(await screen.findByRole('heading', { name: 'Pitch practice' })).toBeTruthy();
  for (const text of ['Payment', 'Bring the adapter for the screen.', 'Edit', 'Delete']) {
    expect(screen.queryByText(text)).toBeNull();
  }
  // Mei may not remove others, yet the next line finds the same button for herself.
  expect(screen.queryByRole('button', { name: 'Remove, Amir Haddad' })).toBeNull();
  await tap('Remove, Mei Tanaka');
  await waitFor(() => expect(screen.queryByText('Mei Tanaka')).toBeNull());
  // Her leaving takes away only her own entry.
  expect(screen.getByText('Amir Haddad')).toBeTruthy();
});

test.each(['leo', 'nora'])('%s, who may change the booking, reads its memo', async (as) => {
  await renderScreen('PageOrganizationRoomBookingDetails', { bookingId, organizationId }, { as });
  expect(await screen.findByText('Bring the adapter for the screen.')).toBeTruthy();
});

test('a refund that was promised is not given up by who thinks about it for too long', async () => {
  const { store } = await renderScreen(
    'PageOrganizationRoomBookingDetails',
    { bookingId, organizationId },
    { as: 'leo' },
  );
  // The question is raised while a refund is still due, before the clock is moved below.
  await tap('Delete');
  const start = parseDateToTimestamp(getRoomBookingById(store.getState(), bookingId)?.dateStart) ?? 0;
  // Time passes while the question is open: at the very start of the booking the refund is lost.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  expect((await answerAlert('OK')).text).toMatch(/ will be refunded\.$/);
  // The first OK was given for a refund, so it doesn't delete. A second question names the new
  // terms, and cancelling it keeps the booking.
  expect((await answerAlert('Cancel')).text).toMatch(/(No credits| not) .*be refunded\.$/);
  expect(getRoomBookingById(store.getState(), bookingId)).toBeDefined();
  clock.mockRestore();
});

test('a booking that was deleted elsewhere closes without a word on a refund', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationRoomBookingDetails',
    { bookingId, organizationId },
    { as: 'leo' },
  );
  await screen.findByText('Pitch practice');
  // Goes past the store, so the page still shows the booking and offers to delete it.
  await fetchFromService(`/room_bookings/v1.0/${bookingId}`, { method: 'DELETE' });
  await tap('Delete');
  expect((await answerAlert('OK')).text).toMatch(/ will be refunded\.$/);
  await waitFor(() => expect(screen.queryByText('Pitch practice')).toBeNull());
  // No further alert may follow the question that was just answered.
  expect(Alert.alert).not.toHaveBeenCalled();
});

test('only the service’s word counts for a booking that was removed', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationMembershipUserRoomBookingHistory',
    { organizationId },
    { as: 'leo' },
  );
  await screen.findByText('Pitch practice');
  // A lost connection says nothing about whether the booking exists, so the page must name the
  // connection and offer a retry.
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await tap(/Pitch practice/);
  expect(await screen.findByText('No internet connection.')).toBeTruthy();

  globalThis.fetch = fetchFromService as typeof fetch;
  // Now the service itself can answer that the booking is gone, and only then does the page say
  // so.
  await fetchFromService(`/room_bookings/v1.0/${bookingId}`, { method: 'DELETE' });
  await tap('Retry');
  expect(await screen.findByText('This booking may not exist or may have been removed.')).toBeTruthy();
});

test('on Android a booking can be deleted while its room is unknown', async () => {
  // Has to be in place before rendering, as the platform decides where the delete button is.
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const { fetchFromService } = await renderScreen('PageOrganizationsMyMain', {}, { as: 'leo' });
  // Room requests fail and the others pass. The path of the bookings contains '/room_bookings/',
  // which doesn't match '/rooms/'.
  globalThis.fetch = (async (url: string, init?: RequestInit) =>
    url.includes('/rooms/') ? Promise.reject(new TypeError()) : fetchFromService(url, init)) as typeof fetch;
  // Opened after the fetch was replaced, so the page's own request for the room already fails.
  await act(async () => pushPage({ name: 'PageOrganizationRoomBookingDetails', props: { bookingId, organizationId } }));
  await tap('More');
  await tap('Delete', 'menuitem');
  await answerAlert('OK');
  await waitFor(() => expect(screen.queryByText('Pitch practice')).toBeNull());
  platform.restore();
});
