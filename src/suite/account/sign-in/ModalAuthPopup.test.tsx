/*
 * Walks through the sign-in popup from the address to the code and on to `callbackOnAuthSuccess`,
 * by typing, by link and from elsewhere. `renderScreen` supplies the `mails` that were sent, from
 * which the tests take the code or link, and they wrap or replace `globalThis.fetch` to lose
 * requests or answers at a chosen point. Where the callback is expected, it must run exactly once,
 * though a sign-in is noticed both by the popup's own request and by the change in the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Store } from '@/store/store';
import { renderScreen } from '@/test/renderScreen';
import { tap } from '@/test/tap';
import { fetchSettingsGet } from '../requests';
import { signInByLink } from './sign-in-link';

const email = 'leo@fernhill.example';

const sendCode = async (address = email) => {
  // The space at the end must not count as part of the address.
  fireEvent.changeText(screen.getByLabelText('Email'), `${address} `);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  // Appears after the request for a code has succeeded, so callers can count on a mail having gone
  // out.
  return screen.findByLabelText('Confirmation Code');
};

/** Lets requests to a path fail as they do without a connection, until the answer is called. */
function disconnect(path: string) {
  // Keeps whatever `fetch` is in place, so requests to other paths go on and the returned function
  // can put it back.
  const connected = globalThis.fetch;
  // A `TypeError` is what `fetch` rejects with when the network fails; `endsWith` spares the
  // caller the host.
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
  // Other digits stand before the code, the refused ones and a time among them, so the form has to
  // pick the right ones out of the pasted text.
  fireEvent.changeText(input, `000000Until 10:15 your code is ${mails[0]?.code}.`);
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
  expect(store.getState().settingsReducers.userRef).toBe('leo');
});

test('whoever continues with half an address reads what is wrong, and goes on once it is mended', async () => {
  await renderScreen('ModalAuthPopup', {});
  fireEvent.changeText(screen.getByLabelText('Email'), 'leo@');
  await tap('Continue');
  expect(screen.getByText('The email is incorrect.')).toBeOnTheScreen();
  // Invalid without a refusal, the field counts as marked, which disables the button until the
  // address is mended.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await sendCode();
});

test('without a connection nobody is told that their address is wrong', async () => {
  await renderScreen('ModalAuthPopup', {});
  const connect = disconnect('/auth/v1.0/code');
  fireEvent.changeText(screen.getByLabelText('Email'), email);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByText('No internet connection.')).toBeOnTheScreen();
  connect();
  // The failed request left a refusal, which keeps `isMarked` false: the same address can be sent
  // again without an edit.
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByLabelText('Confirmation Code')).toBeOnTheScreen();
});

test.each([
  ['pastes the code', fireEvent.changeText],
  ['taps the return key', (input: Parameters<typeof fireEvent>[0]) => fireEvent(input, 'submitEditing')],
])('whoever %s again after a lost connection goes on', async (_, sendAgain) => {
  const onSignedIn = jest.fn();
  const { mails } = await renderScreen('ModalAuthPopup', { callbackOnAuthSuccess: onSignedIn });
  const input = await sendCode();
  // Only the sign-in is cut off. `signIn` then asks for the settings, gets none as no session is
  // open, and throws the first error, hence the text about the connection.
  const connect = disconnect('/signin');
  fireEvent.changeText(input, mails[0]?.code);
  expect(await screen.findByText('No internet connection.')).toBeOnTheScreen();
  connect();
  sendAgain(input, mails[0]?.code);
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
});

test('whoever was signed in, though the answer got lost, goes on', async () => {
  const onSignedIn = jest.fn();
  const { mails } = await renderScreen('ModalAuthPopup', { callbackOnAuthSuccess: onSignedIn });
  const input = await sendCode();
  const { fetch } = globalThis;
  globalThis.fetch = async (url, init) => {
    // The service has already handled the sign-in when the error is thrown, so the session is open
    // and the code used up. The settings asked for in the `catch` of `signIn` show that it worked.
    const answer = await fetch(url, init);
    if (String(url).endsWith('/signin')) throw new TypeError('offline');
    return answer;
  };
  fireEvent.changeText(input, mails[0]?.code);
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
});

