import { v1 as createId } from 'uuid';
import type { ScreenName } from './table';

export interface Opening {
  /** The browser's address opened it: only the browser knows where the person came from. */
  isFromAddress?: boolean;
  name: ScreenName;
  /** Whose tap opens it, and before that whose tap opened that one. */
  openers?: readonly string[];
  props: Record<string, unknown>;
}

/** A screen that is open, or that the browser's "forward" can bring back. */
export interface Entry extends Opening {
  id: string;
  /** It has done its work, and "forward" brings it back no more. */
  isOver?: boolean;
}

/** What the navigation state holds of a screen. */
export interface RouteParams {
  /** Another value tells the navigation state that the properties have changed. */
  changeCount?: number;
  id: string;
}

/**
 * The navigation state must stay plain data, so what a screen was opened with is here: properties can be functions and
 * records.
 */
const entries = new Map<string, Entry>();

export function addEntry(opening: Opening): RouteParams {
  const id = createId();
  entries.set(id, { ...opening, id });
  return { id };
}

export const getEntry = ({ id }: RouteParams) => entries.get(id);

export const removeEntry = (id: string) => entries.delete(id);

function update(id: string, getChange: (entry: Entry) => Partial<Entry>) {
  const entry = entries.get(id);
  if (entry) entries.set(id, { ...entry, ...getChange(entry) });
}

export const endEntry = (id: string) => update(id, () => ({ isOver: true }));

export const updateProps = (id: string, props: Record<string, unknown>) =>
  update(id, (entry) => ({ props: { ...entry.props, ...props } }));
