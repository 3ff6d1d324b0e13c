/*
 * Tests signing in, activation and the calendar link by sending requests to a service that each
 * test creates for itself. Requests go either through a client that signs in with mailed codes, or
 * through a sender that is bound to one person from the start.
 */
import { createFetch, createSend } from '../fetch';
import { createService } from '../index';
import type { Mail } from './sign-in-codes';

function createClient() {
  const mails: Mail[] = [];
  const fetch = createFetch(createService({ onMail: (mail) => mails.push(mail) }));
  const post = (path: string, body: object) =>
    fetch(path, { body: JSON.stringify(body), headers: { 'content-type': 'application/json' }, method: 'POST' });
  return {
    getStatus: async (path: string) => (await fetch(path)).status,
    mails,
    post,
    signIn: async (proof: object) => {
      const response = await post('/auth/v1.0/signin', { email: 'leo@fernhill.example', ...proof });
      const { error } = await response.json();
      return error?.type;
    },
  };
}

test('a session lasts from the right code to the sign-out, and a code counts once', async () => {
  const { getStatus, mails, post, signIn } = createClient();
  // The space and the capital are there on purpose: the code is kept under the normalized address,
  // where the sign-in below finds it.
  await post('/auth/v1.0/code', { email: ' Leo@fernhill.example' });
  const [{ code } = { code: '' }] = mails;

  expect(await getStatus('/settings/v1.0')).toBe(401);
  expect(await signIn({ code })).toBeUndefined();
  expect(await getStatus('/settings/v1.0')).toBe(200);
  await getStatus('/auth/v1.0/signout');
  expect(await getStatus('/settings/v1.0')).toBe(401);
  // The first sign-in deleted the code, so the same one is now refused like one that was never
  // sent.
  expect(await signIn({ code })).toBe('EXCEPTION_CODE_NOT_VALID');
});

test('an account is activated once its owner has been welcomed', async () => {
  const service = createService();
  const [ada, nora] = [createSend(service, 'ada'), createSend(service, 'nora')];
  const getIsActivated = async () => (await nora('GET', '/memberships/v1.2/9')).membership.isActivated;
  // Nora only reads the membership. It changes when Ada consents to the terms, which activates the
  // memberships of whoever asks.
  expect(await getIsActivated()).toBe(false);
  await ada('PUT', '/settings/v1.0/terms');
  expect(await getIsActivated()).toBe(true);
});

test('the calendar’s link shows its owner’s bookings, until another link is made', async () => {
  const service = createService();
  const get = () => createFetch(service)('/settings/v1.0/calendar/calendar-of-leo.ics');
  const calendar = await (await get()).text();
  expect(calendar).toMatch(/^BEGIN:VCALENDAR\r\n/);
  expect(calendar).toContain('\r\nSUMMARY:Pitch practice\r\nLOCATION:Linden Room\r\n');
  // Eight digits without a time can only come from a desk booking, as rooms are written with
  // instants.
  expect(calendar).toMatch(/\r\nDTSTART;VALUE=DATE:\d{8}\r\n/);
  expect(calendar).not.toContain('Board meeting');
  // The new code replaces the old one in Leo's settings, so the old link no longer finds an owner.
  await createSend(service, 'leo')('POST', '/settings/v1.0/calendar');
  expect((await get()).status).toBe(404);
});

test('nobody gets in by guessing: without proof, or after five wrong codes', async () => {
  const { mails, post, signIn } = createClient();
  expect(await signIn({})).toBe('EXCEPTION_CODE_NOT_VALID');
  await post('/auth/v1.0/code', { email: 'leo@fernhill.example' });
  // These five tries all count, even the one without a code. The limit is checked before the code
  // itself, so the sixth try fails although it is right. The attempt before the mail didn't count,
  // as no code was waiting then.
  for (const code of [undefined, '', '1', '2', '3']) expect(await signIn({ code })).toBe('EXCEPTION_CODE_NOT_VALID');
  expect(await signIn({ code: mails[0]?.code })).toBe('EXCEPTION_AUTH_TOO_MANY_FAILED_REQUESTS');
});
