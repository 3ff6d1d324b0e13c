import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../../test/renderScreen';

const organizationId = 'old-brewery';

test('every member of a company sees its people and can ask for more', async () => {
  await renderScreen('PageOrganizationMembershipCompanyProfile', { organizationId }, { as: 'leo' });
  expect(await screen.findByRole('button', { name: 'Nora Lind, Manager' })).toBeTruthy();
  expect(screen.getAllByRole('button', { name: 'Invite Member' })).toHaveLength(2);
});

test.each([
  ['nora', 'Spending Options'],
  ['leo', "You don't have permission to access this page."],
  ['mei', 'This company may not exist or may have been removed.'],
  [undefined, 'Log In'],
])('how a company is billed is shown to %s as "%s"', async (as, text) => {
  await renderScreen('PageOrganizationMembershipCompanySettings', { organizationId }, { as });
  expect(await screen.findByText(text)).toBeTruthy();
});
