/*
 * Checks the access rules as tables that set a visibility or a feature against the roles it
 * admits. The first two tables filter the same `roles` list, so an expected list is complete: a
 * role that is missing from it must be refused. The last table checks how open a location is as a
 * whole, which depends on its features and on whether somebody is signed in.
 */
import { getMinRequiredVisibilityType, hasFeatureAccess, hasMembershipVisibilityAccess } from './rules';
import type { Organization, RoleType, VisibilityType } from './types';

/**
 * `undefined` is somebody without a role. Expected lists must keep this order, because `toEqual`
 * compares arrays position by position.
 */
const roles: (RoleType | undefined)[] = ['ADMIN_ROLE_TYPE', 'MEMBER_ROLE_TYPE', 'MEMBER_NETWORK_ROLE_TYPE', undefined];

test.each<[VisibilityType | undefined, (RoleType | undefined)[]]>([
  ['public', roles],
  ['networkMembers', ['ADMIN_ROLE_TYPE', 'MEMBER_ROLE_TYPE', 'MEMBER_NETWORK_ROLE_TYPE']],
  ['members', ['ADMIN_ROLE_TYPE', 'MEMBER_ROLE_TYPE']],
  ['admins', ['ADMIN_ROLE_TYPE']],
  ['company', []],
  [undefined, []],
])('what is visible to %s', (visibility, expected) => {
  expect(roles.filter((roleType) => hasMembershipVisibilityAccess(roleType, visibility))).toEqual(expected);
});

// A feature that is switched off, not connected or without a visibility admits nobody,
// administrators included. `settings` admits administrators whatever the location's fields say.
test.each<[Parameters<typeof hasFeatureAccess>[0], Partial<Organization>, (RoleType | undefined)[]]>([
  ['rooms', { roomBookingEnabled: true, roomsVisibilityType: 'members' }, ['ADMIN_ROLE_TYPE', 'MEMBER_ROLE_TYPE']],
  ['rooms', { roomBookingEnabled: false, roomsVisibilityType: 'public' }, []],
  [
    'streamPosting',
    { streamEnabled: true, streamPostPermissionType: 'admins', streamVisibilityType: 'public' },
    ['ADMIN_ROLE_TYPE'],
  ],
  ['streamComments', { streamCommentsVisibilityType: 'public', streamEnabled: false }, []],
  [
    'doors',
    { kisiAccessVisibilityType: 'public', kisiConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_INCOMPLETE' },
    [],
  ],
  [
    'doors',
    { kisiAccessVisibilityType: 'public', kisiConnectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED' },
    roles,
  ],
  ['community', {}, []],
  ['membership', { membershipVisibilityType: 'public' }, []],
  ['settings', { membershipVisibilityType: 'public' }, ['ADMIN_ROLE_TYPE']],
])('%s of a signed-out person at %j', (feature, organization, expected) => {
  expect(roles.filter((roleType) => hasFeatureAccess(feature, { organization, roleType, userRef: undefined }))).toEqual(
    expected,
  );
});

test('the membership pages are there for whoever is signed in', () => {
  // The same feature is refused to every role in the table above, where `userRef` is undefined.
  const organization: Partial<Organization> = { membershipVisibilityType: 'networkMembers' };
  expect(hasFeatureAccess('membership', { organization, roleType: 'MEMBER_NETWORK_ROLE_TYPE', userRef: 'U' })).toBe(
    true,
  );
});

// A visibility counts only while its feature is on: `streamVisibilityType` is 'public' in the
// fourth row, but without `streamEnabled` the result stays 'members'. A public membership page
// needs a signed-in person to count, hence 'members' in the second row. 'admins' is never the
// result, as 'members' is the strictest answer there is.
test.each<[Partial<Organization>, string | undefined, VisibilityType]>([
  [{ membershipVisibilityType: 'public' }, 'U', 'public'],
  [{ membershipVisibilityType: 'public' }, undefined, 'members'],
  [{ membershipVisibilityType: 'networkMembers' }, undefined, 'networkMembers'],
  [{ streamVisibilityType: 'public', roomBookingEnabled: true, roomsVisibilityType: 'members' }, 'U', 'members'],
  [
    { eventsEnabled: true, eventsVisibilityType: 'public', roomBookingEnabled: true, roomsVisibilityType: 'members' },
    undefined,
    'public',
  ],
  [{ supportEnabled: true, supportVisibilityType: 'admins' }, 'U', 'members'],
])('the location %j is open to', (organization, userRef, expected) => {
  expect(getMinRequiredVisibilityType(organization, userRef)).toBe(expected);
});
