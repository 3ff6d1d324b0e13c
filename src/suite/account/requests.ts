import { getModel, getPlatform, getPlatformVersion, getVersion } from '@/platform/device';
import { dispatching, plain } from '@/store/request';
import { updating } from '@/store/updating';
import type { PaymentMethod } from '@/suite/payments/types';
import type { User } from '@/suite/people/types';
import { isSameEmail } from '@/utils/checks';
import { getLocaleSupported } from '@/utils/locales';
import type { UserSettings } from './types';

interface CodeRequest {
  email: string;
  networkId?: string;
}

/** With the code that was sent to the address, or with the hash of a link. */
type SignIn = CodeRequest & { locale: string } & ({ code: string } | { hash: string });

/** Declares JSON and sends none, as the service takes a consent. */
const emptyJson = () => undefined;

export const fetchAuthEmailCodeRequest = dispatching('FETCH_AUTH_EMAIL_CODE_REQUEST_SUCCESS', {
  method: 'POST',
  path: '/auth/v1.0/code',
  body: ({ email, networkId }: CodeRequest) => ({ email, networkId }),
  answer: 'ignored',
  isBeforeSignIn: true,
  meta: () => undefined,
});

/** Opens a session. Who signed in is known once the settings have been fetched. */
export const fetchAuthEmailCodeValidateLogin = dispatching('FETCH_AUTH_EMAIL_CODE_VALIDATE_AUTH_SUCCESS', {
  method: 'POST',
  path: '/auth/v1.0/signin',
  body: (signIn: SignIn) => ({
    ...signIn,
    device: getModel(),
    platform: getPlatform(),
    platformVersion: getPlatformVersion(),
    version: getVersion(),
  }),
  answer: 'ignored',
  isBeforeSignIn: true,
  meta: () => undefined,
});

export const fetchAccountLogout = dispatching('FETCH_ACCOUNT_LOGOUT_SUCCESS', {
  path: '/auth/v1.0/signout',
  answer: 'ignored',
});

/** Tells the service which version and language this session runs. */
export const fetchSessionUpdate = plain({
  method: 'PUT',
  path: '/sessions/v1.0',
  isIncidental: true,
  body: ({ locale }: { locale: string }) => ({
    appVersion: getVersion(),
    locale,
    platformVersion: getPlatformVersion(),
  }),
  answer: 'ignored',
});

/** Tells the service where to send this session's push messages. */
export const fetchSessionDeviceTokenSave = plain({
  method: 'PUT',
  path: '/sessions/v1.0/device_token',
  isIncidental: true,
  body: ({ deviceToken, firebaseProjectId }: { deviceToken: string; firebaseProjectId?: string }) => ({
    deviceToken,
    firebaseProjectId,
  }),
  answer: 'ignored',
});

/** Ends the person's sessions on every other device. */
export const fetchSessionSignoutOther = plain({
  method: 'POST',
  path: '/sessions/v1.0/signout/other',
  body: emptyJson,
  answer: 'ignored',
});

export const fetchSettingsGet = dispatching('FETCH_SETTINGS_GET_SUCCESS', {
  path: '/settings/v1.0',
  answer: (settings: UserSettings & { user?: User }) => ({
    ...settings,
    locale: getLocaleSupported(settings.locale),
  }),
});

export const fetchSettingsEmailSendCode = dispatching('FETCH_SETTINGS_EMAIL_SEND_CODE_SUCCESS', {
  method: 'POST',
  path: '/settings/v1.0/email/code',
  body: ({ email, networkId }: CodeRequest) => ({ email, networkId }),
  answer: 'ignored',
  meta: () => undefined,
});

export const fetchSettingsEmailCreate = dispatching('FETCH_SETTINGS_EMAIL_CREATE_SUCCESS', {
  method: 'POST',
  path: '/settings/v1.0/email/verify',
  body: ({ code, email }: { code: string; email: string }) => ({ code, email }),
  meta: () => undefined,
  // A code counts once. Whoever didn't learn that it did would sign in with the old address, to a new account.
  creates: {
    name: 'email',
    isUnique: true,
    subject: ({ email }) => email,
    find:
      ({ email: connected }) =>
      async (dispatch) => {
        const { email } = await dispatch(fetchSettingsGet());
        return email && isSameEmail(email, connected) ? [{ payload: { email } }] : [];
      },
  },
});

export const fetchSettingsPrivacyContsent = dispatching('FETCH_SETTINGS_PRIVACY_CONSENT_SUCCESS', {
  method: 'PUT',
  path: '/settings/v1.0/privacy',
  body: emptyJson,
});

export const fetchSettingsTermsContsent = dispatching('FETCH_SETTINGS_TERMS_CONSENT_SUCCESS', {
  method: 'PUT',
  path: '/settings/v1.0/terms',
  body: emptyJson,
});

/** The former feed of the person's bookings ends with it. */
export const fetchSettingsCalendarCodeUpdate = dispatching('FETCH_SETTINGS_CALENDAR_CODE_UPDATE_SUCCESS', {
  method: 'POST',
  path: '/settings/v1.0/calendar',
});

/** Throws when the service no longer speaks with this version of the app. */
export const fetchSettingsValidateVersionCode = plain({
  path: '/settings/v1.0/versioncodeinfo/:versionCode',
  query: ({ networkId }: { networkId?: string; versionCode: number }) => ({ networkRef: networkId }),
  answer: 'ignored',
});

export const fetchPaymentMethodsGet = plain({
  path: '/settings/v1.0/payment_methods',
  list: 'paymentMethods',
  query: ({ networkRef }: { networkRef?: string }) => ({ networkRef }),
  answer: ({ paymentMethods }: { paymentMethods: PaymentMethod[] }) => paymentMethods,
});

export const fetchUserGet = dispatching('FETCH_USER_GET_SUCCESS', {
  path: '/users/v1.0/:userRef',
  gone: ({ userRef }) => ({ type: 'USER_REMOVE', meta: { userRef } }),
});

/** Takes the whole record: what it lacks is lost. */
const sendUser = dispatching('FETCH_USER_UPDATE_SUCCESS', {
  method: 'PUT',
  path: '/users/v1.1/:userRef',
  body: ({ user }: { user: User }) => ({ user }),
  meta: ({ userRef }) => ({ userRef }),
});

export const fetchUserUpdate = updating('user', fetchUserGet, sendUser);

export const fetchUserDelete = dispatching('FETCH_USER_DELETE_SUCCESS', {
  method: 'DELETE',
  path: '/users/v1.1/:userRef',
  answer: 'ignored',
});
