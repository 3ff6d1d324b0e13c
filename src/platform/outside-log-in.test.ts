/*
 * Runs the log-in and the payment against a mocked browser session, so each test decides with
 * which link, if any, the session ends. The cases build their links from the return link that the
 * code itself passed in, because only an answer to that link may count. The last test plays a link
 * that reaches the app after the session was dismissed.
 */
import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { logInOutside } from './outside-log-in';
import { openPaymentWindow } from './payment-window';

// Jest lifts this above the imports, so the modules under test get the mock too.
jest.mock('expo-web-browser', () => ({
  openAuthSessionAsync: jest.fn(),
  WebBrowserResultType: { DISMISS: 'dismiss' },
}));
const openSession = jest.mocked(openAuthSessionAsync);

test.each([
  ['the credentials that come back', (link: string) => `${link}?credentials=key`, 'key'],
  ['nothing from a page of an earlier visit', (link: string) => `${link.slice(0, -4)}old?credentials=key`, undefined],
  ['nothing after an error', (link: string) => `${link}?error=denied&credentials=key`, undefined],
  ['nothing when the page was closed', () => undefined, undefined],
])('a log-in at a vendor answers %s', async (_, getUrl, credentials) => {
  // Holds for one call only, so no case leaks its answer into the next.
  openSession.mockImplementationOnce(async (_address, returnLink) => {
    const url = getUrl(String(returnLink));
    return url ? { type: 'success', url } : ({ type: 'dismiss' } as Awaited<ReturnType<typeof openAuthSessionAsync>>);
  });
  expect(await logInOutside('https://service.example/authorize', 'stripe here', jest.fn())).toBe(credentials);
  const [address, returnLink] = openSession.mock.lastCall ?? [];
  expect(address).toBe(`https://service.example/authorize?redirect_url=${returnLink}`);
});

test('a log-in finds who is signed in with the vendor; a payment does without, and without the question for it', async () => {
  openSession.mockResolvedValue({ type: 'dismiss' } as Awaited<ReturnType<typeof openAuthSessionAsync>>);
  await logInOutside('https://service.example/authorize', 'stripe here', jest.fn());
  await openPaymentWindow().pay('https://service.example/pay?id=1');
  // The last two sessions in order: the log-in leaves the option undefined, the payment sets it to
  // true.
  const isPrivate = openSession.mock.calls.slice(-2).map(([, , options]) => options?.preferEphemeralSession);
  expect(isPrivate).toEqual([undefined, true]);
});

test('a log-in that ends after a look into another app answers late, and once', async () => {
  openSession.mockResolvedValue({ type: 'dismiss' } as Awaited<ReturnType<typeof openAuthSessionAsync>>);
  const listen = jest.spyOn(Linking, 'addEventListener');
  const onLate = jest.fn();
  expect(await logInOutside('https://service.example/authorize', 'stripe here', onLate)).toBeUndefined();
  // Takes the handler that the log-in registered, to call it as the system would.
  const [, listener] = listen.mock.lastCall ?? [];
  // Credentials on a link to another page must neither be answered nor use up the listener.
  listener?.({ url: 'fernhill://suite/account?credentials=other' });
  expect(onLate).not.toHaveBeenCalled();
  listener?.({ url: `${openSession.mock.lastCall?.[1]}?credentials=key` });
  // One call with one argument; after it the subscription has to be removed.
  expect(onLate.mock.calls).toEqual([['key']]);
  expect(listen.mock.results.at(-1)?.value.remove).toHaveBeenCalled();
});
