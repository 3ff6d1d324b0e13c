/*
 * Renders the profile page as a given viewer and checks what it draws for a person the service
 * knows, for an id that names nobody, and for a viewer who isn't signed in.
 */
import { screen } from '@testing-library/react-native';
import { renderScreen } from '@/test/renderScreen';

test('shows what the service tells of a person', async () => {
  await renderScreen('PageProfileUserMain', { userId: 'leo' }, { as: 'nora' });
  expect(await screen.findByRole('heading', { name: 'Leo Brandt' })).toBeTruthy();
  expect(screen.getByRole('button', { name: /leo@fernhill\.example/ })).toBeTruthy();
});

test.each([
  ['there is no such person', 'nora', 'This member may not exist or may have been removed.'],
  ['nobody may ask', undefined, 'Log In Required'],
])('says so when %s', async (_name, as, text) => {
  await renderScreen('PageProfileUserMain', { userId: 'nobody' }, { as });
  expect(await screen.findByText(text)).toBeTruthy();
});
