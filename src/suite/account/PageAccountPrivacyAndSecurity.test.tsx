/*
 * Deletes an account through the confirmation and checks that the session ends with it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { answerAlert } from '@/test/answerAlert';
import { renderScreen } from '@/test/renderScreen';

test('whoever deletes the account is signed out', async () => {
  const { store } = await renderScreen('PageAccountPrivacyAndSecurity', {}, { as: 'leo' });
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  // Tapping "Delete" only asks; this answer is what starts the deletion.
  await answerAlert('OK');
  expect(await screen.findByText('You have deleted your account.')).toBeOnTheScreen();
  expect(screen.getByText('Log In Required')).toBeOnTheScreen();
  expect(store.getState().settingsReducers.userRef).toBeUndefined();
});
