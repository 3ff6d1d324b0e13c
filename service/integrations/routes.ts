/*
 * Connects vendors' accounts to the network or to a location, changes them and takes them off
 * again. Connecting finds the vendor and the owner, where rights are checked too, then builds the
 * account from the vendor's table entry and keeps it in data.integrationAccounts, with its status
 * copied onto the owner. Account and copy have to change together, since the owner's fields are
 * stored and not worked out when they are read.
 */
import type { IntegrationAccount } from '@/suite/integrations/types';
import type { Network, Organization } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import type { Data } from '../data';
import { findById } from '../lists';
import { adminRoute, allow, isAdmin, isAdminAnywhere } from '../rights';
import { openRoute, Refusal, route } from '../router';
import { captivePortalRoutes } from './captive-portals';
import { logInPage } from './log-in-page';
import { carryStatus, getAccountKey } from './sample';
import * as lists from './vendors';
import { complete, vendors, without } from './vendors';

interface Body {
  account?: Record<string, unknown>;
  credentials?: string;
  networkId?: string;
  organizationId?: string;
}

function findVendor(key: string) {
  const vendor = vendors[key];
  if (!vendor) throw new Refusal('EXCEPTION_INVALID_PARAMS', 404);
  return vendor;
}

/** Whose account it is: the network's, or a location's. Only those who run it come near it. */
function findOwner(data: Data, user: User, organizationId: string | null | undefined): Network | Organization {
  // Without a location the network is meant, and being an administrator isn't enough: it has to be
  // the one person in userRef.
  if (!organizationId) {
    allow(data.network.userRef === user.id);
    return data.network;
  }
  allow(isAdmin(data, user, organizationId));
  return findById(data.organizations, organizationId, 'EXCEPTION_ORGANIZATION_NOT_FOUND');
}

/**
 * Replaces whatever this owner had at the vendor, and copies the status at once so that the two
 * agree.
 */
function keep(data: Data, owner: Network | Organization, vendor: string, account: IntegrationAccount) {
  data.integrationAccounts.set(getAccountKey(vendor, owner.id), account);
  carryStatus(owner, vendor, account);
  return { account };
}

/** Whoever wants to see a refusal types "wrong", or refuses in the vendor's own window. */
const isRefused = (given: object) => Object.values(given).some((value) => /wrong/i.test(String(value)));

const KISI_CODE = '123456';

/**
 * Both ids are taken out so that they don't end up among the account's fields. The rest is the
 * account itself, unless it comes wrapped in account.
 */
function connect(data: Data, user: User, key: string, { networkId, organizationId, ...body }: Body) {
  const vendor = findVendor(key);
  const owner = findOwner(data, user, organizationId);
  const given: Record<string, unknown> = body.account ?? body;
  if (isRefused(given)) throw new Refusal(vendor.refusal, 400, { message: `${key} doesn't know this account.` });
  // This vendor wants a second step: a log-in without the code ends here, and the next try has to
  // bring everything again together with it.
  if (key === 'kisi' && given.code !== KISI_CODE) throw new Refusal('EXCEPTION_KISI_LOGIN_2FA_REQUIRED');
  const account = complete(key, vendor.create(given));
  // Set before the account is kept, because keeping it copies the status to the owner.
  if (body.credentials === 'incomplete') account.connectionStatus = 'INTEGRATION_CONNECTION_STATUS_INCOMPLETE';
  return keep(data, owner, key, account);
}

/**
 * Throws rather than answering nothing: stripe has its own error for a missing account, while
 * google has none and falls back on its refusal.
 */
export function findAccount(data: Data, key: string, ownerId: string): IntegrationAccount {
  const { missing, refusal } = findVendor(key);
  const account = data.integrationAccounts.get(getAccountKey(key, ownerId));
  if (!account) throw new Refusal(missing ?? refusal);
  return account;
}

