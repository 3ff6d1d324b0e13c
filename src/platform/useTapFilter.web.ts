import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { isForFormer } from './double-taps';

let isDropped = false;

function drop(event: MouseEvent) {
  event.preventDefault();
  event.stopPropagation();
}

/** Already this would take the focus from the first field of a form that has just opened. */
function onMouseDown(event: MouseEvent) {
  isDropped = isForFormer({ x: event.clientX, y: event.clientY });
  if (isDropped) drop(event);
}

function onClick(event: MouseEvent) {
  // Keys and screen readers press without a place.
  if (isDropped && event.detail > 0) drop(event);
}

/** Nothing that was dropped comes as far as a press. */
export const isPressDropped = () => false;

export function useTapFilter(): ViewProps {
  useEffect(() => {
    window.addEventListener('mousedown', onMouseDown, true);
    window.addEventListener('click', onClick, true);
    return () => {
      window.removeEventListener('mousedown', onMouseDown, true);
      window.removeEventListener('click', onClick, true);
    };
  }, []);
  return {};
}
