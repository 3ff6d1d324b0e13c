import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { isForFormer } from './double-taps';

function onClick(event: MouseEvent) {
  const { clientX: x, clientY: y, detail } = event;
  // Keys and screen readers press without a place.
  if (detail === 0 || !isForFormer({ x, y })) return;
  event.preventDefault();
  event.stopPropagation();
}

export function useTapFilter(): ViewProps {
  useEffect(() => {
    window.addEventListener('click', onClick, true);
    return () => window.removeEventListener('click', onClick, true);
  }, []);
  return {};
}
