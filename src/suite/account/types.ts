import type { Fetched } from '../../store/actions';
import type { SIGN_IN } from '../../store/session';
import type { LocaleKey } from '../../utils/locales';
import type { Membership, VisibilityType } from '../organizations/types';

export type ProfileInBookingsVisibility =
  | 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH_MANAGERS'
  | 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_COMPANY'
  | 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_BRANCH'
  | 'USER_PROFILE_IN_BOOKINGS_VISIBILITY_NETWORK';

/** A person, as everybody who may see them gets them. */
export interface User {
  about?: string | null;
  bookingTitleVisibilityType?: VisibilityType | null;
  createDate?: string;
  /** Set once the account is deleted. */
  deleteDate?: string | null;
  email?: string | null;
  emailVisibilityType?: VisibilityType | null;
  id: string;
  name?: string | null;
  phoneNumber?: string | null;
  phoneNumberVisibilityType?: VisibilityType | null;
  photoKey?: string | null;
  photoUrl?: string | null;
  profileInBookingsVisibility?: ProfileInBookingsVisibility | null;
  surname?: string | null;
  /** Opens the person's former talks with the service's support. */
  userRef?: string | null;
}

/** The signed-in person's own settings. */
export interface UserSettings {
  calendarCode?: string;
  email?: string;
  hasProductSettingsEditPermission?: boolean;
  hasProductUpdateCreatePermission?: boolean;
  locale?: LocaleKey;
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
  FETCH_SETTINGS_GET_SUCCESS: Fetched<void, UserSettings & { user?: User }>;
  FETCH_SETTINGS_PRIVACY_CONSENT_SUCCESS: Fetched<void, { privacyConsentDate: string }>;
  FETCH_SETTINGS_TERMS_CONSENT_SUCCESS: Fetched<void, { termsConsentDate: string }>;
  FETCH_SETTINGS_UPDATE_SUCCESS: Fetched<{ locale: LocaleKey }>;
  FETCH_USER_DELETE_SUCCESS: Fetched<{ userRef: string }>;
  FETCH_USER_GET_SUCCESS: Fetched<{ userRef: string }, { memberships?: Membership[]; user: User }>;
  FETCH_USER_UPDATE_SUCCESS: Fetched<{ userRef: string }, { user: User }>;
  USER_REMOVE: { meta: { userRef: string } };
}
