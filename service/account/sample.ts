/*
 * Builds the people a service starts with, and their settings. Two records keyed by id are merged,
 * then mapped once to users and once to settings, so both lists hold the same ids. A key also
 * becomes the start of the address and the end of the calendar code, so renaming one changes all
 * of these. Each call creates new lists and a new store of codes, so services don't share changes.
 */
import type { UserSettings } from '@/suite/account/types';
import type { User } from '@/suite/people/types';
import { createSignInCodes, type Mail } from './sign-in-codes';

interface Person {
  about?: string;
  /** Absent for those who haven't said their name yet. */
  name?: string;
  phoneNumber?: string;
  /**
   * Goes into `people` for those in `signIns`, and is left out of the user that is created.
   */
  role: string;
  surname?: string;
}

/** Who people are told to sign in as. */
const signIns: Record<string, Person> = {
  nora: { name: 'Nora', surname: 'Lind', role: 'administrator of Old Brewery, member of Harbour Loft' },
  leo: { name: 'Leo', surname: 'Brandt', role: 'member of Old Brewery' },
  ines: { name: 'Ines', surname: 'Moreau', role: 'member of Harbour Loft, so a network member of Old Brewery' },
  ada: { role: 'newcomer: is welcomed, and asked for a name and consent' },
  sam: { name: 'Sam', surname: 'Okoye', role: 'stranger: belongs to no location' },
};

/**
 * These get users and settings like the others, but are missing from `people`.
 */
const others: Record<string, Person> = {
  amir: { name: 'Amir', surname: 'Haddad', role: 'member' },
  clara: {
    about: 'Runs a small branding studio. Ask me about type, paper and the coffee machine.',
    name: 'Clara',
    phoneNumber: '+49 30 5550 142',
    role: 'member',
    surname: 'Rossi',
  },
  daan: { name: 'Daan', surname: 'Visser', role: 'asks to join' },
  elif: { name: 'Elif', surname: 'Kaya', role: 'member' },
  jonas: { name: 'Jonas', surname: 'Weber', role: 'member' },
  mei: { name: 'Mei', surname: 'Tanaka', role: 'member' },
  piotr: { name: 'Piotr', surname: 'Nowak', role: 'member' },
  ruben: { name: 'Ruben', phoneNumber: '+49 30 5550 187', role: 'is invited by a company', surname: 'Okafor' },
};

/**
 * Ids have to be in lower case: a typed address is normalized before it is compared, so `Leo` as a
 * key would never be found, and signing in would create a second account.
 */
const getEmail = (id: string) => `${id}@fernhill.example`;

export const people = Object.entries(signIns).map(([id, { role }]) => ({ email: getEmail(id), id, role }));

const joined = '2024-03-04T09:00:00.000Z';

const createUsers = (): User[] =>
  Object.entries({ ...signIns, ...others }).map(([id, { about, name, phoneNumber, surname }]) => ({
    about,
    bookingTitleVisibilityType: 'members',
    createDate: joined,
    email: getEmail(id),
    emailVisibilityType: 'members',
    id,
    name,
    phoneNumber,
    phoneNumberVisibilityType: 'members',
    profileInBookingsVisibility: 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH',
    surname,
  }));

/**
 * Somebody without a name gets no consent dates, since spreading `undefined` adds nothing. Of the
 * sample people that is Ada alone, which fits her part as a newcomer.
 */
const createSettings = (): UserSettings[] =>
  Object.entries({ ...signIns, ...others }).map(([id, { name }]) => ({
    calendarCode: `calendar-of-${id}`,
    email: getEmail(id),
    hasProductSettingsEditPermission: id === 'nora',
    hasProductUpdateCreatePermission: id === 'nora',
    ...(name && { privacyConsentDate: joined, termsConsentDate: joined }),
    userRef: id,
  }));

export const createAccountData = (onMail: (mail: Mail) => void) => ({
  codes: createSignInCodes(onMail),
  settings: createSettings(),
  users: createUsers(),
});
