/*
 * Follows tickets through the rendered pages as a user would, by visible text, button names and
 * alerts. The first two tests open a member's own tickets, to cancel one and to lose the
 * connection while a ticket is open. The last opens somebody else's tickets and checks who gets to
 * see them.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';

test('a member finds the tickets ahead apart from those used, and a cancelled one is gone', async () => {
  await renderScreen('PageOrganizationMembershipUserEventPasses', { organizationId }, { as: 'leo' });
  await tap(/^Soup Evening/);
  await tap('Cancel Ticket');
  await answerAlert('OK');
  expect(await screen.findByText('No Tickets')).toBeTruthy();
  await tap('Past');
  expect(await screen.findByText('A Tour of the House')).toBeTruthy();
  // The cancelled ticket must not turn up under Past either, once that list has loaded.
  await waitFor(() => expect(screen.queryByText('Soup Evening')).toBeNull());
});

test('a ticket says when its code couldn’t be loaded, and keeps one that was', async () => {
  const { fetchFromService } = await renderScreen(
    'PageOrganizationMembershipUserEventPasses',
    { organizationId },
    { as: 'leo' },
  );
  await screen.findByText('Soup Evening');
  const loseCodes = () => {
    // Only addresses that end in "link" fail, so the list and the ticket itself still load.
    globalThis.fetch = (async (url: string, init?: RequestInit) =>
      /link$/.test(url) ? Promise.reject(new TypeError()) : fetchFromService(url, init)) as typeof fetch;
  };
  loseCodes();
  await tap(/^Soup Evening/);
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  await waitFor(() => expect(screen.queryByText('No internet connection.')).toBeNull());

  // The codes fail again after Retry has loaded one, so the reopened ticket has only the kept code
  // to show.
  loseCodes();
  await tap('Done');
  await tap(/^Soup Evening/);
  // Waiting for the button proves that the ticket is open; the check for a missing message would
  // otherwise pass too early.
  expect(await screen.findByRole('button', { name: 'Cancel Ticket' })).toBeTruthy();
  expect(screen.queryByText('No internet connection.')).toBeNull();
});

test.each([
  ['an administrator', 'a member’s', 'nora', 'leo', 'Soup Evening'],
  ['an administrator', 'a stranger’s', 'nora', 'gone', 'This member may not exist or may have been removed.'],
  ['another member', 'a member’s', 'mei', 'leo', "You don't have permission to access this page."],
])('%s who asks for %s tickets', async (_, _whose, as, userSelectedId, text) => {
  await renderScreen('PageOrganizationCommunityUserEventPasses', { organizationId, userSelectedId }, { as });
  expect(await screen.findByText(text)).toBeTruthy();
});
