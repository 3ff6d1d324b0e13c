/*
 * Builds the requests for the accounts that locations and the network hold with outside vendors,
 * from one recipe and a few differences between vendors. A kind settles the paths, methods and
 * action names, and a table of failures settles which errors also tell the store that the account
 * is gone. Forms, pages and tests pick a vendor from the resulting record and dispatch its
 * operations. A few reads of what an account contains, such as audiences and calendars, stand
 * beside it.
 */
import type { Action } from '@/store/actions';
import * as types from '@/store/error-types';
import { dispatching, plain } from '@/store/request';
import type { AccountAnswerType, AccountEndType, AccountFailedType, AccountScope, VendorKey } from './types';

/** How a vendor's accounts are connected, which decides how the service takes them. */
interface Kind {
  connectPath: 'account' | 'login';
  /**
   * Becomes part of the action's name, so it has to agree with the group that the vendor has in
   * the types.
   */
  connectType: 'ACCOUNT_CONNECT' | 'AUTH_LOGIN';
  disconnectType: 'ACCOUNT_DELETE' | 'AUTH_LOGOUT';
  updateMethod: 'POST' | 'PUT';
}

const byKeys: Kind = {
  connectPath: 'login',
  connectType: 'ACCOUNT_CONNECT',
  disconnectType: 'ACCOUNT_DELETE',
  updateMethod: 'POST',
};
const byPassword: Kind = {
  connectPath: 'login',
  connectType: 'AUTH_LOGIN',
  disconnectType: 'AUTH_LOGOUT',
  updateMethod: 'PUT',
};
/**
 * Connecting posts to the account itself instead of to login; the action names and PUT stay as for
 * a password.
 */
const byOutsideLogIn: Kind = { ...byPassword, connectPath: 'account' };

type Operation = 'connect' | 'disconnect' | 'get' | 'update';

/** For each operation the errors which say that the account no longer works. */
type Failures = { [Name in Operation]?: readonly string[] };

/**
 * The fields are the vendor's own, so the compiler checks no more than the scope.
 */
type WithFields = AccountScope & { [field: string]: unknown };

/**
 * Keeps credentials and other fields out of the action: { organizationId: 'here', credentials: 'a'
 * } leaves { organizationId: 'here' }. The network is taken as soon as the key is present.
 */
const getScope = (args: AccountScope): AccountScope =>
  'networkId' in args ? { networkId: args.networkId } : { organizationId: args.organizationId };
/**
 * In a query the service calls the scope networkRef or organizationRef, whereas bodies carry
 * networkId or organizationId.
 */
const getQuery = (args: AccountScope) =>
  'networkId' in args ? { networkRef: args.networkId } : { organizationRef: args.organizationId };

/** Reads, connects, changes and disconnects the account that a location, or the network, has with one vendor. */
function createRequests(vendor: VendorKey, kind: Kind, failures: Failures = {}) {
  const word = vendor.toUpperCase();
  const path = `/integrations/${vendor}/v1.0` as const;
  // For Stripe, AUTH_LOGIN gives FETCH_INTEGRATIONS_STRIPE_AUTH_LOGIN_SUCCESS. The result is a
  // plain string that is cast below, so the compiler won't notice a vendor with the wrong kind.
  const getType = (name: string) => `FETCH_INTEGRATIONS_${word}_${name}_SUCCESS`;
  // Maps each listed error to the action that reports the account as failed. An operation without
  // a list gets an empty map, and its errors change no status this way.
  const getGone = (operation: Operation) => {
    // The cast hides a name that the types lack: a vendor that gets its first failures here must
    // be added to the failed types too.
    const fail = (args: AccountScope) =>
      ({ type: `${word}_INTEGRATION_FAILED`, meta: getScope(args) }) as Action<AccountFailedType>;
    return Object.fromEntries((failures[operation] ?? []).map((type) => [type, fail]));
  };
  return {
    connect: dispatching(getType(kind.connectType) as AccountAnswerType, {
      method: 'POST',
      path: `${path}/${kind.connectPath}`,
      // Everything passed in is sent as it is, scope included.
      body: (args: WithFields) => args,
      meta: getScope,
      gone: getGone('connect'),
    }),
    disconnect: dispatching(getType(kind.disconnectType) as AccountEndType, {
      method: 'DELETE',
      path: `${path}/account`,
      query: (args: AccountScope) => getQuery(args),
      meta: getScope,
      answer: 'ignored',
      gone: getGone('disconnect'),
    }),
    get: dispatching(getType('ACCOUNT_GET') as AccountAnswerType, {
      path: `${path}/account`,
      query: (args: AccountScope) => getQuery(args),
      meta: getScope,
      gone: getGone('get'),
    }),
    update: dispatching(getType('ACCOUNT_UPDATE') as AccountAnswerType, {
      method: kind.updateMethod,
      path: `${path}/account`,
      body: (args: WithFields) => args,
      meta: getScope,
      gone: getGone('update'),
    }),
  };
}

