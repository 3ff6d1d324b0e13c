import type { ReactNode } from 'react';

/** A browser keeps the focused input in sight by itself. */
export function KeyboardProvider({ children }: { children: ReactNode }) {
  return children;
}
