/*
 * Runs the two history pages as different members against a fixed clock. The tests cover the split
 * between the tabs, older pages, a deletion, the change of day and who may see another member's
 * bookings.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';
// A Tuesday, half past ten in Berlin.
const now = new Date('2026-10-20T08:30:00Z');
// The mocked clock has to agree with the `now` that `renderScreen` gets, or "Today" would depend
// on the day of the run.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now.getTime()));

test('a member finds what lies ahead apart from what is over, back to the first booking', async () => {
  await renderScreen('PageOrganizationMembershipUserRoomBookingHistory', { organizationId }, { as: 'leo', now });
  expect(await screen.findByText('Today, 8:30 AM – 9:30 AM')).toBeTruthy();
  expect(screen.getByText('Pitch practice')).toBeTruthy();

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Past' })));
  const latest = await screen.findByText('Oct 13, 2026, 8:30 AM – 9:30 AM');
  expect(screen.queryByText('Pitch practice')).toBeNull();
  // Scrolls far beyond the rows, so that the list goes on to older bookings before the one in
  // March is looked for.
  await act(async () => fireEvent.scroll(latest, { nativeEvent: { contentOffset: { x: 0, y: 1e6 } } }));
  expect(await screen.findByText('Mar 24, 2026, 8:30 AM – 9:30 AM')).toBeTruthy();
});

test('a booking that is deleted from the list leaves it', async () => {
  await renderScreen('PageOrganizationMembershipUserRoomBookingHistory', { organizationId }, { as: 'leo', now });
  await tap(/Pitch practice/);
  await tap('Delete');
  await answerAlert('OK');
  // The title is also missing while another page covers the list, so the test first waits until
  // the tabs are back.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Past' })).toBeTruthy());
  expect(screen.queryByText('Pitch practice')).toBeNull();
});

test('what was ahead yesterday isn’t after midnight', async () => {
  // Midnight in Berlin, which is two hours ahead of UTC on this date. The page opens 50 ms
  // earlier, so the wait for the new day is short.
  const midnight = Date.parse('2026-10-20T22:00:00Z');
  const now = new Date(midnight - 50);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  await renderScreen('PageOrganizationMembershipUserRoomBookingHistory', { organizationId }, { as: 'leo', now });
  expect(await screen.findByText('Today, 8:30 AM – 9:30 AM')).toBeTruthy();
  clock.mockReturnValue(midnight);
  // The pattern leaves out "Today", so the booking may not stay under its date either. The next
  // line shows that the list still holds what lies ahead.
  await waitFor(() => expect(screen.queryByText(/8:30 AM – 9:30 AM/)).toBeNull());
  expect(await screen.findByText('Pitch practice')).toBeTruthy();
});

// Both open Leo's bookings through the same route; only the person who is signed in differs.
test.each([
  ['an administrator', 'nora', 'Pitch practice'],
  ['another member', 'mei', "You don't have permission to access this page."],
])('%s who asks for a member’s bookings', async (_, as, text) => {
  const props = { organizationId, userSelectedId: 'leo' };
  await renderScreen('PageOrganizationCommunityUserRoomBookingHistory', props, { as, now });
  expect(await screen.findByText(text)).toBeTruthy();
});
