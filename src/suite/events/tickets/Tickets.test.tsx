import { screen, waitFor } from '@testing-library/react-native';
import { answerAlert } from '../../../test/answerAlert';
import { renderScreen } from '../../../test/renderScreen';
import { tap } from '../../../test/tap';

const organizationId = 'old-brewery';

test('a member finds the tickets ahead apart from those used, and a cancelled one is gone', async () => {
  await renderScreen('PageOrganizationMembershipUserEventPasses', { organizationId }, { as: 'leo' });
  await tap(/^Soup Evening/);
  await tap('Cancel Ticket');
  await answerAlert('OK');
  expect(await screen.findByText('No Tickets')).toBeTruthy();
  await tap('Past', 'tab');
  expect(await screen.findByText('A Tour of the House')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('Soup Evening')).toBeNull());
});

test.each([
  ['an administrator', 'nora', 'Soup Evening'],
  ['another member', 'mei', "You don't have permission to access this page."],
])('%s who asks for a member’s tickets', async (_, as, text) => {
  await renderScreen('PageOrganizationCommunityUserEventPasses', { organizationId, userSelectedId: 'leo' }, { as });
  expect(await screen.findByText(text)).toBeTruthy();
});
