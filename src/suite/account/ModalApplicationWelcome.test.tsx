/*
 * Checks that the terms step of the welcome modal goes away when the session ends, although the
 * person hasn't finished it.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { FETCH_FAILURE_UNAUTHORIZED } from '../../store/errors';
import { renderScreen } from '../../test/renderScreen';

test('whoever loses the session while being welcomed isn’t held there', async () => {
  const userLoggedIn = { id: 'ada' };
  const { store } = await renderScreen(
    'ModalApplicationWelcome',
    { step: 'STEP_5_TERMS', userLoggedIn },
    { as: 'ada' },
  );
  expect(screen.getByRole('heading', { name: 'Terms of Use' })).toBeOnTheScreen();
  // The same action that a request refused for lack of a session leads to, dispatched directly.
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  await waitFor(() => expect(screen.queryByRole('heading', { name: 'Terms of Use' })).toBeNull());
});
