import type { Fetched } from '../../store/actions';
import type { VisibilityType } from '../organizations/types';

export type IntegrationConnectionStatus =
  | 'INTEGRATION_CONNECTION_STATUS_CONNECTED'
  | 'INTEGRATION_CONNECTION_STATUS_INCOMPLETE'
  | 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED';

export type IntegrationSyncStatus =
  | 'INTEGRATION_SYNC_STATUS_DISABLED'
  | 'INTEGRATION_SYNC_STATUS_ERROR'
  | 'INTEGRATION_SYNC_STATUS_PENDING'
  | 'INTEGRATION_SYNC_STATUS_SUCCESS';

/** An account that a location or the network holds with an outside service. The rest of it is the service's own. */
export interface IntegrationAccount {
  [field: string]: unknown;
  connectionStatus: IntegrationConnectionStatus;
  kisiAccessVisibilityType?: VisibilityType;
  syncStatus?: IntegrationSyncStatus;
}

type VendorWithLogin = 'EZEEP' | 'GOOGLE' | 'KISI' | 'MAILCHIMP' | 'SALTOKS' | 'STRIPE';
type VendorWithKeys = 'FLOW' | 'IRONWIFI' | 'KAKAOPAY' | 'PAYBOX' | 'PROXY' | 'WAYFORPAY';
type AnswerOf<Vendor extends string> = `FETCH_INTEGRATIONS_${Vendor}_SUCCESS`;

/** What answers with the account of a location. */
export type AccountAnswerType = Exclude<
  AnswerOf<
    | `${VendorWithLogin}_${'ACCOUNT_GET' | 'ACCOUNT_UPDATE' | 'AUTH_LOGIN'}`
    | `${VendorWithKeys}_ACCOUNT_${'CONNECT' | 'GET' | 'UPDATE'}`
  >,
  'FETCH_INTEGRATIONS_IRONWIFI_ACCOUNT_UPDATE_SUCCESS'
>;

type AccountEndType = AnswerOf<`${VendorWithLogin}_AUTH_LOGOUT` | `${VendorWithKeys}_ACCOUNT_DELETE`>;

/** The vendor says that the account no longer works. */
type AccountFailedType =
  `${'GOOGLE' | 'IRONWIFI' | 'KISI' | 'MAILCHIMP' | 'PROXY' | 'SALTOKS' | 'STRIPE'}_INTEGRATION_FAILED`;

interface OfOrganization {
  organizationId: string;
}

type AccountActions = { [Type in AccountAnswerType]: Fetched<OfOrganization, { account: IntegrationAccount }> } & {
  [Type in AccountEndType]: Fetched<OfOrganization>;
} & { [Type in AccountFailedType]: { meta: OfOrganization } };

export interface IntegrationActions extends AccountActions {
  FETCH_INTEGRATIONS_MAILCHIMP_LIST_GET_SUCCESS: Fetched<OfOrganization, { lists: { id: string; name: string }[] }>;
  FETCH_INTEGRATIONS_TWILIO_ACCOUNT_CONNECT_SUCCESS: Fetched<{ networkId: string }, { account: IntegrationAccount }>;
  FETCH_INTEGRATIONS_TWILIO_ACCOUNT_DELETE_SUCCESS: Fetched<{ networkId: string }>;
  FETCH_INTEGRATIONS_TWILIO_ACCOUNT_GET_SUCCESS: Fetched<{ networkId: string }, { account: IntegrationAccount }>;
  FETCH_INTEGRATIONS_TWILIO_ACCOUNT_UPDATE_SUCCESS: Fetched<{ networkId: string }, { account: IntegrationAccount }>;
  TWILIO_INTEGRATION_FAILED: { meta: { networkId: string } };
}
