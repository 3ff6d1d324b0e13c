/*
 * Checks which roles the two access rules let through, and in which order the two sorting
 * functions put a list. A helper asks a rule once for each role and joins the answers into a
 * string, so that one table row covers a whole line of roles. The signs follow the order of the
 * roles array: '+++-' lets in everyone but the visitor without a role.
 */
import type { RoleType, VisibilityType } from '@/suite/organizations/types';
import { getSortedByTitle, getSortedByUpdate, hasOfferAccess, isOfferVisible } from './rules';
import type { Offer } from './types';

const organizationId = 'house';
const offer: Offer = { id: 'offer', networkRef: 'network', title: 'Offer' };

const roles: readonly (RoleType | undefined)[] = [
  'ADMIN_ROLE_TYPE',
  'MEMBER_ROLE_TYPE',
  'MEMBER_NETWORK_ROLE_TYPE',
  undefined,
];

/** For each role in turn, whether it is let through. */
const ask = (isAllowed: typeof hasOfferAccess, fields: Partial<Offer>) =>
  roles.map((roleType) => (isAllowed({ ...offer, ...fields }, { organizationId, roleType }) ? '+' : '-')).join('');

// The columns part in the last two rows. What is for admins opens for them but isn't laid out even
// for them, and an offer without a visibility type is laid out for all though only administrators
// may open it.
test.each<[VisibilityType | undefined, string, string]>([
  ['public', '++++', '++++'],
  ['networkMembers', '+++-', '+++-'],
  ['members', '++--', '++--'],
  ['admins', '+---', '----'],
  [undefined, '+---', '++++'],
])('what is for %s is found by %s and laid out for %s', (visibilityType, found, laidOut) => {
  expect(ask(hasOfferAccess, { visibilityType })).toBe(found);
  expect(ask(isOfferVisible, { visibilityType })).toBe(laidOut);
});

test.each([
  [['house'], '++++', '++++'],
  [['other'], '+---', '----'],
  [null, '+---', '----'],
])('what is only for the locations %j is found by %s and laid out for %s', (organizationIds, found, laidOut) => {
  // The visibility is public here, so that the location alone decides; a list of null counts like
  // one without the house.
  const fields: Partial<Offer> = { isPrivate: true, organizationIds, visibilityType: 'public' };
  expect(ask(hasOfferAccess, fields)).toBe(found);
  expect(ask(isOfferVisible, fields)).toBe(laidOut);
});

test('lists are in the order of their titles, the main page in that of the changes', () => {
  // Two equal titles force the second comparison, by creation date, and the entry without dates
  // has to end up last when sorted by change.
  const offers = [
    { createDate: '2024-01-01', title: 'Tea', updateDate: '2024-05-01' },
    { createDate: '2024-03-01', title: 'Bread', updateDate: '2024-04-01' },
    { createDate: '2024-02-01', title: 'Tea', updateDate: '2024-06-01' },
    { title: 'coffee' },
  ];
  const show = (sorted: typeof offers) => sorted.map(({ createDate = '', title }) => `${title} ${createDate}`.trim());
  expect(show(getSortedByTitle(offers))).toEqual(['Bread 2024-03-01', 'coffee', 'Tea 2024-02-01', 'Tea 2024-01-01']);
  expect(show(getSortedByUpdate(offers))).toEqual(['Tea 2024-02-01', 'Tea 2024-01-01', 'Bread 2024-03-01', 'coffee']);
});
