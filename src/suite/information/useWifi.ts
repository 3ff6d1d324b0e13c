import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { alertError } from '@/components/feedback/alerts';
import { getLocationPermission } from '@/components/feedback/getLocationPermission';
import { useAction } from '@/components/helpers/useAction';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import { hasLocationPermission } from '@/platform/location';
import { getCurrentNetwork, joinNetwork } from '@/platform/wifi';
import { TypedError } from '@/store/errors';
import { useTrackEvent } from '@/store/useUsageEvents';
import type { Organization } from '@/suite/organizations/types';

const readJoinedName = async () => ((await hasLocationPermission()) ? getCurrentNetwork() : undefined);

/**
 * The network that the device is on, and joining another. The system ties both to the location permission: only a tap
 * asks for it, so that nobody who refuses is asked again by the page itself.
 */
export function useWifi({ id: organizationId, networkRef: networkId }: Organization) {
  const intl = useIntl();
  const track = useTrackEvent();
  const alertFailure = useErrorAlert();
  const [joinedName, setJoinedName] = useState<string>();

  const look = () =>
    readJoinedName().then(
      (name) => name !== undefined && setJoinedName(name),
      // The device is on none. Any other failure, such as a missing permission, says nothing about it.
      ({ code }: { code?: string }) => code === 'couldNotDetectSSID' && setJoinedName(undefined),
    );
  const lookAtOpening = useEffectEvent(look);
  useEffect(() => void lookAtOpening(), []);

  const trackJoin = (step: string) =>
    track(`AMPLITUDE_EVENT_INFORMATION_WIFI_JOIN_${step}`, { networkId, organizationId });

  const join = useAction(
    async (name: string, fetchPassword?: () => Promise<string | null | undefined>) => {
      trackJoin('BUTTON_PRESSED');
      const password = await fetchPassword?.();
      if (!(await getLocationPermission({ intl }))) throw new Error('The location permission was refused.');
      await joinNetwork(name, password || undefined);
      trackJoin('SUCCESS');
      setJoinedName(name);
    },
    {
      onError: (error) => {
        trackJoin('FAILURE');
        if (error instanceof TypedError) return alertFailure(error);
        // iOS tells by itself why a network can't be joined; only the system's own errors have a code.
        const { code, message } = error as { code?: string; message?: string };
        if (Platform.OS !== 'android' || !code || !message) return;
        alertError({ text: message, title: intl.formatMessage({ id: 'alert-error-title', defaultMessage: 'Error' }) });
      },
    },
  );

  return { isJoining: join.isRunning, join: join.run, joinedName, look };
}
