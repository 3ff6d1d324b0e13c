/*
 * Checks the account requests against a replaced fetch: where they go, what they carry, and which
 * failures mark an account as gone in the store. Every store starts with one organization that has
 * four connected accounts, so a test can tell by counting whether one of them was dropped.
 */
import { createStore, type Thunk } from '@/store/store';
import { createOrganization } from '@/test/createOrganization';
import { accountRequests } from './requests';

const scope = { organizationId: 'here' };
/**
 * Picked so that both scopes and the different ways to connect and update occur in the tables
 * below.
 */
const { ezeep, flow, google, ironwifi, kisi, mailchimp, saltoks, stripe, twilio } = accountRequests;

function createStoreAnswering(status: number, body: object) {
  const connected = 'INTEGRATION_CONNECTION_STATUS_CONNECTED';
  const store = createStore();
  const organization = createOrganization({
    googleConnectionStatus: connected,
    iwConnectionStatus: connected,
    kisiConnectionStatus: connected,
    stripeConnectionStatus: connected,
  });
  // Puts the organization into the store as if it had been fetched, so that there are statuses to
  // lose.
  store.dispatch({
    type: 'FETCH_ORGANIZATION_GET_SUCCESS',
    meta: scope,
    payload: { memberships: [], organization },
  });
  // The response is built anew for each call because a body can be read only once.
  const send = jest.fn(async (_url: string, _init: RequestInit) => Response.json(body, { status }));
  globalThis.fetch = send as unknown as typeof fetch;
  const getStatuses = () => {
    const [held] = store.getState().organizationsReducers.organizations;
    return [
      held?.googleConnectionStatus,
      held?.iwConnectionStatus,
      held?.kisiConnectionStatus,
      held?.stripeConnectionStatus,
    ];
  };
  return { countConnected: () => getStatuses().filter((each) => each === connected).length, send, store };
}

// The thunks are made while the file loads but send nothing until dispatched, by which time fetch
// has been replaced.
test.each<[Thunk<Promise<unknown>>, string, string, object | undefined]>([
  [ezeep.connect({ ...scope, username: 'nora' }), 'POST', 'ezeep/v1.0/login', { ...scope, username: 'nora' }],
  [ezeep.update({ ...scope, userGroupId: null }), 'PUT', 'ezeep/v1.0/account', { ...scope, userGroupId: null }],
  [flow.update({ ...scope, account: {} }), 'POST', 'flow/v1.0/account', { ...scope, account: {} }],
  [google.connect({ ...scope, credentials: 'a' }), 'POST', 'google/v1.0/account', { ...scope, credentials: 'a' }],
  [google.update({ ...scope, account: {} }), 'PUT', 'google/v1.0/account', { ...scope, account: {} }],
  [mailchimp.connect({ ...scope, credentials: 'a' }), 'POST', 'mailchimp/v1.0/account', { ...scope, credentials: 'a' }],
  [stripe.connect({ ...scope, credentials: 'a' }), 'POST', 'stripe/v1.0/login', { ...scope, credentials: 'a' }],
  [stripe.update({ ...scope, account: {} }), 'POST', 'stripe/v1.0/account', { ...scope, account: {} }],
  [saltoks.disconnect(scope), 'DELETE', 'saltoks/v1.0/account?organizationRef=here', undefined],
  [twilio.get({ networkId: 'N' }), 'GET', 'twilio/v1.0/account?networkRef=N', undefined],
  [twilio.connect({ account: {}, networkId: 'N' }), 'POST', 'twilio/v1.0/login', { account: {}, networkId: 'N' }],
])('request %# goes where the service takes it', async (request, method, path, body) => {
  const { send, store } = createStoreAnswering(200, { account: {} });
  await store.dispatch(request);
  const [url, init] = send.mock.lastCall ?? [];
  // The question mark is escaped, or it would make the letter before it optional. The end anchor
  // rejects a query that isn't expected.
  expect(url).toMatch(new RegExp(`/integrations/${path.replace('?', '\\?')}$`));
  expect(init?.method).toBe(method);
  // Without a body this compares undefined with undefined, as for reading and disconnecting.
  expect(init?.body && JSON.parse(String(init.body))).toEqual(body);
});

// The number is how many of the four accounts stay connected. Updating Google with NOT_CONNECTED
// leaves 3, while CREDENTIALS_NOT_VALID leaves 4, as it counts only when connecting or reading.
test.each<[Thunk<Promise<unknown>>, string, number]>([
  [google.update({ ...scope, account: {} }), 'EXCEPTION_GOOGLE_NOT_CONNECTED', 3],
  [google.update({ ...scope, account: {} }), 'EXCEPTION_GOOGLE_CREDENTIALS_NOT_VALID', 4],
  [ironwifi.disconnect(scope), 'EXCEPTION_IW_UNAUTHORIZED', 3],
  [kisi.disconnect(scope), 'EXCEPTION_KISI_UNAUTHORIZED', 3],
  [kisi.disconnect(scope), 'EXCEPTION_INTERNAL_ERROR', 4],
  [stripe.get(scope), 'EXCEPTION_STRIPE_NOT_CONNECTED', 3],
])('failure %# is told, and says whether the account is gone', async (request, type, count) => {
  const { countConnected, store } = createStoreAnswering(500, { error: { type } });
  await expect(store.dispatch(request)).rejects.toMatchObject({ type });
  expect(countConnected()).toBe(count);
});

test('an account that was disconnected before is gone', async () => {
  const { countConnected, store } = createStoreAnswering(500, { error: { type: 'EXCEPTION_STRIPE_NOT_CONNECTED' } });
  // Unlike the failures above this must not reject: what was asked for is already so, and the
  // count still falls from 4 to 3.
  await store.dispatch(stripe.disconnect(scope));
  expect(countConnected()).toBe(3);
});
