import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useAppeared } from '@/navigation/useScreen';
import { type TypedError, toTypedError } from '@/store/errors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { keepSessionUp } from '@/suite/account/useSessionUpkeep';
import { fetchNotificationsGet } from '@/suite/notifications/requests';
import { fetchOrganizationsGet } from '@/suite/organizations/requests';
import { getNetworkId } from '@/suite/organizations/selectors';
import { getUserRef } from '@/suite/people/selectors';
import { fetchWidgetItemsGet } from './requests';

/** The end of a sign-in, the page's appearance and the app's return to the foreground may all come at once. */
const REFRESH_INTERVAL_MSEC = 1000;

interface Outcome {
  error?: TypedError;
  /** Who had asked. */
  userRef?: string;
}

/**
 * Keeps the home page's locations, notifications and cards fresh: one round of requests, however many reasons there are
 * for it. Nobody waits for the answers while there is something to show.
 */
export function useHomeRefresh() {
  const dispatch = useAppDispatch();
  const networkRef = useAppSelector(getNetworkId);
  const userRef = useAppSelector(getUserRef);
  const isUnanswered = useAppSelector(({ settingsReducers }) => settingsReducers.isUnanswered);
  const [outcome, setOutcome] = useState<Outcome>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const latest = useRef<Promise<void>>(undefined);
  const startedAt = useRef(0);

  const loadLocations = () => {
    // Somebody may be signed in all the same.
    if (isUnanswered) void dispatch(keepSessionUp);
    const request = dispatch(fetchOrganizationsGet({ networkRef, userRef }))
      .then(() => undefined, toTypedError)
      .then((error) => {
        // It may have been asked again, or somebody else may have signed in and asked for themselves.
        if (latest.current === request) setOutcome({ error, userRef });
      });
    latest.current = request;
    return request;
  };

  const loadRest = () => {
    if (!userRef) return;
    const ignoreFailure = () => undefined;
    dispatch(fetchNotificationsGet({ networkRef })).catch(ignoreFailure);
    dispatch(fetchWidgetItemsGet({ networkRef })).catch(ignoreFailure);
  };

  const loadAll = useEffectEvent(() => {
    startedAt.current = Date.now();
    void loadLocations();
    loadRest();
  });
  const loadAllAgain = useEffectEvent(() => {
    // However long one of the requests hangs, it holds up no other.
    if (Date.now() - startedAt.current > REFRESH_INTERVAL_MSEC) loadAll();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: everybody sees other locations.
  useEffect(() => loadAll(), [userRef]);
  useAppeared(() => loadAllAgain());
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && loadAllAgain());
    return () => subscription.remove();
  }, []);

  /** What the person asks for by hand: the locations alone, unless the others have failed with them. */
  const refresh = async () => {
    if (isRefreshing) return;
    setIsRefreshing(true);
    if (outcome?.error) loadRest();
    await loadLocations();
    setIsRefreshing(false);
  };

  const isAnswered = outcome !== undefined && outcome.userRef === userRef;
  return { error: isAnswered ? outcome.error : undefined, isLoading: !isAnswered, isRefreshing, refresh };
}
