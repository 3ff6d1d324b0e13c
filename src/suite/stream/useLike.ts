import { useEffect, useRef, useState } from 'react';
import { useScreen } from '@/navigation/useScreen';
import { triggerHapticFeedback } from '@/platform/haptics';
import { useAppSelector } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';
import type { ActivityReaction } from './types';

/** A burst of taps is told to the service once. */
const WAIT_MSEC = 200;

interface Likable {
  add: () => Promise<unknown>;
  count: number;
  /** The signed-in person's own likes, the newest first. */
  own: readonly ActivityReaction[];
  remove: (own: ActivityReaction) => Promise<unknown>;
}

/** A like shows at once, and is taken back when the service doesn't take it. */
export function useLike(likable: Likable) {
  const { openModal } = useScreen();
  const isSignedIn = useAppSelector(getIsSignedIn);
  // What the person has chosen, until the service has been told.
  const [wanted, setWanted] = useState<boolean>();
  const isSending = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(likable);
  useEffect(() => {
    latest.current = likable;
  });

  const wasLiked = likable.own.length > 0;
  const isLiked = wanted ?? wasLiked;

  const send = async (isWanted: boolean) => {
    const { add, own, remove } = latest.current;
    const like = own.at(-1);
    if (isWanted !== Boolean(like)) {
      isSending.current = true;
      await (like ? remove(like) : add()).catch(() => undefined);
      isSending.current = false;
    }
    setWanted(undefined);
  };

  const toggle = () => {
    if (!isSignedIn) return openModal('ModalAuthPopup');
    if (isSending.current) return;
    triggerHapticFeedback();
    setWanted(!isLiked);
    clearTimeout(timer.current);
    // Goes on when the screen is left or the row is scrolled away.
    timer.current = setTimeout(() => send(!isLiked), WAIT_MSEC);
  };

  return { count: likable.count + Number(isLiked) - Number(wasLiked), isLiked, toggle };
}
