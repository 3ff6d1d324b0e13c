/*
 * Checks what happens to a half-filled form when the session ends and somebody signs in again,
 * depending on who that is.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FETCH_FAILURE_UNAUTHORIZED } from '../../store/errors';
import { renderScreen } from '../../test/renderScreen';

/** A form that somebody had begun to fill in when the service ended the session. */
async function loseSession() {
  const { store } = await renderScreen('ModalAccountProfile', {}, { as: 'leo' });
  fireEvent.changeText(screen.getByLabelText('About'), 'Builds boats');
  // Ends the session as a refused request would, without any request being made.
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  return {
    signIn: (id: string) =>
      act(async () => {
        // The settings answer is dispatched by hand. With "leo", who opened the form, the typed
        // text must survive; with "nora" the field must be empty.
        const user = { id, name: id };
        store.dispatch({ type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { user, userRef: id } });
      }),
  };
}

test('a lost session covers the form, and the same person finds it as it was', async () => {
  const { signIn } = await loseSession();
  expect(screen.getByText('Log In Required')).toBeOnTheScreen();
  await signIn('leo');
  expect(screen.getByLabelText('About')).toHaveDisplayValue('Builds boats');
  expect(screen.queryByText('Log In Required')).toBeNull();
});

test('nobody finds what another person had typed', async () => {
  const { signIn } = await loseSession();
  await signIn('nora');
  expect(screen.getByLabelText('About')).toHaveDisplayValue('');
});