function update(data: Data, user: User, key: string, { networkId, organizationId, ...body }: Body) {
  const owner = findOwner(data, user, organizationId);
  const { cleared = [] } = findVendor(key);
  const held = findAccount(data, key, owner.id);
  // What the request leaves out stays as held, except the vendor's cleared fields. With proxy at
  // fernhill and berlin, sending only the orgId friends drops the site and the group.
  return keep(data, owner, key, complete(key, { ...without(held, ...cleared), ...(body.account ?? body) }));
}

/**
 * Keeps the entries under the choice above: fernhill gives berlin and halifax, and no choice gives
 * none.
 */
const isOf = (choice: string | null) => (item: { of: string }) => item.of === choice;

export const integrationRoutes = [
  ...captivePortalRoutes,
  openRoute('GET', '/integrations/:vendor/v1.0/oauth2/authorize', ({ params }) => {
    // Called for its refusal alone: an unknown vendor gets a 404 and no page.
    findVendor(params.vendor);
    return logInPage(params.vendor);
  }),
  route('GET', '/integrations/:vendor/v1.0/account', ({ data, params, query, user }) => {
    const organizationId = query.get('organizationRef');
    // Whoever runs a location may read what its network has connected.
    const isOfNetwork = !organizationId && isAdminAnywhere(data, user);
    const owner = isOfNetwork ? data.network : findOwner(data, user, organizationId);
    return { account: findAccount(data, params.vendor, owner.id) };
  }),
  route('POST', '/integrations/:vendor/v1.0/login', ({ body, data, params, user }) =>
    connect(data, user, params.vendor, body()),
  ),
  route('POST', '/integrations/:vendor/v1.0/account', ({ body, data, params, user }) => {
    const given = body<Body>();
    // Credentials mean a new log-in, which builds the account afresh; without them the held one is
    // changed.
    return (given.credentials ? connect : update)(data, user, params.vendor, given);
  }),
  route('PUT', '/integrations/:vendor/v1.0/account', ({ body, data, params, user }) =>
    update(data, user, params.vendor, body()),
  ),
  route('DELETE', '/integrations/:vendor/v1.0/account', ({ data, params, query, user }) => {
    const owner = findOwner(data, user, query.get('organizationRef'));
    data.integrationAccounts.delete(getAccountKey(params.vendor, owner.id));
    // Without an account the owner's fields go back to not connected and disabled.
    carryStatus(owner, params.vendor, undefined);
  }),

  // What administrators pick from.
  adminRoute('GET', '/integrations/ezeep/v1.0/user_groups', () => ({ userGroups: lists.ezeepGroups })),
  adminRoute('GET', '/integrations/kisi/v1.0/places', () => ({ places: lists.kisiPlaces })),
  adminRoute('GET', '/integrations/mailchimp/v1.0/lists', () => ({ lists: lists.mailchimpLists })),
  adminRoute('GET', '/integrations/proxy/v1.0/orgs', () => ({ orgs: lists.proxyOrgs })),
  adminRoute('GET', '/integrations/proxy/v1.0/sites', ({ query }) => ({
    sites: lists.proxySites.filter(isOf(query.get('orgId'))),
  })),
  adminRoute('GET', '/integrations/proxy/v1.0/groups', ({ query }) => ({
    groups: lists.proxyGroups.filter(isOf(query.get('siteId'))),
  })),
  adminRoute('GET', '/integrations/saltoks/v1.0/sites', () => ({
    sites: lists.saltoSites.map(({ id, name }) => ({ id, title: name })),
  })),
  adminRoute('GET', '/integrations/twilio/v1.0/phone_numbers', () => ({ phoneNumbers: lists.twilioNumbers })),
  openRoute('GET', '/integrations/ironwifi/v1.0/networks_ssids', ({ query }) => ({
    ssids: query.get('organizationRef') === 'old-brewery' ? ['Old Brewery Guests'] : [],
  })),
  adminRoute('GET', '/integrations/google/v1.0/calendars', () => ({
    calendars: [
      { id: 'rooms@fernhill.example', title: 'Rooms' },
      { id: 'team@fernhill.example', title: 'Team' },
    ],
  })),
];