test('a new person who leaves while their code is checked is welcomed all the same', async () => {
  const { mails } = await renderScreen('ModalAuthPopup', {});
  const input = await sendCode('ida@fernhill.example');
  const { fetch } = globalThis;
  globalThis.fetch = async (url, init) => {
    // Leaves the popup before the request goes out. `enter` then finds it closed and opens the
    // welcome without a callback.
    if (String(url).endsWith('/signin')) await tap('Cancel');
    return fetch(url, init);
  };
  fireEvent.changeText(input, mails[0]?.code);
  expect(await screen.findByText(/^Welcome to/)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Confirmation Code')).toBeNull();
});

test.each([
  ['nothing is typed any more', ''],
  ['a code was refused', '000000'],
])('another code can be asked for once %s', async (_, code) => {
  // Must come before the render, or the pause of `ResendButton` would run on the real clock.
  jest.useFakeTimers();
  const { mails } = await renderScreen('ModalAuthPopup', {});
  const input = await sendCode();
  fireEvent.changeText(input, '12');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  // The 10 seconds are over, but '12' is neither an empty field nor a refused code.
  expect(screen.queryByRole('button', { name: "Haven't received the code?" })).toBeNull();
  fireEvent.changeText(input, code);
  await tap("Haven't received the code?");
  await waitFor(() => expect(mails).toHaveLength(2));
  jest.useRealTimers();
});

test('a sign-in whose settings don’t arrive says so and can be finished later', async () => {
  const onSignedIn = jest.fn();
  const { mails } = await renderScreen('ModalAuthPopup', { callbackOnAuthSuccess: onSignedIn });
  const input = await sendCode();
  const connect = disconnect('/settings/v1.0');
  fireEvent.changeText(input, mails[0]?.code);
  // `enter` asks for the settings twice before it gives up. Retrying runs `enter` alone, so the
  // used code isn't sent again.
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(onSignedIn).not.toHaveBeenCalled();
  connect();
  fireEvent.press(retry);
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
});

const openLink = (store: Store, link = '') =>
  act(async () => signInByLink(store, Object.fromEntries(new URL(link).searchParams)));

test('an outdated link leaves its address in the form, a new one signs in by itself', async () => {
  const { mails, store } = await renderScreen('PageProfileUserMain', { userId: 'leo' });
  await openLink(store, `https://fernhill.example/suite/login?email=${email}&hash=outdated`);
  expect(await screen.findByDisplayValue(email)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByLabelText('Confirmation Code');
  // The new `hash` changes the key of `AuthPopup`, so it starts afresh at the 'link' step although
  // the code field was open.
  await openLink(store, mails[0]?.link);
  await waitFor(() => expect(store.getState().settingsReducers.userRef).toBe('leo'));
});

test('a link isn’t lost on a saved session that has ended meanwhile, however late the service says so', async () => {
  const link = `https://fernhill.example/suite/login?email=${email}`;
  const { fetchFromService, store } = await renderScreen('PageProfileUserMain', { userId: 'leo' }, { as: 'nora' });
  await openLink(store, link);
  expect(screen.queryByDisplayValue(email)).toBeNull();
  jest.useFakeTimers();
  let isOffline = true;
  globalThis.fetch = async (input, init) => {
    if (isOffline) throw new TypeError('offline');
    if (String(input).endsWith('/settings/v1.0')) return Response.json({ error: {} }, { status: 401 });
    return fetchFromService(String(input), init);
  };
  await act(async () => void signInByLink(store, { email }));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(screen.queryByDisplayValue(email)).toBeNull();
  isOffline = false;
  expect(await screen.findByDisplayValue(email)).toBeOnTheScreen();
  jest.useRealTimers();
});

test('whoever signs in elsewhere, by the mail’s link, goes on here as well', async () => {
  const onSignedIn = jest.fn();
  const { fetchFromService, mails, store } = await renderScreen('ModalAuthPopup', {
    callbackOnAuthSuccess: onSignedIn,
  });
  await sendCode();
  // Opens the session past the app, whose store hears nothing of it until the settings are fetched
  // below. That makes `getIsSignedIn` true, and the effect on it runs `enter`.
  await fetchFromService('/auth/v1.0/signin', {
    body: JSON.stringify({ code: mails[0]?.code, email }),
    headers: { 'content-type': 'application/json' },
    method: 'POST',
  });
  await act(async () => void (await store.dispatch(fetchSettingsGet())));
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
  expect(screen.queryByLabelText('Confirmation Code')).toBeNull();
});

test('whoever taps the link in the mail instead of typing its code goes on as well', async () => {
  const onSignedIn = jest.fn();
  const { mails, store } = await renderScreen('ModalAuthPopup', { callbackOnAuthSuccess: onSignedIn });
  await sendCode();
  // `signInByLink` passes no callback, so the one given at the start has to outlive the link.
  await openLink(store, mails[0]?.link);
  await waitFor(() => expect(onSignedIn).toHaveBeenCalledTimes(1));
  expect(screen.queryByLabelText('Confirmation Code')).toBeNull();
});
