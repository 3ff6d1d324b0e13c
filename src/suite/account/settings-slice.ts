/*
 * Keeps the settings of the signed-in person by merging what requests bring into the state held so
 * far. The rows spread the old settings first, so that fields an answer doesn't mention survive.
 */
import { keepEqual } from '@/store/merge';
import { stateSlice } from '@/store/slices/entity-slice';
import type { UserSettings } from './types';

/** The signed-in person's settings: somebody is signed in exactly while it holds a `userRef`. */
export const settingsReducers = stateSlice<UserSettings>('settingsReducers', {
  initialState: {},
  restore: (saved) => saved ?? {},
  rows: {
    // `user` is taken out before the merge: `{ user, userRef: 'leo' }` adds just `userRef` and
    // leaves an `email` as it was.
    FETCH_SETTINGS_GET_SUCCESS: (settings, { payload: { user: _, ...fetched } }) =>
      keepEqual(settings, { ...settings, ...fetched }),
    // Has an effect only before somebody is known: with a `userRef` the same object comes back.
    SETTINGS_ASKED: (settings, { isUnanswered }) =>
      settings.userRef ? settings : keepEqual(settings, { ...settings, isUnanswered }),
    FETCH_SETTINGS_CALENDAR_CODE_UPDATE_SUCCESS: (settings, { payload }) => ({
      ...settings,
      calendarCode: payload.calendarCode,
    }),
    FETCH_SETTINGS_EMAIL_CREATE_SUCCESS: (settings, { payload }) => ({ ...settings, email: payload.email }),
    FETCH_SETTINGS_PRIVACY_CONSENT_SUCCESS: (settings, { payload }) => ({
      ...settings,
      privacyConsentDate: payload.privacyConsentDate,
    }),
    FETCH_SETTINGS_TERMS_CONSENT_SUCCESS: (settings, { payload }) => ({
      ...settings,
      termsConsentDate: payload.termsConsentDate,
    }),
  },
});
