import { type ComponentType, createContext, type ReactNode } from 'react';
import type { GuardName, PageRow } from './types';

export interface GuardProps {
  children: ReactNode;
  /** What the guarded screen was opened with. */
  props: Record<string, unknown>;
  /** Its row in the table, which says who may open it. */
  row: PageRow;
}

/** What the app puts around every screen; navigation knows none of it. */
export interface Surroundings {
  Boundary: ComponentType<{ children: ReactNode }>;
  guards: Record<Exclude<GuardName, 'none'>, ComponentType<GuardProps>>;
}

export const SurroundingsContext = createContext<Surroundings | undefined>(undefined);
