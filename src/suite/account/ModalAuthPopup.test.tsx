/*
 * Runs the sign-in modal from address to mailed code, with the connection cut at chosen requests,
 * and signs in by a mailed link. The test service collects its mails, from which the tests read
 * the codes and links. A callback spy shows when the sign-in counts as finished.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '../../test/renderScreen';
import { signInByLink } from './sign-in-link';

const email = 'leo@fernhill.example';

/**
 * Ends with the code input, which appears only after the service has taken the address.
 */
const sendCode = async () => {
  fireEvent.changeText(screen.getByLabelText('Email'), email);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  return screen.findByLabelText('Confirmation Code');
};

/** Lets requests to a path fail as they do without a connection, until the answer is called. */
function disconnect(path: string) {
  // Whatever `fetch` is in place now serves the other paths and is put back later, so one
  // installed in between would be lost.
  const connected = globalThis.fetch;
  // Compares the end of the address: "/settings/v1.0" cuts off the settings themselves but not the
  // paths below them.
  globalThis.fetch = (input, init) =>
    String(input).endsWith(path) ? Promise.reject(new TypeError('offline')) : connected(input, init);
  return () => {
    globalThis.fetch = connected;
  };
}

test('whoever types the mailed code goes on with what they had tapped', async () => {
  const onSignedIn = jest.fn();
  const { mails, store } = await renderScreen('ModalAuthPopup', { callbackOnAuthSuccess: onSignedIn });
  const input = await sendCode();

  fireEvent.changeText(input, '000000');
  expect(await screen.findByText('Type a valid code from the email message.')).toBeOnTheScreen();
  // The refused zeros are still in front and a whole sentence follows, as after a paste. The code
  // has to be found within that text.
  fireEvent.changeText(input, `000000Your code is ${mails[0]?.code}.`);
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
  expect(store.getState().settingsReducers.userRef).toBe('leo');
});

test('without a connection nobody is told that their address is wrong', async () => {
  await renderScreen('ModalAuthPopup', {});
  // Cut only after the screen has rendered, so the request for the code is the one that fails.
  const connect = disconnect('/auth/v1.0/code');
  fireEvent.changeText(screen.getByLabelText('Email'), email);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByText('No internet connection.')).toBeOnTheScreen();
  connect();
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByLabelText('Confirmation Code')).toBeOnTheScreen();
});

test('a sign-in whose settings don’t arrive says so and can be finished later', async () => {
  const onSignedIn = jest.fn();
  const { mails } = await renderScreen('ModalAuthPopup', { callbackOnAuthSuccess: onSignedIn });
  const input = await sendCode();
  // The code is already mailed and still gets accepted; just the settings that follow are missing.
  // The callback therefore has to wait for the retry.
  const connect = disconnect('/settings/v1.0');
  fireEvent.changeText(input, mails[0]?.code);
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(onSignedIn).not.toHaveBeenCalled();
  connect();
  fireEvent.press(retry);
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
});

test('a link signs in by itself; an outdated one leaves its address in the form', async () => {
  const { fetchFromService, mails, store } = await renderScreen('PageProfileUserMain', { userId: 'leo' });
  // Asks for the mail directly, because the screen shown here is a profile without a sign-in form.
  await fetchFromService('/auth/v1.0/code', {
    body: JSON.stringify({ email }),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  });
  await act(async () => signInByLink(store, { email, hash: 'outdated' }));
  expect(await screen.findByDisplayValue(email)).toBeOnTheScreen();
  // The parameters of the mailed link are passed on as a plain object, the same shape as the
  // outdated one above.
  const { searchParams } = new URL(mails[0]?.link ?? '');
  await act(async () => signInByLink(store, Object.fromEntries(searchParams)));
  await waitFor(() => expect(store.getState().settingsReducers.userRef).toBe('leo'));
});
