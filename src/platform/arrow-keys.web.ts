import type { KeyboardEvent } from 'react';

/** The properties of a box in which these keys go so many stops on or back. */
export const movedByKeys = (steps: Record<string, number>): object => ({
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    const stops = [...event.currentTarget.querySelectorAll<HTMLElement>('[tabindex]:not([aria-disabled="true"])')];
    stops[stops.indexOf(event.target as HTMLElement) + step]?.focus();
  },
});
