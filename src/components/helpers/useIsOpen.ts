import { useEffect, useRef } from 'react';

/** Whether the screen is still there, for what comes back to it after a while. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
