/*
 * Checks what people see of their own company, depending on their part in it and on whether
 * loading works. The screens are rendered as different people of the same location, and one test
 * cuts the connection between two pages.
 */
import { screen } from '@testing-library/react-native';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';

const organizationId = 'old-brewery';

test('every member of a company sees its people and can ask for more', async () => {
  await renderScreen('PageOrganizationMembershipCompanyProfile', { organizationId }, { as: 'leo' });
  expect(await screen.findByRole('button', { name: 'Nora Lind, Manager' })).toBeTruthy();
  // One is the icon in the navigation bar, the other the button below the lists.
  expect(screen.getAllByRole('button', { name: 'Invite Member' })).toHaveLength(2);
});

test('people who couldn’t be loaded aren’t taken for nobody', async () => {
  const { fetchFromService } = await renderScreen('PageOrganizationMembershipMain', { organizationId }, { as: 'leo' });
  await screen.findByText('Kiln Studio');
  // Cut only after the first page has loaded, so that the failure hits what the Members page asks
  // for.
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await tap('Members');
  expect(await screen.findByText('No internet connection.')).toBeTruthy();
  // The working fetch has to be back before Retry, which asks again.
  globalThis.fetch = fetchFromService as typeof fetch;
  await tap('Retry');
  expect(await screen.findByRole('button', { name: 'Nora Lind, Manager' })).toBeTruthy();
  expect(screen.queryByText('No internet connection.')).toBeNull();
});

// Nora manages the company, Leo is an ordinary member of it, Mei gets the text for an absent
// company, and undefined stands for nobody being signed in.
test.each([
  ['nora', 'Spending Options'],
  ['leo', "You don't have permission to access this page."],
  ['mei', 'This company may not exist or may have been removed.'],
  [undefined, 'Log In'],
])('how a company is billed is shown to %s as "%s"', async (as, text) => {
  await renderScreen('PageOrganizationMembershipCompanySettings', { organizationId }, { as });
  expect(await screen.findByText(text)).toBeTruthy();
});
