import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppeared } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import { type Operation, send, useRequestKey } from '@/store/useRequest';
import { convertFromMinToMsec, convertFromSecToMsec } from '@/utils/units';

const REFRESH_MSEC = convertFromSecToMsec(30);
const SHORTEST_BOOKING_MSEC = convertFromMinToMsec(15);

/** Enough for a room that is booked by the quarter of an hour all the time. */
export const getRoomBookingLimitRoom = (rangeMsec: number) =>
  Math.max(25, Math.floor(rangeMsec / SHORTEST_BOOKING_MSEC));

/**
 * Keeps bookings fresh while the page is open: they are asked for whenever it appears, at once when it shows others, and
 * every 30 seconds. A newer request ends the one before; a failed one is left to the next. With `undefined` it waits.
 * Answers how much is known of those that are shown.
 */
export function useLiveBookings<Args extends object>(
  operation: Operation<Args & { signal?: AbortSignal }, unknown>,
  args: Args | undefined,
) {
  const dispatch = useAppDispatch();
  const key = useRequestKey(args);
  const [appearances, setAppearances] = useState(0);
  useAppeared(() => setAppearances((count) => count + 1));

  const [knownKeys, setKnownKeys] = useState<readonly string[]>([]);
  const [failedKey, setFailedKey] = useState<string>();
  const running = useRef<AbortController>(undefined);
  const load = async () => {
    if (!args || !key) return;
    running.current?.abort();
    const request = new AbortController();
    running.current = request;
    await send(dispatch, operation, { ...args, signal: request.signal }).then(
      () => setKnownKeys((known) => [...new Set([...known, key])]),
      () => {
        if (running.current === request) setFailedKey(key);
      },
    );
    if (running.current === request) running.current = undefined;
  };
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!key || !appearances) return undefined;
    void loadNow();
    // On a slow line a day of several pages takes longer: it is let finish.
    const timer = setInterval(() => running.current || loadNow(), REFRESH_MSEC);
    return () => clearInterval(timer);
  }, [appearances, key]);

  return {
    isFailure: failedKey === key,
    isKnown: key !== undefined && knownKeys.includes(key),
    retry: () => {
      setFailedKey(undefined);
      return load();
    },
  };
}
