import isEqual from 'fast-deep-equal';
import { getKeys } from '@/utils/keys';

export interface Entity {
  id: number | string;
}

/**
 * Which held records an answer speaks for: those whose fields all have these values, or that pass the test.
 * A scope with a value that isn't given holds no record.
 */
export type Scope<Item> = { [Field in keyof Item]?: Item[Field] | null } | ((item: Item) => boolean);

/** What an answer may lack. Without it every operation leaves the list as it was. */
type Maybe<Value> = Value | null | undefined;

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

function getTest<Item>(scope: Scope<Item>): (item: Item) => boolean {
  if (typeof scope === 'function') return scope;
  const fields = getKeys(scope);
  if (!fields.every((field) => isGiven(scope[field]))) return () => false;
  return (item) => fields.every((field) => item[field] === scope[field]);
}

/**
 * Puts `incoming` at the end, in place of the items that pass the test. Items that come back unchanged stay the same
 * objects, and a list that loses and gains nothing stays the same list, so that nothing renders again.
 */
function exchange<Item extends Entity>(held: Item[], isReplaced: (item: Item) => boolean, incoming: Item[]): Item[] {
  const kept: Item[] = [];
  const dropped: Item[] = [];
  for (const item of held) (isReplaced(item) ? dropped : kept).push(item);
  const droppedById = new Map(dropped.map((item) => [item.id, item]));
  const added = incoming.map((item) => {
    const former = droppedById.get(item.id);
    return former && isEqual(former, item) ? former : item;
  });
  const isUnchanged = added.length === dropped.length && added.every((item, index) => item === dropped[index]);
  return isUnchanged ? held : [...kept, ...added];
}

/** For what has no ids: a value that came back unchanged stays the same, so that nothing renders again. */
export function keepEqual<Value>(held: Value, incoming: Maybe<Value>): Value {
  return !incoming || isEqual(held, incoming) ? held : incoming;
}

function replaceAt<Item>(held: Item[], index: number, item: Item): Item[] {
  if (isEqual(held[index], item)) return held;
  const next = [...held];
  next[index] = item;
  return next;
}

/** A changed item moves to the end. */
export function addOrReplace<Item extends Entity>(held: Item[], item: Maybe<Item>): Item[] {
  return item ? exchange(held, ({ id }) => id === item.id, [item]) : held;
}

/** `id` is the one to look for, where the answer may carry another. */
export function replaceInPlace<Item extends Entity>(held: Item[], item: Maybe<Item>, id = item?.id): Item[] {
  const index = held.findIndex((former) => former.id === id);
  return item && index >= 0 ? replaceAt(held, index, item) : held;
}

export function addOrReplaceInPlace<Item extends Entity>(held: Item[], item: Maybe<Item>, id = item?.id): Item[] {
  return held.some((former) => former.id === id) ? replaceInPlace(held, item, id) : append(held, item);
}

export function append<Item>(held: Item[], item: Maybe<Item>): Item[] {
  return item ? [...held, item] : held;
}

export function mergeById<Item extends Entity>(held: Item[], items: Maybe<Item[]>): Item[] {
  return scopedMerge(held, items, () => false);
}

/** For answers whose items may share their ids with items outside the scope. */
export function scopedReplace<Item extends Entity>(held: Item[], items: Maybe<Item[]>, scope: Scope<Item>): Item[] {
  return items ? exchange(held, getTest(scope), items) : held;
}

export function scopedMerge<Item extends Entity>(held: Item[], items: Maybe<Item[]>, scope: Scope<Item>): Item[] {
  if (!items) return held;
  const ids = new Set(items.map(({ id }) => id));
  const isInScope = getTest(scope);
  return exchange(held, (item) => ids.has(item.id) || isInScope(item), items);
}

/** Like `scopedMerge`, but what is held already keeps its position. */
export function stableScopedMerge<Item extends Entity>(held: Item[], items: Maybe<Item[]>, scope: Scope<Item>): Item[] {
  if (!items) return held;
  const ids = new Set(items.map(({ id }) => id));
  const isInScope = getTest(scope);
  const next = held.filter((item) => ids.has(item.id) || !isInScope(item));
  let isChanged = next.length < held.length;

  const positions = new Map<Item['id'], number>();
  next.forEach(({ id }, index) => {
    if (!positions.has(id)) positions.set(id, index);
  });
  for (const item of items) {
    const position = positions.get(item.id) ?? next.length;
    if (isEqual(next[position], item)) continue;
    next[position] = item;
    positions.set(item.id, position);
    isChanged = true;
  }
  return isChanged ? next : held;
}

export function replaceAll<Item extends Entity>(held: Item[], items: Maybe<Item[]>): Item[] {
  return scopedReplace(held, items, () => true);
}

export function removeWhere<Item extends Entity>(held: Item[], scope: Scope<Item>): Item[] {
  return exchange(held, getTest(scope), []);
}

export function removeById<Item extends Entity>(held: Item[], id: Maybe<Item['id']>): Item[] {
  return removeWhere(held, (item) => item.id === id);
}

/** Sets fields of every item in the scope; a function works them out from the item. */
export function patchWhere<Item extends Entity>(
  held: Item[],
  scope: Scope<Item>,
  patch: Partial<Item> | ((item: Item) => Partial<Item>),
): Item[] {
  const isInScope = getTest(scope);
  let isChanged = false;
  const next = held.map((item) => {
    if (!isInScope(item)) return item;
    const fields = typeof patch === 'function' ? patch(item) : patch;
    const patched = { ...item, ...fields };
    if (isEqual(patched, item)) return item;
    isChanged = true;
    return patched;
  });
  return isChanged ? next : held;
}

export function patchInPlace<Item extends Entity>(
  held: Item[],
  id: Maybe<Item['id']>,
  patch: Partial<Item> | ((item: Item) => Partial<Item>),
): Item[] {
  return patchWhere(held, (item) => item.id === id, patch);
}
