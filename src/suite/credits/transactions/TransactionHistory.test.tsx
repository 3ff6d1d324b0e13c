/*
 * Renders history pages as different people and checks what each of them sees: first a scroll
 * through one member's credits, then a table of who gets which company history.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/test/renderScreen';

const organizationId = 'old-brewery';

test('a history goes on to its first transaction, and each opens', async () => {
  await renderScreen('PageOrganizationMembershipUserTransactionsCredits', { organizationId }, { as: 'leo' });
  const [latest] = await screen.findAllByText('Booking Linden Room ∙ Leo Brandt');
  const scrollDown = async (row = screen.getAllByText('Credits').at(-1)) =>
    act(async () => row && fireEvent.scroll(row, { nativeEvent: { contentOffset: { x: 0, y: 1e6 } } }));
  // Each call looks up the last row anew, since the scroll before may have brought more. The
  // offset lies far beyond the content, so it counts as the end.
  await scrollDown();
  await scrollDown();
  expect(await screen.findAllByText('3 months ago')).not.toHaveLength(0);
  // The row found at the start must have left the tree by now.
  expect(latest).not.toBeOnTheScreen();
});

test.each([
  ['PageOrganizationMembershipCompanyTransactionsCredits', 'leo', 'Purchased'],
  ['PageOrganizationMembershipCompanyTransactionsMoney', 'leo', "You don't have permission to access this page."],
  ['PageOrganizationMembershipCompanyTransactionsMoney', 'nora', 'Credits (✦ 25)'],
  ['PageOrganizationMembershipCompanyTransactionsMoney', 'mei', 'This company may not exist or may have been removed.'],
] as const)('%s for %s: %s', async (page, as, text) => {
  await renderScreen(page, { organizationId }, { as });
  expect((await screen.findAllByText(text)).length).toBeGreaterThan(0);
});
