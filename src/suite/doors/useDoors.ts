import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { getLocationPermission } from '../../components/feedback/getLocationPermission';
import { useAction } from '../../components/helpers/useAction';
import { useErrorAlert } from '../../components/helpers/useErrorAlert';
import { useIsInView } from '../../navigation/useScreen';
import { getPosition } from '../../platform/location';
import { useAppDispatch, useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { convertFromSecToMsec } from '../../utils/units';
import { fetchAccessKisiLocksGet, fetchAccessKisiLockUnlock } from './requests';
import { getKisiLocksByOrganizationId } from './selectors';
import type { KisiLock } from './types';

const LOOK_AGAIN_MSEC = convertFromSecToMsec(8);

/** Doors fall shut by themselves, and nobody tells the app: it asks for as long as one stands open. */
function useClosing(organizationId: string, isAnyOpen: boolean) {
  const dispatch = useAppDispatch();
  const isWatching = useIsInView() && isAnyOpen;
  useEffect(() => {
    if (!isWatching) return undefined;
    const look = () => dispatch(fetchAccessKisiLocksGet({ organizationId })).catch(() => undefined);
    const timer = setInterval(look, LOOK_AGAIN_MSEC);
    return () => clearInterval(timer);
  }, [dispatch, isWatching, organizationId]);
}

/** The doors of a location: whether they are open, and how to open them. */
export function useDoors(organizationId: string) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const alertError = useErrorAlert();
  const locks = useAppSelector((state) => getKisiLocksByOrganizationId(state, organizationId));
  const loadLocks = (args: { organizationId: string }) =>
    dispatch(fetchAccessKisiLocksGet(args)).catch((error) => {
      alertError(error);
      throw error;
    });
  const loading = useRequest(loadLocks, { organizationId });
  const isAnyOpen = locks.some(({ isUnlocked }) => isUnlocked);
  useClosing(organizationId, isAnyOpen);

  // A door is asked to open also when nobody knows where the person is: the service decides.
  const findPosition = () =>
    getLocationPermission({ intl })
      .then((isGranted) => (isGranted ? getPosition() : undefined))
      .catch(() => undefined);

  const unlocking = useAction(
    async ({ geofenceRestrictionEnabled, id, organizationRef }: KisiLock) => {
      const position = geofenceRestrictionEnabled ? await findPosition() : undefined;
      await dispatch(fetchAccessKisiLockUnlock({ ...position, lockId: id, organizationRef }));
    },
    { key: ({ id }) => String(id) },
  );
  return { loading, locks, unlocking };
}
