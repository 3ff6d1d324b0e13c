/*
 * Keeps the network's locations, with the statuses of their outside accounts and their other
 * currencies. A table says which fields each vendor has on a location, and action handlers are
 * generated from it and spread among the handwritten ones. The exported reducer runs this slice
 * first and then takes the Wi-Fi password out of the result if the action is outdated or changes
 * who is signed in. The locations themselves stay through such a change.
 */
import type { UnknownAction } from 'redux';
import {
  addOrReplace,
  addOrReplaceInPlace,
  patchInPlace,
  patchWhere,
  removeById,
  replaceAll,
  replaceInPlace,
} from '@/store/merge';
import { SIGN_IN, sessionEndTypes } from '@/store/session';
import { entitySlice, type Rows } from '@/store/slices/entity-slice';
import type { IntegrationAccount } from '@/suite/integrations/types';
import type { AltCurrency } from '@/suite/payments/types';
import type { Organization, OrganizationIntegrations } from './types';

type StatusFields = {
  /**
   * Pairs a field of the location with the property of the account that fills it. The mapping
   * keeps the fields' optional marks, which lets a vendor list just its own, while a misspelt
   * field fails to compile.
   */
  [Field in keyof OrganizationIntegrations]: 'connectionStatus' | 'kisiAccessVisibilityType' | 'syncStatus';
};

/** Where a location keeps what its accounts with outside services say of themselves. */
const statusFieldsByVendor: Record<string, StatusFields> = {
  EZEEP: { ezeepConnectionStatus: 'connectionStatus', ezeepSyncStatus: 'syncStatus' },
  FLOW: { flowConnectionStatus: 'connectionStatus' },
  GOOGLE: { googleConnectionStatus: 'connectionStatus' },
  IRONWIFI: { iwConnectionStatus: 'connectionStatus' },
  KAKAOPAY: { kakaopayConnectionStatus: 'connectionStatus' },
  KISI: { kisiConnectionStatus: 'connectionStatus', kisiAccessVisibilityType: 'kisiAccessVisibilityType' },
  MAILCHIMP: { mailchimpConnectionStatus: 'connectionStatus', mailchimpSyncStatus: 'syncStatus' },
  PAYBOX: { payboxConnectionStatus: 'connectionStatus' },
  PROXY: { proxyConnectionStatus: 'connectionStatus' },
  SALTOKS: { saltoKSConnectionStatus: 'connectionStatus', saltoKSSyncStatus: 'syncStatus' },
  STRIPE: { stripeConnectionStatus: 'connectionStatus' },
  WAYFORPAY: { wayforpayConnectionStatus: 'connectionStatus' },
};

/**
 * Holds a value for all three properties that the table can read, so a reset finds one for
 * whichever fields a vendor has.
 */
const accountGone: IntegrationAccount = {
  connectionStatus: 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED',
  kisiAccessVisibilityType: 'members',
  syncStatus: 'INTEGRATION_SYNC_STATUS_DISABLED',
};

interface AccountAction {
  meta: { organizationId: string };
  payload?: { account?: IntegrationAccount };
}

/** Each vendor has some of these actions; all of them say in the same way how its account is doing. */
function getIntegrationRows(vendor: string, statusFields: StatusFields) {
  // Turns the table's row into a patch by reading each named property from the account. For EZEEP
  // and `accountGone` that gives `ezeepConnectionStatus` not connected and `ezeepSyncStatus`
  // disabled. Without an account nothing is patched, so the last known statuses stand.
  const setStatuses = (organizations: Organization[], id: string, account: IntegrationAccount | undefined) =>
    account
      ? patchInPlace(
          organizations,
          id,
          Object.fromEntries(Object.entries(statusFields).map(([field, source]) => [field, account[source]])),
        )
      : organizations;
  const update = (organizations: Organization[], { meta, payload }: AccountAction) =>
    setStatuses(organizations, meta.organizationId, payload?.account);
  const reset = (organizations: Organization[], { meta }: AccountAction) =>
    setStatuses(organizations, meta.organizationId, accountGone);

  // The vendor's key becomes part of the action types, KISI giving `KISI_INTEGRATION_FAILED`, so
  // keys in the table must be spelt exactly as in the actions. A row for a type that a vendor
  // never sends does no harm.
  return {
    [`FETCH_INTEGRATIONS_${vendor}_ACCOUNT_CONNECT_SUCCESS`]: update,
    [`FETCH_INTEGRATIONS_${vendor}_ACCOUNT_GET_SUCCESS`]: update,
    [`FETCH_INTEGRATIONS_${vendor}_ACCOUNT_UPDATE_SUCCESS`]: update,
    [`FETCH_INTEGRATIONS_${vendor}_AUTH_LOGIN_SUCCESS`]: update,
    [`FETCH_INTEGRATIONS_${vendor}_ACCOUNT_DELETE_SUCCESS`]: reset,
    [`FETCH_INTEGRATIONS_${vendor}_AUTH_LOGOUT_SUCCESS`]: reset,
    [`${vendor}_INTEGRATION_FAILED`]: reset,
  };
}

