import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { onSavedElsewhere } from '@/platform/storage';
import { getStorageKey } from '@/store/persistence';
import { useAppDispatch } from '@/store/store';
import { fetchSessionUpdate, fetchSettingsGet } from './requests';
import { openWelcomeIfNeeded } from './welcome/welcome';

/**
 * At each start of the app: finds out who is signed in, asks them for what they still owe, and tells the service which
 * version they use. Offline, what was saved stays as it is. A sign-in or sign-out in another window counts here too.
 */
export function useSessionUpkeep() {
  const { locale } = useIntl();
  const dispatch = useAppDispatch();
  const keepUp = useEffectEvent(async () => {
    const settings = await dispatch(fetchSettingsGet()).catch(() => undefined);
    if (!settings) return;
    openWelcomeIfNeeded(settings);
    fetchSessionUpdate({ locale }).catch(() => undefined);
  });
  useEffect(() => void keepUp(), []);
  useEffect(
    () =>
      onSavedElsewhere(
        getStorageKey('settingsReducers'),
        () => void dispatch(fetchSettingsGet()).catch(() => undefined),
      ),
    [dispatch],
  );
}
