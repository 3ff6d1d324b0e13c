import type { Fetched } from '@/store/actions';
import type { VisibilityType } from '@/suite/organizations/types';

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

/** Whose account it is: a location's, or the whole network's. */
export type AccountScope = OfNetwork | OfOrganization;

/** What opens the form that connects a location's account. */
export interface ConnectProps<Account> {
  onDone: OnDone<Account>;
  organizationId: string;
}

/** Takes the account; somebody who has closed the form meanwhile wants nothing that follows it. */
export type OnDone<Account> = (account: Account, isClosed?: boolean) => void;

/** What opens the form that changes it. */
export interface UpdateProps<Account> extends ConnectProps<Account> {
  account: Account;
}

type VendorWithLogin = 'EZEEP' | 'GOOGLE' | 'KISI' | 'MAILCHIMP' | 'SALTOKS' | 'STRIPE';
type VendorWithKeys = 'FLOW' | 'IRONWIFI' | 'KAKAOPAY' | 'PAYBOX' | 'PROXY' | 'WAYFORPAY';

/** As the service's paths name them. */
export type VendorKey = Lowercase<VendorWithKeys | VendorWithLogin | 'TWILIO'>;

type AnswerOf<Vendor extends string> = `FETCH_INTEGRATIONS_${Vendor}_SUCCESS`;

/** What answers with the account of a location. */
type LocationAnswerType = Exclude<
  AnswerOf<
    | `${VendorWithLogin}_${'ACCOUNT_GET' | 'ACCOUNT_UPDATE' | 'AUTH_LOGIN'}`
    | `${VendorWithKeys}_ACCOUNT_${'CONNECT' | 'GET' | 'UPDATE'}`
  >,
  'FETCH_INTEGRATIONS_IRONWIFI_ACCOUNT_UPDATE_SUCCESS'
>;
type NetworkAnswerType = AnswerOf<`TWILIO_ACCOUNT_${'CONNECT' | 'GET' | 'UPDATE'}`>;
export type AccountAnswerType = LocationAnswerType | NetworkAnswerType;

type LocationEndType = AnswerOf<`${VendorWithLogin}_AUTH_LOGOUT` | `${VendorWithKeys}_ACCOUNT_DELETE`>;
type NetworkEndType = AnswerOf<'TWILIO_ACCOUNT_DELETE'>;
export type AccountEndType = LocationEndType | NetworkEndType;

/** The vendor says that the account no longer works. */
type LocationFailedType =
  `${'GOOGLE' | 'IRONWIFI' | 'KISI' | 'MAILCHIMP' | 'PROXY' | 'SALTOKS' | 'STRIPE'}_INTEGRATION_FAILED`;
type NetworkFailedType = 'TWILIO_INTEGRATION_FAILED';
export type AccountFailedType = LocationFailedType | NetworkFailedType;

interface OfOrganization {
  organizationId: string;
}

interface OfNetwork {
  networkId: string;
}

interface Answer {
  account: IntegrationAccount;
}

type AccountActions = { [Type in LocationAnswerType]: Fetched<OfOrganization, Answer> } & {
  [Type in LocationEndType]: Fetched<OfOrganization>;
} & { [Type in LocationFailedType]: { meta: OfOrganization } } & {
  [Type in NetworkAnswerType]: Fetched<OfNetwork, Answer>;
} & { [Type in NetworkEndType]: Fetched<OfNetwork> } & { [Type in NetworkFailedType]: { meta: OfNetwork } };

export interface IntegrationActions extends AccountActions {
  FETCH_INTEGRATIONS_MAILCHIMP_LIST_GET_SUCCESS: Fetched<undefined, { lists: { id: string; name: string }[] }>;
}
