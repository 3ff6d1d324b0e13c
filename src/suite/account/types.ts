/*
 * Types the settings of the signed-in person and the account's actions, keyed by action type. The
 * first argument of `Fetched` carries a `userRef` for the `FETCH_USER_` actions and is void for
 * the others.
 */
import type { Fetched } from '@/store/actions';
import type { SIGN_IN } from '@/store/session';
import type { Membership } from '@/suite/organizations/types';
import type { User } from '@/suite/people/types';
import type { LocaleKey } from '@/utils/locales';

/** The signed-in person's own settings. */
export interface UserSettings {
  calendarCode?: string;
  email?: string;
  hasProductSettingsEditPermission?: boolean;
  hasProductUpdateCreatePermission?: boolean;
  /** Nobody was known to be signed in, and the service hasn't said whether somebody is. */
  isUnanswered?: boolean;
  locale?: LocaleKey;
  /**
   * Null and absent mean the same to `getWelcomeStep`: the consent is still owed.
   */
  privacyConsentDate?: string | null;
  termsConsentDate?: string | null;
  /** Present exactly while somebody is signed in. */
  userRef?: string;
}

export interface AccountActions {
  FETCH_ACCOUNT_LOGOUT_SUCCESS: Fetched<void>;
  FETCH_AUTH_EMAIL_CODE_REQUEST_SUCCESS: Fetched<void>;
  [SIGN_IN]: Fetched<void>;
  FETCH_SETTINGS_CALENDAR_CODE_UPDATE_SUCCESS: Fetched<void, { calendarCode: string }>;
  FETCH_SETTINGS_EMAIL_CREATE_SUCCESS: Fetched<void, { email: string }>;
  FETCH_SETTINGS_EMAIL_SEND_CODE_SUCCESS: Fetched<void>;
  /**
   * Without a `user`, `openWelcomeIfNeeded` opens no welcome, whatever consent is missing.
   */
  FETCH_SETTINGS_GET_SUCCESS: Fetched<void, UserSettings & { user?: User }>;
  FETCH_SETTINGS_PRIVACY_CONSENT_SUCCESS: Fetched<void, { privacyConsentDate: string }>;
  FETCH_SETTINGS_TERMS_CONSENT_SUCCESS: Fetched<void, { termsConsentDate: string }>;
  FETCH_USER_DELETE_SUCCESS: Fetched<{ userRef: string }>;
  FETCH_USER_GET_SUCCESS: Fetched<{ userRef: string }, { memberships?: Membership[]; user: User }>;
  FETCH_USER_UPDATE_SUCCESS: Fetched<{ userRef: string }, { user: User }>;
  /**
   * Dispatched by `keepSessionUp` when the settings can't be fetched: false if the failure was
   * `FETCH_FAILURE_UNAUTHORIZED`, true for any other.
   */
  SETTINGS_ASKED: { isUnanswered: boolean };
  USER_REMOVE: { meta: { userRef: string } };
}