/**
 * Merging into one object loses nothing, since the vendor's name keeps the keys of the groups
 * apart.
 */
const integrationRows: Rows<Organization[]> = Object.assign(
  {},
  ...Object.entries(statusFieldsByVendor).map(([vendor, statusFields]) => getIntegrationRows(vendor, statusFields)),
);

function changeAltCurrencies(
  organizations: Organization[],
  altCurrency: AltCurrency | undefined,
  change: (held: AltCurrency[], altCurrency: AltCurrency) => AltCurrency[],
) {
  if (!altCurrency) return organizations;
  // The currency itself says which location it belongs to. A location that has had none starts
  // from an empty list, so the first one can be added like the rest.
  return patchInPlace(organizations, altCurrency.organizationRef, ({ altCurrencies = [] }) => ({
    altCurrencies: change(altCurrencies, altCurrency),
  }));
}

/** People see the network's locations before they sign in. */
const locations = entitySlice<{ organizations: Organization[] }>(
  'organizations',
  {
    // Locations missing from this answer are dropped, unlike with the answers about a single one
    // below.
    FETCH_ORGANIZATIONS_GET_SUCCESS: (organizations, { payload }) => replaceAll(organizations, payload.organizations),
    FETCH_ORGANIZATION_CREATE_SUCCESS: (organizations, { payload }) =>
      addOrReplace(organizations, payload.organization),
    FETCH_ORGANIZATION_GET_SUCCESS: (organizations, { payload }) => addOrReplace(organizations, payload.organization),
    FETCH_ORGANIZATION_UPDATE_SUCCESS: (organizations, { meta, payload }) =>
      addOrReplaceInPlace(organizations, payload.organization, meta.organizationId),
    FETCH_ORGANIZATION_DELETE_SUCCESS: (organizations, { meta }) => removeById(organizations, meta.organizationId),
    ORGANIZATION_REMOVE: (organizations, { meta }) => removeById(organizations, meta.organizationId),

    FETCH_ALT_CURRENCY_CREATE_SUCCESS: (organizations, { payload }) =>
      changeAltCurrencies(organizations, payload.altCurrency, addOrReplace),
    FETCH_ALT_CURRENCY_UPDATE_SUCCESS: (organizations, { payload }) =>
      changeAltCurrencies(organizations, payload.altCurrency, replaceInPlace),
    // The answer to a deletion isn't read: the currency, and with it the location, comes from the
    // `meta` of the action.
    FETCH_ALT_CURRENCY_DELETE_SUCCESS: (organizations, { meta }) =>
      changeAltCurrencies(organizations, meta.altCurrency, (held, { id }) => removeById(held, id)),

    ...integrationRows,
  },
  { isShared: true },
);

const whoChanges = [...sessionEndTypes, SIGN_IN];

/**
 * The service tells the Wi-Fi's password to members alone: it goes with them, also when it comes after they have left,
 * and that there is none for a visitor says nothing to whoever signs in.
 */
export function organizationsReducers(state: ReturnType<typeof locations> | undefined, action: UnknownAction) {
  // The slice has to run before the password is cleared, or one that arrives in this very action
  // would remain in the state.
  const next = locations(state, action);
  if (!action.isOutdated && !whoChanges.includes(action.type)) return next;
  // Null or an empty text counts as told as well, so a visitor's "there is none" is also reset to
  // unknown.
  const isTold = ({ wifiPassword }: Organization) => wifiPassword !== undefined;
  const organizations = patchWhere(next.organizations, isTold, { wifiPassword: undefined });
  // If no location had anything to clear, the slice's own state object is returned, which spares
  // subscribers a change that isn't one.
  return organizations === next.organizations ? next : { organizations };
}
