import { useEffect } from 'react';
import { onSavedElsewhere } from '@/platform/storage';
import { FETCH_FAILURE_UNAUTHORIZED, toTypedError } from '@/store/errors';
import { getStorageKey } from '@/store/persistence';
import { type Thunk, useAppDispatch } from '@/store/store';
import { fetchSessionUpdate, fetchSettingsGet } from './requests';
import { openWelcomeIfNeeded } from './welcome/welcome';

/**
 * Finds out who is signed in, asks them for what they still owe, and tells the service which version and language they
 * use. Offline, what was saved stays as it is.
 */
export const keepSessionUp: Thunk<Promise<void>> = async (dispatch, getState) => {
  const settings = await dispatch(fetchSettingsGet()).catch((error) => {
    const isUnanswered = toTypedError(error).type !== FETCH_FAILURE_UNAUTHORIZED;
    dispatch({ type: 'SETTINGS_ASKED', isUnanswered });
  });
  if (!settings) return;
  openWelcomeIfNeeded(settings);
  fetchSessionUpdate({ locale: getState().intlReducers.locale }).catch(() => undefined);
};

/** At each start of the app. A sign-in or sign-out in another window counts here too. */
export function useSessionUpkeep() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(keepSessionUp), [dispatch]);
  useEffect(
    () =>
      onSavedElsewhere(
        getStorageKey('settingsReducers'),
        () => void dispatch(fetchSettingsGet()).catch(() => undefined),
      ),
    [dispatch],
  );
}
