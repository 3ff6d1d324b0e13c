import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type TypedError, toTypedError } from './errors';
import { useAppDispatch } from './store';
import { type Operation, send, useRequestKey } from './useRequest';

interface Page {
  /** The service's own words for the next page; the last page has none. */
  searchQueryNext?: string | null;
}

interface Pages<Item> {
  error?: TypedError;
  items: readonly Item[];
  key?: string;
  next?: string | null;
}

/** A list that the service hands out page by page. New filters start it anew. */
export function usePages<Filters extends object, Answer extends Page, Item>(
  operation: Operation<Filters & { searchQueryNext?: string }, Answer>,
  filters: Filters,
  getItems: (answer: Answer) => readonly Item[],
) {
  const dispatch = useAppDispatch();
  const key = useRequestKey(filters);
  const [pages, setPages] = useState<Pages<Item>>({ items: [] });
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isLoadingNext, setIsLoadingNext] = useState(false);
  const lastSent = useRef(0);
  const isNextSent = useRef(false);

  /** A page can be empty although others follow: what isn't for this person is left out of it. */
  const fetchPage = async (searchQueryNext?: string): Promise<Answer> => {
    const answer = await send(dispatch, operation, { ...filters, searchQueryNext });
    const { searchQueryNext: next } = answer;
    return next && next !== searchQueryNext && getItems(answer).length === 0 ? fetchPage(next) : answer;
  };

  const load = async (searchQueryNext?: string) => {
    lastSent.current += 1;
    const number = lastSent.current;
    const held = searchQueryNext ? pages.items : [];
    const next = await fetchPage(searchQueryNext).then(
      (answer): Partial<Pages<Item>> => ({
        error: undefined,
        items: [...held, ...getItems(answer)],
        next: answer.searchQueryNext,
      }),
      (error): Partial<Pages<Item>> => ({ error: toTypedError(error) }),
    );
    if (number !== lastSent.current) return;
    setPages((former) => ({ items: [], ...(former.key === key && former), ...next, key }));
  };
  const loadFirst = useEffectEvent(() => load());
  useEffect(() => {
    if (key) void loadFirst();
  }, [key]);

  const isCurrent = pages.key === key;
  const next = isCurrent ? pages.next : undefined;

  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };

  /** For the list's end, which is reported as often as the person touches it. */
  const loadNext = async () => {
    if (!next || isNextSent.current || isRefreshing) return;
    isNextSent.current = true;
    setIsLoadingNext(true);
    await load(next);
    isNextSent.current = false;
    setIsLoadingNext(false);
  };

  return {
    error: isCurrent ? pages.error : undefined,
    hasNext: Boolean(next),
    isLoading: !isCurrent,
    isLoadingNext,
    isRefreshing,
    items: isCurrent ? pages.items : [],
    loadNext,
    refresh,
  };
}
