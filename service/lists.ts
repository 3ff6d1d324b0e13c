import { type ErrorType, Refusal } from './router';

interface WithId {
  id: number | string;
}

/** Ids in paths are texts, also those of numbered records. */
const hasId = (id: string) => (record: WithId) => String(record.id) === id;

export function findById<Item extends WithId>(list: Item[], id: string, missing: ErrorType): Item {
  const found = list.find(hasId(id));
  if (!found) throw new Refusal(missing, 404);
  return found;
}

/** Lays the given fields over a record and answers it. */
export function updateById<Item extends WithId>(
  list: Item[],
  id: string,
  changes: Partial<Item>,
  missing: ErrorType,
): Item {
  const found = findById(list, id, missing);
  return Object.assign(found, changes, { id: found.id });
}

export function removeWhere<Item>(list: Item[], isGone: (item: Item) => boolean) {
  list.splice(0, list.length, ...list.filter((item) => !isGone(item)));
}

export const removeById = (list: WithId[], id: string) => removeWhere(list, hasId(id));

/** The part of a list that a query asks for, and the query of the part after it. */
export function getPage<Item>(list: Item[], query: URLSearchParams) {
  const offset = Number(query.get('offset') ?? 0);
  const end = offset + Number(query.get('limit') ?? list.length);
  const next = new URLSearchParams(query);
  next.set('offset', String(end));
  return { items: list.slice(offset, end), searchQueryNext: end < list.length ? next.toString() : undefined };
}
