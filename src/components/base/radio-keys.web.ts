import { type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import { pressedBySpace } from '@/platform/press-keys';

const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowLeft: -1, ArrowRight: 1, ArrowUp: -1 };

/** Those in the smallest surroundings that hold more than one. */
function getGroup(radio: HTMLElement): HTMLElement[] {
  for (let box = radio.parentElement; box; box = box.parentElement) {
    const radios = [...box.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled="true"])')];
    if (radios.length > 1) return radios;
  }
  return [radio];
}

function setTabStop(group: readonly HTMLElement[], stop: HTMLElement | undefined) {
  for (const radio of group) radio.tabIndex = radio === stop ? 0 : -1;
}

/**
 * The properties of a radio button: a group of them is one stop of the Tab key, and the arrow keys go through it. They
 * choose nothing by themselves, as a choice may close the screen.
 */
export function useRadioKeys(isRadio: boolean, isChecked: boolean): object | undefined {
  const ref = useRef<HTMLElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the chosen one is where the Tab key stops.
  useLayoutEffect(() => {
    if (!isRadio || !ref.current) return;
    const group = getGroup(ref.current);
    setTabStop(group, group.find((radio) => radio.getAttribute('aria-checked') === 'true') ?? group[0]);
  }, [isChecked, isRadio]);
  if (!isRadio) return undefined;

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key];
    if (!step) return pressedBySpace?.onKeyDown(event);
    event.preventDefault();
    const group = getGroup(event.currentTarget);
    const next = group.at((group.indexOf(event.currentTarget) + step) % group.length);
    setTabStop(group, next);
    next?.focus();
  };
  return { onKeyDown, ref };
}
