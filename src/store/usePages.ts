import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type TypedError, toTypedError } from './errors';
import { useAppDispatch } from './store';
import { type Operation, send, useRequestKey } from './useRequest';

export interface Page {
  /** The service's own words for the next page; the last page has none. */
  searchQueryNext?: string | null;
}

interface Pages<Item> {
  error?: TypedError;
  errorNext?: TypedError;
  items: readonly Item[];
  key?: string;
  next?: string | null;
}

interface Load {
  /** How many items are wanted at least. */
  count?: number;
  searchQueryNext?: string;
  /** What the person sees of it. */
  shownAs?: 'next' | 'refresh';
}

const getId = (item: unknown) => Object(item).id ?? item;

/** A list that the service hands out page by page. New filters start it anew; without any it stays empty. */
export function usePages<Filters extends object, Answer extends Page, Item>(
  operation: Operation<Filters & { searchQueryNext?: string }, Answer>,
  filters: Filters | undefined,
  getItems: (answer: Answer) => readonly Item[],
) {
  const dispatch = useAppDispatch();
  const key = useRequestKey(filters);
  const [pages, setPages] = useState<Pages<Item>>({ items: [] });
  const [shownAs, setShownAs] = useState<Load['shownAs']>();
  const lastSent = useRef(0);
  const isNextSent = useRef(false);
  /** The list's end was reached, and what follows isn't there yet. */
  const isNextWanted = useRef(false);
  const first = useRef<Promise<void>>(undefined);

  /**
   * One page after the other until there are as many items. A page can be empty although others follow: what isn't for
   * this person is left out of it, and what came first meanwhile has moved others to it that are held already.
   */
  const fetchItems = async (
    count: number,
    held: readonly Item[],
    searchQueryNext?: string,
  ): Promise<Pick<Pages<Item>, 'errorNext' | 'items' | 'next'>> => {
    const answer = await send(dispatch, operation, { ...(filters as Filters), searchQueryNext });
    const { searchQueryNext: next } = answer;
    const heldIds = new Set(held.map(getId));
    const items = [...held, ...getItems(answer).filter((item) => !heldIds.has(getId(item)))];
    if (!next || next === searchQueryNext || items.length >= count) return { items, next };
    // What has come is there, and goes on from here: the store may have let go of what lay behind it.
    return fetchItems(count, items, next).catch((error) => {
      if (!items.length) throw error;
      return { errorNext: toTypedError(error), items, next };
    });
  };

  /** Takes the place of whatever is on its way. */
  const load = async ({ count = 1, searchQueryNext, shownAs }: Load = {}) => {
    if (!filters) return;
    lastSent.current += 1;
    const number = lastSent.current;
    isNextSent.current = shownAs === 'next';
    setShownAs(shownAs);
    const held = searchQueryNext ? pages.items : [];
    const failure = searchQueryNext ? 'errorNext' : 'error';
    const next = await fetchItems(held.length + count, held, searchQueryNext).then(
      (fetched): Partial<Pages<Item>> => ({ [failure]: undefined, errorNext: undefined, ...fetched }),
      (error): Partial<Pages<Item>> => ({ [failure]: toTypedError(error) }),
    );
    if (number !== lastSent.current) return;
    isNextSent.current = false;
    if (shownAs === 'next' && !next.errorNext) isNextWanted.current = false;
    setShownAs(undefined);
    setPages((former) => ({ items: [], ...(former.key === key && former), ...next, key }));
  };
  const isCurrent = pages.key === key;
  /** As much as is shown, so that whoever has scrolled far keeps their place. */
  const count = isCurrent ? Math.max(1, pages.items.length) : 1;
  // A page that was covered by the offer to sign in runs this again.
  const loadFirst = useEffectEvent(() => load({ count }));
  useEffect(() => {
    if (key) first.current = loadFirst();
  }, [key]);

  const isRefreshing = shownAs === 'refresh';
  const next = isCurrent ? pages.next : undefined;

  /** While the first answer is on its way, nothing is asked for twice. */
  const refresh = async () => {
    if (!key) return;
    if (isCurrent) {
      await load({ count, shownAs: 'refresh' });
    } else {
      setShownAs('refresh');
      await first.current;
    }
  };

  /** For the list's end, which is reported as often as the person touches it. */
  const loadNext = async () => {
    isNextWanted.current = true;
    if (!next || isNextSent.current || isRefreshing) return;
    await load({ searchQueryNext: next, shownAs: 'next' });
  };
  const goOn = useEffectEvent(() => {
    if (isNextWanted.current) void loadNext();
  });
  // Whoever has reached the end before or meanwhile may not touch it again.
  useEffect(() => {
    if (!isRefreshing) goOn();
  }, [isRefreshing]);

  return {
    /** Why the list isn't there, or is as it was before. */
    error: isCurrent ? pages.error : undefined,
    /** Why the next page isn't there. */
    errorNext: isCurrent ? pages.errorNext : undefined,
    hasNext: Boolean(next),
    isLoading: key !== undefined && !isCurrent,
    isLoadingNext: shownAs === 'next',
    isRefreshing,
    items: isCurrent ? pages.items : [],
    loadNext,
    refresh,
  };
}
