/*
 * Walks through a change of address against the test service: a malformed address, one that is
 * refused, a lost connection, then the mailed code.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/test/renderScreen';

const tapContinue = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));

test('a new address is connected with the code that was sent to it', async () => {
  const { fetchFromService, mails, store } = await renderScreen('ModalAccountEmailEdit', {}, { as: 'leo' });
  const input = screen.getByLabelText('Email');
  expect(input).toHaveProp('value', 'leo@fernhill.example');

  const refusal = 'The email is incorrect or connected to another account.';
  fireEvent.changeText(input, 'leo@home');
  // Leaving the field brings up the message for "leo@home", before anything is sent.
  fireEvent(input, 'blur');
  expect(screen.getByText(refusal)).toBeOnTheScreen();
  fireEvent.changeText(input, 'nora@fernhill.example');
  expect(screen.queryByText(refusal)).toBeNull();
  tapContinue();
  expect(await screen.findByText(refusal)).toBeOnTheScreen();

  fireEvent.changeText(input, 'leo@home.example');
  // `fetch` rejects with a `TypeError` when there is no network, so this stands for being offline.
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  tapContinue();
  expect(await screen.findByText('No internet connection.')).toBeOnTheScreen();

  globalThis.fetch = fetchFromService as typeof fetch;
  tapContinue();
  fireEvent.changeText(await screen.findByLabelText('Confirmation Code'), mails[0]?.code);
  await waitFor(() => expect(store.getState().settingsReducers.email).toBe('leo@home.example'));
  // Neither the refused address nor the offline attempt may have sent a mail.
  expect(mails).toHaveLength(1);
});
