import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '../../test/renderScreen';

const getEmail = () => screen.getByLabelText('Email');
const findCode = () => screen.findByLabelText('Confirmation Code');

const sendCodeTo = async (email: string) => {
  fireEvent.changeText(getEmail(), email);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  return findCode();
};

test('whoever types the code that was mailed goes on with what they had tapped', async () => {
  const onSignedIn = jest.fn();
  const { mails, store } = await renderScreen('ModalAuthPopup', { callbackOnAuthSuccess: onSignedIn });
  const input = await sendCodeTo('leo@fernhill.example');

  fireEvent.changeText(input, '000000');
  expect(await screen.findByText('Type a valid code from the email message.')).toBeOnTheScreen();
  fireEvent.changeText(input, `000000 Your code is ${mails[0]?.code}.`);
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
  expect(store.getState().settingsReducers.userRef).toBe('leo');
});
