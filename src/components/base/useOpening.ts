import { useEffect, useEffectEvent, useState } from 'react';
import type { ItemsRequest } from '@/store/useRequest';

/** Opens a picker: at once, or when the items that it offers have arrived. */
export function useOpening(open: () => void, request: ItemsRequest | undefined) {
  const [isAwaited, setIsAwaited] = useState(false);
  const isReady = !request?.ask || request.answer !== undefined;
  const openNow = useEffectEvent(open);
  useEffect(() => {
    if (!isAwaited || !isReady) return;
    setIsAwaited(false);
    openNow();
  }, [isAwaited, isReady]);
  return () => {
    if (isReady) {
      open();
    } else {
      setIsAwaited(true);
      request?.ask?.();
    }
  };
}
