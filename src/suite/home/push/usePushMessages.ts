/*
 * Connects push messages to the store and the navigation. While somebody is signed in, an effect
 * listens for messages and taps and saves the device's token. Messages and taps both pass through
 * `readPush`, which lets only known types on.
 */
import { useEffect, useEffectEvent } from 'react';
import { openRoute } from '@/navigation/stacks';
import { displayMode } from '@/platform/display-mode';
import { ignoreTaps, type PushData, startPush } from '@/platform/push';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTrackEvent } from '@/store/useUsageEvents';
import { fetchSessionDeviceTokenSave } from '@/suite/account/requests';
import { fetchNotificationsGet } from '@/suite/notifications/requests';
import { getNetworkId } from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import { readPush } from './read-push';

const ignoreFailure = () => undefined;

/** Follows the push messages of whoever is signed in, and opens the pages of those that are tapped. */
export function usePushMessages() {
  const dispatch = useAppDispatch();
  const track = useTrackEvent();
  const networkRef = useAppSelector(getNetworkId);
  const userRef = useAppSelector(getUserRef);

  // As an effect event it sees the current `networkRef` without being a dependency that would
  // restart the listening.
  const onMessage = useEffectEvent((data: PushData) => {
    const push = readPush(data);
    if (!push) return;
    dispatch(push.action);
    if (push.isCounted) dispatch(fetchNotificationsGet({ networkRef })).catch(ignoreFailure);
  });
  const onTap = useEffectEvent((data: PushData) => {
    if (displayMode.get()) return;
    // A message that `readPush` refuses leaves all three undefined, so nothing is tracked or
    // opened.
    const { action, route, tapEvent } = readPush(data) ?? {};
    if (tapEvent) track(tapEvent, { organizationId: action?.organizationId });
    if (route) openRoute(route);
  });

  useEffect(() => {
    // What either call returns is the effect's cleanup, so a change of person ends the old
    // listening before the new one starts.
    if (!userRef) return ignoreTaps();
    return startPush({
      onMessage: (data) => onMessage(data),
      onTap: (data) => onTap(data),
      onToken: (deviceToken, firebaseProjectId) => {
        fetchSessionDeviceTokenSave({ deviceToken, firebaseProjectId }).catch(ignoreFailure);
      },
    });
  }, [userRef]);
}
