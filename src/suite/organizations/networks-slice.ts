/*
 * Keeps the networks that the app knows and, on each, the state of its Twilio account. Answers
 * that carry a network add or replace it. Twilio's actions carry just an account or nothing at
 * all, so they patch one status field on the network that `meta` names.
 */
import { addOrReplace, patchInPlace, removeById, replaceAll, replaceInPlace } from '@/store/merge';
import { entitySlice } from '@/store/slices/entity-slice';
import type { IntegrationConnectionStatus } from '@/suite/integrations/types';
import type { Network } from './types';

/**
 * An answer without an account or status says nothing about the connection, so the list is
 * returned unchanged and the last known status stands.
 */
const setTwilioStatus = (networks: Network[], networkId: string, status: IntegrationConnectionStatus | undefined) =>
  status ? patchInPlace(networks, networkId, { twilioConnectionStatus: status }) : networks;

const notConnected = 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED';

/** People see the network before they sign in. One that is being deleted stays, with the date of its deletion. */
export const networksReducers = entitySlice<{ networks: Network[] }>(
  'networks',
  {
    // This answer is the full list, so networks that it doesn't name are dropped.
    FETCH_ORGANIZATIONS_GET_SUCCESS: (networks, { payload }) => replaceAll(networks, payload.networks),
    FETCH_ORGANIZATION_GET_SUCCESS: (networks, { payload }) => addOrReplace(networks, payload.network),
    FETCH_NETWORK_GET_SUCCESS: (networks, { payload }) => addOrReplace(networks, payload.network),
    // An answer with the network replaces the held one; without it the network is removed by the
    // id from `meta`.
    FETCH_NETWORK_DELETE_SUCCESS: (networks, { meta, payload }) =>
      payload?.network ? addOrReplace(networks, payload.network) : removeById(networks, meta.networkId),
    FETCH_NETWORK_UPDATE_SUCCESS: (networks, { meta, payload }) =>
      replaceInPlace(networks, payload.network, meta.networkId),

    FETCH_INTEGRATIONS_TWILIO_ACCOUNT_CONNECT_SUCCESS: (networks, { meta, payload }) =>
      setTwilioStatus(networks, meta.networkId, payload.account?.connectionStatus),
    FETCH_INTEGRATIONS_TWILIO_ACCOUNT_GET_SUCCESS: (networks, { meta, payload }) =>
      setTwilioStatus(networks, meta.networkId, payload.account?.connectionStatus),
    FETCH_INTEGRATIONS_TWILIO_ACCOUNT_UPDATE_SUCCESS: (networks, { meta, payload }) =>
      setTwilioStatus(networks, meta.networkId, payload.account?.connectionStatus),
    FETCH_INTEGRATIONS_TWILIO_ACCOUNT_DELETE_SUCCESS: (networks, { meta }) =>
      setTwilioStatus(networks, meta.networkId, notConnected),
    // A failed integration is recorded just like a deleted account.
    TWILIO_INTEGRATION_FAILED: (networks, { meta }) => setTwilioStatus(networks, meta.networkId, notConnected),
  },
  { isShared: true },
);
