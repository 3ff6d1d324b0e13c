/*
 * Renders the welcome at a chosen step for a signed-in `ada` and acts on it as a person would. The
 * cases cover a session that ends midway, a second tap that lands on the step after, and a stored
 * profile that can't be submitted as it is.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { isForFormer } from '@/platform/double-taps';
import { FETCH_FAILURE_UNAUTHORIZED } from '@/store/errors';
import type { User } from '@/suite/people/types';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import type { WelcomeStep } from './welcome';

const welcome = (step: WelcomeStep, user: Partial<User> = {}) =>
  renderScreen('ModalApplicationWelcome', { step, userLoggedIn: { id: 'ada', ...user } }, { as: 'ada' });

test('whoever loses the session while being welcomed isn’t held there', async () => {
  const { store } = await welcome('STEP_5_TERMS');
  expect(screen.getByRole('heading', { name: 'Terms of Use' })).toBeOnTheScreen();
  await act(async () => store.dispatch({ type: FETCH_FAILURE_UNAUTHORIZED }));
  // The modal closes itself in an effect after the store has changed, so the heading's absence has
  // to be waited for.
  await waitFor(() => expect(screen.queryByRole('heading', { name: 'Terms of Use' })).toBeNull());
});

test('a double tap consents to nothing that hasn’t been read', async () => {
  await welcome('STEP_1_WELCOME');
  const place = { x: 200, y: 700 };
  // Without this check the later `true` could stem from the first step's own appearance and prove
  // nothing about the tap.
  expect(isForFormer(place)).toBe(false);
  // However slow this machine is.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await tap('Continue');
  expect(screen.getByRole('heading', { name: 'Data & Privacy' })).toBeOnTheScreen();
  expect(isForFormer(place)).toBe(true);
  clock.mockRestore();
});

test('a stored phone number that is wrong says so at once, and can be mended', async () => {
  await welcome('STEP_3_PROFILE', { name: 'Ada', phoneNumber: '030 5550 199' });
  // Nothing has been typed yet: the stored number without its country code is what disables the
  // button.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  expect(screen.getByText(/^Begin with the country code/)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText(/^Phone Number/), '+49 30 5550 199');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
});
