/*
 * Describes what each vendor keeps and answers, and turns an account's raw fields into what the
 * app is shown. The table's create makes the first fields at a log-in, and complete then adds the
 * names of what was picked and the sync status. It runs again after each change, so those derived
 * fields follow the ids and needn't be sent.
 */
import type { IntegrationAccount } from '@/suite/integrations/types';
import type { ErrorType } from '../router';

type Fields = Record<string, unknown>;

/** Something that an administrator picks at the vendor, and under which names the account keeps it. */
interface Pick {
  /**
   * The account keeps id and name side by side: placeId 3 goes with the placeName Old Brewery.
   */
  idField: string;
  /** Whatever the list depends on, each with the choice above that it belongs to. */
  items: { id: number | string; name: string; of?: string }[];
  nameField: string;
}

interface Vendor {
  /** Fields that are emptied by leaving them out. */
  cleared?: string[];
  /** What the vendor knows of an account once it is connected. Its secrets stay with it. */
  create: (given: Fields) => Fields;
  /** What it answers where no account is connected, if not the refusal. */
  missing?: ErrorType;
  picks?: Pick[];
  /** What the names of the location's fields begin with. */
  prefix: string;
  /**
   * Answers a refused log-in, and also a missing account where there is no error of its own for
   * that.
   */
  refusal: ErrorType;
}

const email = 'nora@fernhill.example';

/**
 * Makes a new object and leaves the given one as it is; names that it doesn't have are passed
 * over.
 */
export function without(fields: Fields, ...names: string[]): Fields {
  return Object.fromEntries(Object.entries(fields).filter(([key]) => !names.includes(key)));
}

export const ezeepGroups = [
  { id: 'old-brewery', name: 'Old Brewery' },
  { id: 'guests', name: 'Guests' },
];
/**
 * These ids are numbers and are compared strictly, so a 3 sent as text would find no name.
 */
export const kisiPlaces = [
  { id: 3, name: 'Old Brewery' },
  { id: 7, name: 'Bike Cellar' },
];
export const mailchimpLists = [
  { id: 'news', name: 'Newsletter' },
  { id: 'members', name: 'All Members' },
];
export const proxyOrgs = [
  { id: 'fernhill', name: 'Fernhill' },
  { id: 'friends', name: 'Friends' },
];
/**
 * Here "of" is the id of an org above; in the groups below it is the id of a site.
 */
export const proxySites = [
  { id: 'berlin', name: 'Berlin', of: 'fernhill' },
  { id: 'halifax', name: 'Halifax', of: 'fernhill' },
  { id: 'garden', name: 'Garden', of: 'friends' },
];
export const proxyGroups = [
  { id: 'members', name: 'Members', of: 'berlin' },
  { id: 'sailors', name: 'Sailors', of: 'halifax' },
  { id: 'gardeners', name: 'Gardeners', of: 'garden' },
];
export const saltoSites = [
  { id: 'brewery', name: 'Brewery Building' },
  { id: 'pier', name: 'Pier' },
];
export const twilioNumbers = ['+49 30 5550 1400', '+1 902 555 0114'];

/**
 * The keys are the vendor part of the paths, and the first half of the key that an account is
 * stored under.
 */
