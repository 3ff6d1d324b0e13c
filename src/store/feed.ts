import isEqual from 'fast-deep-equal';
import { type Entity, scopedMerge } from './merge';

/** Whose feed it is. A field that the feed doesn't have is absent. */
export interface FeedKey {
  hashtag?: string;
  networkRef?: string;
  organizationRef?: string;
  userRef?: string;
}

/** Which records a feed shows, as far as it was paged. */
export interface SearchIndex extends FeedKey {
  hasNextPage: boolean;
  /** Deleted records count as well, or the next page would start too early. */
  resultIds: Entity['id'][];
  searchToken: string;
}

interface Feeds<Item extends Entity> {
  items: Item[];
  /** Records that stay though no feed shows them, unless they are deleted. */
  keptIds?: readonly Item['id'][];
  searchIndexes: SearchIndex[];
}

interface FeedPage<Item extends Entity> {
  deletedIds?: Entity['id'][] | null;
  items: Item[];
  searchQueryNext?: string | null;
  searchToken: string;
}

const isSameFeed = (first: FeedKey, second: FeedKey) =>
  first.hashtag === second.hashtag &&
  first.networkRef === second.networkRef &&
  first.organizationRef === second.organizationRef &&
  first.userRef === second.userRef;

/** The part of a feed that is held, if any. */
export const findFeed = (searchIndexes: readonly SearchIndex[], key: FeedKey) =>
  searchIndexes.find((index) => isSameFeed(index, key));

function mergeIndex(searchIndexes: SearchIndex[], page: SearchIndex): SearchIndex[] {
  const former = findFeed(searchIndexes, page);
  if (!former) return [...searchIndexes, page];
  // Another token means that the feed starts anew.
  const isContinued = former.searchToken === page.searchToken;
  const index = isContinued
    ? {
        ...page,
        hasNextPage: former.hasNextPage && page.hasNextPage,
        resultIds: [...new Set([...former.resultIds, ...page.resultIds])],
      }
    : page;
  return isEqual(index, former) ? searchIndexes : searchIndexes.map((held) => (held === former ? index : held));
}

/**
 * Adds a page to its feed. Records that no feed shows any more are dropped. A page that continues a feed which has begun
 * anew meanwhile comes too late.
 */
export function mergeFeedPage<Item extends Entity>(
  { items, keptIds = [], searchIndexes }: Feeds<Item>,
  page: FeedPage<Item>,
  key: FeedKey,
  { offset, searchToken }: FeedRequest = {},
): Omit<Feeds<Item>, 'keptIds'> {
  const tokens = [findFeed(searchIndexes, key)?.searchToken, page.searchToken];
  if (offset && tokens.some((token) => token !== searchToken)) return { items, searchIndexes };
  const deletedIds = page.deletedIds ?? [];
  const indexes = mergeIndex(searchIndexes, {
    ...key,
    hasNextPage: Boolean(page.searchQueryNext),
    resultIds: [...page.items.map(({ id }) => id), ...deletedIds],
    searchToken: page.searchToken,
  });
  const shownIds = new Set([...keptIds, ...indexes.flatMap(({ resultIds }) => resultIds)]);
  for (const id of deletedIds) shownIds.delete(id);
  return { items: scopedMerge(items, page.items, ({ id }) => !shownIds.has(id)), searchIndexes: indexes };
}

/** What a page of a feed is asked with, beside whose feed it is. */
export interface FeedRequest {
  /** How many records are held already. */
  offset?: number;
  refreshSearchToken?: boolean;
  searchToken?: string;
}
