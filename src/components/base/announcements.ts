import { useLayoutEffect, useState } from 'react';

/** Called by a part that surroundings have to know of; what it answers is called when the part goes. */
export type Announce = () => () => void;

/** Whether any part is there that has announced itself. */
export function useAnnounced(): [isAny: boolean, announce: Announce] {
  const [count, setCount] = useState(0);
  const [announce] = useState(() => () => {
    setCount((former) => former + 1);
    return () => setCount((former) => former - 1);
  });
  return [count > 0, announce];
}

/** Before anything is painted, so that nobody sees the surroundings change. */
export const useAnnouncement = (announce: Announce | undefined) => useLayoutEffect(() => announce?.(), [announce]);
