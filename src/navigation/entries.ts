import { v1 as createId } from 'uuid';
import type { ScreenName } from './table';

/** A screen that is open, or that the browser's "forward" can bring back. */
export interface Entry {
  id: string;
  name: ScreenName;
  /** Whose tap opened it. */
  openerId?: string;
  props: Record<string, unknown>;
}

/**
 * The navigation state holds ids only, because it must stay plain data.
 * What stands behind them is here, so properties can be functions and records.
 */
const entries = new Map<string, Entry>();
const listeners = new Set<() => void>();

export function addEntry(entry: Omit<Entry, 'id'>): string {
  const id = createId();
  entries.set(id, { ...entry, id });
  return id;
}

export const getEntry = (id: string) => entries.get(id);

export const removeEntry = (id: string) => entries.delete(id);

export function updateProps(id: string, props: Record<string, unknown>) {
  const entry = entries.get(id);
  if (!entry) return;
  entries.set(id, { ...entry, props: { ...entry.props, ...props } });
  for (const listener of listeners) listener();
}

export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
