/*
 * Answers requests about signing in, settings and profiles. Signing in takes two requests: one
 * sends a code, the next checks it, finds or creates the user and begins a session. Settings lie
 * in a list apart from the users and are joined to them by `userRef`. The address is held in both,
 * so adding an account or verifying a new address writes it twice.
 */
import { randomUUID } from 'node:crypto';
import type { UserSettings } from '@/suite/account/types';
import type { User } from '@/suite/people/types';
import type { Data } from '../data';
import { findById } from '../lists';
import { openRoute, Refusal, route } from '../router';
import { createCalendar } from './calendar';
import { normalizeEmail } from './sign-in-codes';

/**
 * Either proof is enough to sign in: the code typed by hand, or the hash from the mailed link.
 */
interface CodeBody {
  code?: string;
  email: string;
  hash?: string;
}

/** The person with the address; somebody new gets an account, whether they sign in or are invited. */
export function findOrAddUser(data: Data, draft: Partial<User>): User {
  // A missing or blank address becomes undefined and is not searched for. Otherwise it would match
  // settings that have no address either, and two people would share an account.
  const email = normalizeEmail(draft.email ?? '') || undefined;
  const settings = email ? data.settings.find((known) => known.email === email) : undefined;
  const known = data.users.find(({ id }) => id === settings?.userRef);
  if (known) return known;
  // The draft is spread first, so an `id` or `createDate` in it can't replace the ones made here.
  const user: User = { ...draft, createDate: new Date().toISOString(), email, id: randomUUID() };
  data.users.push(user);
  data.settings.push({ calendarCode: randomUUID(), email, userRef: user.id });
  return user;
}

/**
 * Answers the stored entry itself, not a copy: the routes below change it in place with
 * `Object.assign`.
 */
function getSettings(data: Data, user: User): UserSettings {
  const settings = data.settings.find(({ userRef }) => userRef === user.id);
  if (!settings) throw new Refusal('EXCEPTION_USER_NOT_FOUND', 404);
  return settings;
}

/** A new photo is named by the key under which it was uploaded. */
const withPhoto = (user: User): User => ({ ...user, photoUrl: user.photoKey ? `/storage/${user.photoKey}` : null });

export const accountRoutes = [
  openRoute('POST', '/auth/v1.0/code', ({ body, data, url }) => {
    data.codes.send(body<CodeBody>().email, `${url.origin}/suite/login`);
  }),
  openRoute('POST', '/auth/v1.0/signin', ({ body, data, session }) => {
    const { email, ...proof } = body<CodeBody>();
    // Throws unless the proof is right, so it has to come before the next line, which may create
    // an account and begins the session.
    data.codes.check(email, proof);
    session.signIn(findOrAddUser(data, { email }).id);
  }),
  route('GET', '/auth/v1.0/signout', ({ session }) => session.signOut()),

  route('PUT', '/sessions/v1.0', () => undefined),
  route('PUT', '/sessions/v1.0/device_token', () => undefined),
  route('POST', '/sessions/v1.0/signout/other', ({ session }) => session.endOthers()),

  route('GET', '/settings/v1.0', ({ data, user }) => ({ ...getSettings(data, user), user })),
  route('PUT', '/settings/v1.0', ({ body, data, user }) => {
    // Takes the locale alone, whatever else the body holds.
    Object.assign(getSettings(data, user), { locale: body<UserSettings>().locale });
  }),
  route('POST', '/settings/v1.0/email/code', ({ body, data }) => {
    const { email } = body<CodeBody>();
    // Each address signs in to one account.
    if (data.settings.some((known) => known.email === normalizeEmail(email))) {
      throw new Refusal('EXCEPTION_EMAIL_NOT_VALID');
    }
    // Without a sign-in page the mail has no link, so the address can only be confirmed by typing
    // the code.
    data.codes.send(email);
  }),
  route('POST', '/settings/v1.0/email/verify', ({ body, data, user }) => {
    const { code, email } = body<CodeBody>();
    data.codes.check(email, { code });
    // Stored in normalized form, because `findOrAddUser` compares addresses exactly.
    const address = normalizeEmail(email);
    Object.assign(getSettings(data, user), { email: address });
    user.email = address;
    return { email: address };
  }),
  route('PUT', '/settings/v1.0/privacy', ({ data, user }) => {
    const privacyConsentDate = new Date().toISOString();
    Object.assign(getSettings(data, user), { privacyConsentDate });
    return { privacyConsentDate };
  }),
  route('PUT', '/settings/v1.0/terms', ({ data, user }) => {
    const termsConsentDate = new Date().toISOString();
    Object.assign(getSettings(data, user), { termsConsentDate });
    // Whoever was invited is there now.
    for (const own of data.memberships.filter(({ userRef }) => userRef === user.id)) own.isActivated = true;
    return { termsConsentDate };
  }),
  route('POST', '/settings/v1.0/calendar', ({ data, user }) => {
    const calendarCode = randomUUID();
    // Overwriting the code is what ends the old link, as the calendar is looked up by the current
    // one.
    Object.assign(getSettings(data, user), { calendarCode });
    return { calendarCode };
  }),
  openRoute('GET', '/settings/v1.0/calendar/:file', ({ data, params }) =>
    createCalendar(data, params.file.replace(/\.ics$/, '')),
  ),

  route('GET', '/users/v1.0/:userRef', ({ data, params }) => ({
    user: findById(data.users, params.userRef, 'EXCEPTION_USER_NOT_FOUND'),
  })),
  route('PUT', '/users/v1.1/:userRef', ({ body, user }) => ({
    user: Object.assign(user, withPhoto(body<{ user: User }>().user)),
  })),
  route('DELETE', '/users/v1.1/:userRef', ({ data, session, user }) => {
    user.deleteDate = new Date().toISOString();
    // The user stays in the list with a `deleteDate`, but without settings the address leads to
    // nobody: signing in with it again creates a new account. `getSettings` throws when there is
    // no entry, so `indexOf` can't answer -1 here and remove the last person's.
    data.settings.splice(data.settings.indexOf(getSettings(data, user)), 1);
    session.signOut();
  }),
];
