/*
 * Renders the organizations page without a signed-in person and waits for the welcome heading
 * before it presses Log In.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../test/renderScreen';

test('a signed-out person is welcomed by the network’s name', async () => {
  await renderScreen('PageOrganizationsMyMain', {});
  expect(await screen.findByRole('heading', { name: 'Welcome to Fernhill' })).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Log In' }));
});
