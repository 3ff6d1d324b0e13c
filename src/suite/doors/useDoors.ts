import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { getLocationPermission } from '@/components/feedback/getLocationPermission';
import { useAction } from '@/components/helpers/useAction';
import { useErrorAlert } from '@/components/helpers/useErrorAlert';
import { useIsInView } from '@/navigation/useScreen';
import { getPosition } from '@/platform/location';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { convertFromSecToMsec } from '@/utils/units';
import { fetchAccessKisiLocksGet, fetchAccessKisiLockUnlock } from './requests';
import { getKisiLocksByOrganizationId } from './selectors';
import type { KisiLock } from './types';

const LOOK_AGAIN_MSEC = convertFromSecToMsec(8);

/** Doors fall shut by themselves, and nobody tells the app: it asks for as long as one stands open, or nobody knows. */
function useClosing(look: () => Promise<unknown>, isAnyOpen: boolean, onUnseen: () => void) {
  const isWatching = useIsInView() && isAnyOpen;
  const lookAgain = useEffectEvent(() => void look().catch(onUnseen));
  useEffect(() => {
    if (!isWatching) return undefined;
    const timer = setInterval(lookAgain, LOOK_AGAIN_MSEC);
    return () => clearInterval(timer);
  }, [isWatching]);
}

/** The doors of a location: whether they are open, and how to open them. */
export function useDoors(organizationId: string) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const alertError = useErrorAlert();
  const locks = useAppSelector((state) => getKisiLocksByOrganizationId(state, organizationId));

  const opened = useRef<KisiLock['id'][]>([]);
  const look = async () => {
    const countBefore = opened.current.length;
    await dispatch(fetchAccessKisiLocksGet({ organizationId }));
    // The answer may come from before these were opened.
    for (const lockId of opened.current.slice(countBefore)) {
      dispatch({ type: 'FETCH_ACCESS_KISI_LOCK_UNLOCK_SUCCESS', meta: { lockId }, payload: undefined });
    }
  };
  const forget = () => void dispatch({ type: 'KISI_LOCKS_UNSEEN', organizationId });
  const loadLocks = () =>
    look().catch((error) => {
      forget();
      alertError(error);
      throw error;
    });
  const loading = useRequest(loadLocks, { organizationId });
  const isAnyOpen = locks.some(({ isUnlocked, isUnseen }) => isUnlocked || isUnseen);
  useClosing(look, isAnyOpen, forget);

  // A door is asked to open also when nobody knows where the person is: the service decides.
  const findPosition = () =>
    getLocationPermission({ intl, isPrecise: true })
      .then((isGranted) => (isGranted ? getPosition() : undefined))
      .catch(() => undefined);

  const unlocking = useAction(
    async ({ geofenceRestrictionEnabled, id, organizationRef }: KisiLock) => {
      const position = geofenceRestrictionEnabled ? await findPosition() : undefined;
      await dispatch(fetchAccessKisiLockUnlock({ ...position, lockId: id, organizationRef }));
      opened.current.push(id);
    },
    { key: ({ id }) => String(id) },
  );
  return { loading, locks, unlocking };
}
