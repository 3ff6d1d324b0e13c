import { randomUUID } from 'node:crypto';
import { type ErrorType, Refusal } from './router';

interface WithId {
  id: number | string;
}

/** Ids in paths are texts, also those of numbered records. */
const hasId = (id: string) => (record: WithId) => String(record.id) === id;

/** What is gone has a type of its own, or else answers that nothing fits the id. */
export function findById<Item extends WithId>(
  list: Item[],
  id: string,
  missing: ErrorType = 'EXCEPTION_INVALID_PARAMS',
): Item {
  const found = list.find(hasId(id));
  if (!found) throw new Refusal(missing, 404);
  return found;
}

export function removeWhere<Item>(list: Item[], isGone: (item: Item) => boolean) {
  list.splice(0, list.length, ...list.filter((item) => !isGone(item)));
}

export const removeById = (list: WithId[], id: string) => removeWhere(list, hasId(id));

const FEED_PAGE_SIZE = 10;

/** What feeds held when they were begun, by the token that continues them. */
export type FeedIds = Map<string, WithId['id'][]>;

interface Feed<Item> {
  /** What it would hold if it began now. */
  found: readonly Item[];
  ids: FeedIds;
  /** All records, also those that it wouldn't hold any more. */
  list: readonly Item[];
}

/** A part of a feed. What is added, changed or deleted after its first part moves none of the others. */
export function getFeedPage<Item extends WithId>({ found, ids: feedIds, list }: Feed<Item>, query: URLSearchParams) {
  const isContinued = !query.has('refreshSearchToken');
  const searchToken = (isContinued && query.get('searchToken')) || randomUUID();
  const ids = feedIds.get(searchToken) ?? found.map(({ id }) => id);
  feedIds.set(searchToken, ids);
  const offset = Number(query.get('offset') ?? 0);
  const end = offset + FEED_PAGE_SIZE;
  const pageIds = ids.slice(offset, end);
  const byId = new Map(list.map((item) => [item.id, item]));
  return {
    deletedIds: pageIds.filter((id) => !byId.has(id)),
    items: pageIds.flatMap((id) => byId.get(id) ?? []),
    searchQueryNext: end < ids.length ? `offset=${end}` : undefined,
    searchToken,
  };
}

/** The part of a list that a query asks for, and the query of the part after it. */
export function getPage<Item>(list: Item[], query: URLSearchParams, pageSize = list.length) {
  const offset = Number(query.get('offset') ?? 0);
  const end = offset + Number(query.get('limit') ?? pageSize);
  const next = new URLSearchParams(query);
  next.set('offset', String(end));
  return { items: list.slice(offset, end), searchQueryNext: end < list.length ? next.toString() : undefined };
}