export const vendors: Record<string, Vendor> = {
  ezeep: {
    create: ({ username }) => ({ organizationName: 'Fernhill', syncEnabled: false, userGroupId: null, username }),
    picks: [{ idField: 'userGroupId', items: ezeepGroups, nameField: 'userGroupName' }],
    prefix: 'ezeep',
    refusal: 'EXCEPTION_EZEEP_UNAUTHORIZED',
  },
  flow: { create: (given) => without(given, 'secretKey'), prefix: 'flow', refusal: 'EXCEPTION_INVALID_PARAMS' },
  google: {
    create: () => ({ email, name: 'Nora Lind', titleSyncEnabled: true }),
    prefix: 'google',
    refusal: 'EXCEPTION_GOOGLE_CREDENTIALS_NOT_VALID',
  },
  ironwifi: {
    // The list has to be a new one for each account, because portals are pushed into it later.
    create: () => ({ iwCaptivePortals: [], username: email }),
    missing: 'EXCEPTION_IW_NOT_CONNECTED',
    prefix: 'iw',
    refusal: 'EXCEPTION_IW_UNAUTHORIZED',
  },
  kakaopay: { create: (given) => without(given, 'adminKey'), prefix: 'kakaopay', refusal: 'EXCEPTION_INVALID_PARAMS' },
  kisi: {
    // The code of the log-in isn't among these fields, so it isn't stored.
    create: ({ domain, email: userEmail }) => ({
      domain,
      kisiAccessVisibilityType: 'members',
      notifyEnabled: true,
      organizationName: 'Fernhill',
      placeId: null,
      userEmail,
      userName: 'Nora Lind',
    }),
    missing: 'EXCEPTION_KISI_NOT_CONNECTED',
    picks: [{ idField: 'placeId', items: kisiPlaces, nameField: 'placeName' }],
    prefix: 'kisi',
    refusal: 'EXCEPTION_KISI_UNAUTHORIZED',
  },
  mailchimp: {
    create: () => ({
      accountName: 'Fernhill',
      listId: null,
      loginEmail: email,
      loginName: 'fernhill',
      syncEnabled: false,
    }),
    picks: [{ idField: 'listId', items: mailchimpLists, nameField: 'listName' }],
    prefix: 'mailchimp',
    refusal: 'EXCEPTION_MAILCHIMP_CREDENTIALS_NOT_VALID',
  },
  paybox: { create: (given) => without(given, 'secretKey'), prefix: 'paybox', refusal: 'EXCEPTION_INVALID_PARAMS' },
  proxy: {
    cleared: ['groupId', 'orgId', 'siteId'],
    // Nothing is picked yet. Later a choice is undone by sending the account without it, since all
    // three ids are cleared on a change.
    create: () => ({ isEnabled: false }),
    missing: 'EXCEPTION_PROXY_NOT_CONNECTED',
    picks: [
      { idField: 'orgId', items: proxyOrgs, nameField: 'orgName' },
      { idField: 'siteId', items: proxySites, nameField: 'siteName' },
      { idField: 'groupId', items: proxyGroups, nameField: 'groupName' },
    ],
    prefix: 'proxy',
    refusal: 'EXCEPTION_PROXY_UNAUTHORIZED',
  },
  saltoks: {
    create: () => ({ email, siteId: null, syncEnabled: false }),
    picks: [{ idField: 'siteId', items: saltoSites, nameField: 'siteTitle' }],
    prefix: 'saltoKS',
    refusal: 'EXCEPTION_SALTOKS_CREDENTIALS_NOT_VALID',
  },
  stripe: {
    create: () => ({ accountEmail: email, accountName: 'Fernhill GmbH' }),
    missing: 'EXCEPTION_STRIPE_NOT_CONNECTED',
    prefix: 'stripe',
    refusal: 'EXCEPTION_STRIPE_CREDENTIALS_NOT_VALID',
  },
  twilio: {
    cleared: ['phoneNumber'],
    create: () => ({ friendlyName: 'Fernhill', isEnabled: false, type: 'Full' }),
    missing: 'EXCEPTION_TWILIO_NOT_CONNECTED',
    prefix: 'twilio',
    refusal: 'EXCEPTION_TWILIO_UNAUTHORIZED',
  },
  wayforpay: {
    // Whatever else was typed is kept and shown again; the secret isn't.
    create: (given) => without(given, 'merchantSecretKey'),
    prefix: 'wayforpay',
    refusal: 'EXCEPTION_INVALID_PARAMS',
  },
};

/** The account with the names of what was picked, and with the copying done that it asks for. */
export function complete(key: string, fields: Fields, now = new Date()): IntegrationAccount {
  const picks = vendors[key]?.picks ?? [];
  // An id that is null or unknown gives an undefined name. It is still spread over the fields
  // below, so the name of an earlier pick doesn't linger.
  const names = picks.map(({ idField, items, nameField }) => [
    nameField,
    items.find(({ id }) => id === fields[idField])?.name,
  ]);
  const isSynced = fields.syncEnabled === true;
  // The order matters: a connectionStatus among the fields wins over the default, so an incomplete
  // account stays incomplete through a change that doesn't mention it, while syncStatus is worked
  // out afresh. With syncing off, a lastSyncDate held from before stays.
  return {
    connectionStatus: 'INTEGRATION_CONNECTION_STATUS_CONNECTED',
    ...fields,
    ...Object.fromEntries(names),
    ...(isSynced && { lastSyncDate: now.toISOString() }),
    syncStatus: isSynced ? 'INTEGRATION_SYNC_STATUS_SUCCESS' : 'INTEGRATION_SYNC_STATUS_DISABLED',
  };
}
