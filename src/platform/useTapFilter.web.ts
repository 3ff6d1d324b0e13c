import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { isForFormer } from './double-taps';

let isDropped = false;

function drop(event: MouseEvent) {
  event.preventDefault();
  event.stopPropagation();
}

/** A disabled button hears nothing of the mouse, yet an impatient tap on it counts as one. */
function onPointerDown({ clientX: x, clientY: y, target }: PointerEvent) {
  if (target instanceof Element && target.closest(':disabled')) isForFormer({ x, y });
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
    window.addEventListener('pointerdown', onPointerDown, true);
    window.addEventListener('mousedown', onMouseDown, true);
    window.addEventListener('click', onClick, true);
    return () => {
      window.removeEventListener('pointerdown', onPointerDown, true);
      window.removeEventListener('mousedown', onMouseDown, true);
      window.removeEventListener('click', onClick, true);
    };
  }, []);
  return {};
}
