import { openAuthSessionAsync } from 'expo-web-browser';
import { logInOutside } from './outside-log-in';
import { openPaymentWindow } from './payment-window';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));
const openSession = jest.mocked(openAuthSessionAsync);

test.each([
  ['the credentials that come back', (link: string) => `${link}?credentials=key`, 'key'],
  ['nothing from a page of an earlier visit', (link: string) => `${link.slice(0, -4)}old?credentials=key`, undefined],
  ['nothing after an error', (link: string) => `${link}?error=denied&credentials=key`, undefined],
  ['nothing when the page was closed', () => undefined, undefined],
])('a log-in at a vendor answers %s', async (_, getUrl, credentials) => {
  openSession.mockImplementationOnce(async (_address, returnLink) => {
    const url = getUrl(String(returnLink));
    return url ? { type: 'success', url } : ({ type: 'dismiss' } as Awaited<ReturnType<typeof openAuthSessionAsync>>);
  });
  expect(await logInOutside('https://service.example/authorize', 'stripe here')).toBe(credentials);
  const [address, returnLink] = openSession.mock.lastCall ?? [];
  expect(address).toBe(`https://service.example/authorize?redirect_url=${returnLink}`);
});

test('a log-in finds who is signed in with the vendor; a payment does without, and without the question for it', async () => {
  openSession.mockResolvedValue({ type: 'dismiss' } as Awaited<ReturnType<typeof openAuthSessionAsync>>);
  await logInOutside('https://service.example/authorize', 'stripe here');
  await openPaymentWindow().pay('https://service.example/pay?id=1');
  const isPrivate = openSession.mock.calls.slice(-2).map(([, , options]) => options?.preferEphemeralSession);
  expect(isPrivate).toEqual([false, true]);
});
