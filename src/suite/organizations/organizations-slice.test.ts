/*
 * Sends actions to the organizations reducer with two locations in the state, A and B. The cases
 * cover the statuses of outside accounts, a location's other currencies, and the Wi-Fi password,
 * which has to go whenever the signed-in person changes.
 */
import type { Action } from '@/store/actions';
import { organizationsReducers } from './organizations-slice';
import type { Organization } from './types';

const open = (id: string, fields: Partial<Organization> = {}): Organization => ({
  id,
  currencyCode: 'EUR',
  networkRef: 'N',
  timezoneId: 'UTC',
  title: id,
  ...fields,
});

/**
 * B is there to show that an action for A leaves its neighbour alone.
 */
const reduce = (action: Partial<Action>, organization = open('A')) =>
  organizationsReducers({ organizations: [organization, open('B')] }, { type: '', ...action }).organizations;

const connected = 'INTEGRATION_CONNECTION_STATUS_CONNECTED';
const notConnected = 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED';
const meta = { organizationId: 'A' };

// The first row's account also has a `domain`, which must not reach the location: only fields
// listed for the vendor are copied. The resets carry no account, so their values come from the
// reducer, and each vendor gets just the fields it has, both connection and sync for EZEEP but
// connection alone for PAYBOX.
test.each<[Partial<Action>, Partial<Organization>]>([
  [
    {
      type: 'FETCH_INTEGRATIONS_KISI_AUTH_LOGIN_SUCCESS',
      meta,
      payload: { account: { connectionStatus: connected, domain: 'x', kisiAccessVisibilityType: 'public' } },
    },
    { kisiAccessVisibilityType: 'public', kisiConnectionStatus: connected },
  ],
  [
    { type: 'KISI_INTEGRATION_FAILED', meta },
    { kisiAccessVisibilityType: 'members', kisiConnectionStatus: notConnected },
  ],
  [
    { type: 'FETCH_INTEGRATIONS_EZEEP_AUTH_LOGOUT_SUCCESS', meta },
    { ezeepConnectionStatus: notConnected, ezeepSyncStatus: 'INTEGRATION_SYNC_STATUS_DISABLED' },
  ],
  [{ type: 'IRONWIFI_INTEGRATION_FAILED', meta }, { iwConnectionStatus: notConnected }],
  [{ type: 'FETCH_INTEGRATIONS_PAYBOX_ACCOUNT_DELETE_SUCCESS', meta }, { payboxConnectionStatus: notConnected }],
])('%j shows in its location alone', (action, fields) => {
  expect(reduce(action)).toEqual([open('A', fields), open('B')]);
});

test('currencies are added, changed in their place and deleted', () => {
  const pound = { currencyCode: 'GBP', exchangeRate: 0.8, id: '1', organizationRef: 'A' };
  const won = { currencyCode: 'KRW', exchangeRate: 1500, id: '2', organizationRef: 'A' };
  const changed = { ...pound, exchangeRate: 0.9 };
  const location = open('A', { altCurrencies: [pound, won] });
  // Creating starts from a location without any `altCurrencies`. The update changes the pound's
  // rate from 0.8 to 0.9 and expects it still ahead of the won. A deletion names its currency in
  // `meta`, not in the payload.
  const cases: [Partial<Action>, Organization, unknown][] = [
    [{ type: 'FETCH_ALT_CURRENCY_CREATE_SUCCESS', payload: { altCurrency: pound } }, open('A'), [pound]],
    [{ type: 'FETCH_ALT_CURRENCY_UPDATE_SUCCESS', payload: { altCurrency: changed } }, location, [changed, won]],
    [{ type: 'FETCH_ALT_CURRENCY_DELETE_SUCCESS', meta: { altCurrency: pound } }, location, [won]],
  ];
  for (const [action, before, altCurrencies] of cases)
    expect(reduce(action, before)[0]).toMatchObject({ altCurrencies });
});

// The last case brings the password in its own payload, so it fails if the state is cleared before
// the answer is applied and not after.
test.each([
  ['a sign-out', { type: 'FETCH_ACCOUNT_LOGOUT_SUCCESS' }],
  ['a lost session', { type: 'FETCH_FAILURE_UNAUTHORIZED' }],
  ['a sign-in', { type: 'FETCH_AUTH_EMAIL_CODE_VALIDATE_AUTH_SUCCESS' }],
  [
    'an answer to somebody who has left',
    {
      isOutdated: true,
      payload: { organization: open('A', { wifiPassword: 'anchor' }) },
      type: 'FETCH_ORGANIZATION_GET_SUCCESS',
    },
  ],
])('after %s nobody knows the Wi-Fi’s password', (_name, action) => {
  const locations = reduce(action as Partial<Action>, open('A', { wifiPassword: 'anchor' }));
  // Two entries also prove that both locations are still there: the password goes, the list stays.
  expect(locations.map(({ wifiPassword }) => wifiPassword)).toEqual([undefined, undefined]);
});
