import type { ReactNode } from 'react';
import { IndentRow } from '../base/IndentRow';

/** A full-width row with its content in the middle. */
export function CenterRowWrapper({ children }: { children?: ReactNode }) {
  return <IndentRow isCentered>{children}</IndentRow>;
}
