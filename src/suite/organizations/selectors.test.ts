/*
 * Fills a store by `STORE_RESTORE` and checks what the selectors derive from it: a person's
 * standing at a location, the presets for a new location, and who is the network's staff. The
 * build's network is 'N' throughout, and 'M' is there to show that records of another network
 * don't count. The signed-in person is 'U' unless a test says otherwise.
 */
import { createStore } from '@/store/store';
import { createOrganization } from '@/test/createOrganization';
import {
  getIsNetworkStaff,
  getMembershipByOrganizationIdAndUserId,
  getMembershipsByOrganizationId,
  getOrganizationPresets,
} from './selectors';
import type { Membership, Organization } from './types';

const open = (id: string, fields: Partial<Organization> = {}) =>
  createOrganization({ id, networkRef: 'N', title: id, ...fields });

const join = (id: number, organizationRef: string, fields: Partial<Membership> = {}): Membership => ({
  id,
  networkRef: 'N',
  organizationRef,
  roleType: 'MEMBER_ROLE_TYPE',
  userRef: 'U',
  ...fields,
});

const organizations = [
  open('closed'),
  open('my second'),
  open('my own'),
  open('of another network', { networkRef: 'M' }),
];

/**
 * With `userRef` undefined nobody is signed in, though the memberships of 'U' and 'V' are still in
 * the store.
 */
function createStoreOf(userRef: string | undefined) {
  const store = createStore();
  store.dispatch({
    type: 'STORE_RESTORE',
    payload: {
      appConfigReducers: { appConfig: { id: 'N' } },
      membershipsReducers: {
        memberships: [
          join(1, 'my second', { deleteDate: '2024-01-01T00:00:00Z' }),
          join(2, 'my own', { roleType: 'ADMIN_ROLE_TYPE' }),
          join(3, 'my own', { userRef: 'V' }),
        ],
      },
      organizationsReducers: { organizations },
      settingsReducers: { userRef },
    },
  });
  return store;
}

test('a person’s standing at a location is their membership, or that of a network member', () => {
  const state = createStoreOf('U').getState();
  const getStanding = (organizationId: string, userRef?: string) =>
    getMembershipByOrganizationIdAndUserId(state, organizationId, userRef);
  expect(getStanding('my own')).toMatchObject({ id: 2 });
  // A membership with a `deleteDate` still counts as a standing here, while the list of present
  // members at the end of this test leaves it out.
  expect(getStanding('my second')).toMatchObject({ id: 1 });
  expect(getStanding('my own', 'V')).toMatchObject({ id: 3 });
  // 'U' has no membership at 'closed' but has some in its network 'N', which gives the bare
  // network role without an `id`. None of them is in 'M', so the next location gives nothing.
  expect(getStanding('closed')).toEqual({ roleType: 'MEMBER_NETWORK_ROLE_TYPE' });
  expect(getStanding('of another network')).toBeUndefined();
  expect(getStanding('unknown')).toBeUndefined();
  expect(getMembershipByOrganizationIdAndUserId(createStoreOf(undefined).getState(), 'my own')).toBeUndefined();
  expect(getMembershipsByOrganizationId(state, 'my second')).toEqual([]);
});

test('a new location starts with what most of its network have, of equals with the first', () => {
  const store = createStore();
  const place = (id: string, currencyCode: string, timezoneId: string, networkRef = 'N') =>
    open(id, { currencyCode, networkRef, timezoneId });
  store.dispatch({
    type: 'STORE_RESTORE',
    payload: {
      appConfigReducers: { appConfig: { id: 'N' } },
      organizationsReducers: {
        organizations: [
          place('1', 'USD', 'Europe/Berlin'),
          place('2', 'EUR', 'Europe/Paris'),
          place('3', 'EUR', 'Europe/Rome'),
          place('4', 'USD', 'Europe/Rome', 'M'),
          place('5', 'USD', 'Europe/Rome', 'M'),
        ],
      },
    },
  });
  // In 'N', 'EUR' occurs twice and 'USD' once, while the three time zones occur once each, so the
  // first one wins. If the places in 'M' counted too, 'USD' and 'Europe/Rome' would lead with
  // three each. `toEqual` ignores properties that are undefined, so `locale` needn't be listed.
  expect(getOrganizationPresets(store.getState())).toEqual({ currencyCode: 'EUR', timezoneId: 'Europe/Berlin' });
});

// The network's owner is 'V' and the signed-in person 'U', so ownership never decides a row: only
// the role, its network and the edit permission do. `as const` keeps each `roleType` a literal,
// which `join` needs for its `Partial<Membership>`.
test.each([
  ['an administrator of one of its locations', { roleType: 'ADMIN_ROLE_TYPE' }, {}, true],
  ['an administrator in another network', { networkRef: 'M', roleType: 'ADMIN_ROLE_TYPE' }, {}, false],
  ['whoever may edit its settings', {}, { hasProductSettingsEditPermission: true }, true],
  ['a member', {}, {}, false],
] as const)('whether %s is the network’s staff', (_, membership, settings, isStaff) => {
  const store = createStore();
  store.dispatch({
    type: 'STORE_RESTORE',
    payload: {
      appConfigReducers: { appConfig: { id: 'N', userRef: 'V' } },
      membershipsReducers: { memberships: [join(1, 'my own', membership)] },
      settingsReducers: { ...settings, userRef: 'U' },
    },
  });
  expect(getIsNetworkStaff(store.getState())).toBe(isStaff);
});