const ironWifi = [types.EXCEPTION_IW_NOT_CONNECTED, types.EXCEPTION_IW_UNAUTHORIZED];
const mailchimp = [types.EXCEPTION_MAILCHIMP_CREDENTIALS_NOT_VALID];
const proxy = [types.EXCEPTION_PROXY_NOT_CONNECTED, types.EXCEPTION_PROXY_UNAUTHORIZED];
const saltoKS = [types.EXCEPTION_SALTOKS_CREDENTIALS_NOT_VALID];
/**
 * Used for reading and updating; disconnecting Twilio has no such list.
 */
const twilio = [
  types.EXCEPTION_TWILIO_NOT_CONNECTED,
  types.EXCEPTION_TWILIO_NOT_FOUND,
  types.EXCEPTION_TWILIO_UNAUTHORIZED,
];

/**
 * Leaving out a vendor fails to compile, while every entry keeps its own exact type. Stripe
 * differs from the other password kinds by updating with POST.
 */
export const accountRequests = {
  ezeep: createRequests('ezeep', byPassword),
  flow: createRequests('flow', byKeys),
  google: createRequests('google', byOutsideLogIn, {
    connect: [types.EXCEPTION_GOOGLE_CREDENTIALS_NOT_VALID],
    get: [types.EXCEPTION_GOOGLE_CREDENTIALS_NOT_VALID],
    update: [types.EXCEPTION_GOOGLE_NOT_CONNECTED],
  }),
  ironwifi: createRequests('ironwifi', byKeys, { disconnect: ironWifi, get: ironWifi }),
  kakaopay: createRequests('kakaopay', byKeys),
  kisi: createRequests('kisi', byPassword, {
    disconnect: [types.EXCEPTION_KISI_NOT_CONNECTED, types.EXCEPTION_KISI_UNAUTHORIZED],
    get: [types.EXCEPTION_KISI_NOT_CONNECTED],
  }),
  mailchimp: createRequests('mailchimp', byOutsideLogIn, { connect: mailchimp, get: mailchimp }),
  paybox: createRequests('paybox', byKeys),
  proxy: createRequests('proxy', byKeys, { disconnect: proxy, get: proxy, update: proxy }),
  saltoks: createRequests('saltoks', byOutsideLogIn, { connect: saltoKS, get: saltoKS, update: saltoKS }),
  stripe: createRequests(
    'stripe',
    { ...byPassword, updateMethod: 'POST' },
    {
      connect: [types.EXCEPTION_STRIPE_CREDENTIALS_NOT_VALID],
      get: [types.EXCEPTION_STRIPE_NOT_CONNECTED],
      update: [types.EXCEPTION_STRIPE_NOT_CONNECTED],
    },
  ),
  twilio: createRequests('twilio', byKeys, { get: twilio, update: twilio }),
  wayforpay: createRequests('wayforpay', byKeys),
} satisfies Record<VendorKey, unknown>;

/** The audiences of a location's Mailchimp account. */
export const fetchIntegrationsMailchimpListsGet = dispatching('FETCH_INTEGRATIONS_MAILCHIMP_LIST_GET_SUCCESS', {
  path: '/integrations/mailchimp/v1.0/lists',
  isAside: true,
  list: 'lists',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  // The answer's action doesn't say whose audiences these are.
  meta: () => undefined,
  gone: {
    // The failure has to name the location, though, since it is that location's account which no
    // longer works.
    [types.EXCEPTION_MAILCHIMP_CREDENTIALS_NOT_VALID]: ({ organizationId }) => ({
      type: 'MAILCHIMP_INTEGRATION_FAILED',
      meta: { organizationId },
    }),
  },
});

/** The names of the networks that a location's IronWifi account runs. */
export const fetchIntegrationsIronWifiNetworksSSIDsGet = plain({
  path: '/integrations/ironwifi/v1.0/networks_ssids',
  list: 'ssids',
  query: ({ organizationId }: { organizationId: string }) => ({ organizationRef: organizationId }),
  answer: ({ ssids }: { ssids: string[] }) => ssids,
});

/** A calendar of the location's Google account. */
export interface GoogleCalendar {
  id: string;
  title: string;
}

export const fetchGoogleCalendarsGet = plain({
  path: '/integrations/google/v1.0/calendars',
  list: 'calendars',
  // Callers pass organizationRef here, not organizationId as for the reads above.
  query: ({ organizationRef }: { organizationRef: string }) => ({ organizationRef }),
  answer: ({ calendars }: { calendars: GoogleCalendar[] }) => calendars,
});
