import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type TypedError, toTypedError } from './errors';
import type { FeedRequest, SearchIndex } from './feed';
import { type RootState, type Thunk, useAppDispatch, useAppSelector, useAppStore } from './store';
import { useRequest } from './useRequest';

/** A request whose answer the store merges into the feed. */
type FetchPage<Feed> = (args: Feed & FeedRequest) => Thunk<Promise<{ searchToken: string }>>;

/**
 * A feed that the store holds: what is known shows at once, is asked for anew, and goes on page by page. With
 * `undefined` for the feed it waits.
 */
export function useFeed<Feed extends object>(
  fetchPage: FetchPage<Feed>,
  feed: Feed | undefined,
  getIndex: (state: RootState) => SearchIndex | undefined,
) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const index = useAppSelector(getIndex);
  const isNextSent = useRef(false);
  const [next, setNext] = useState<{ error?: TypedError; isLoading: boolean }>({ isLoading: false });

  const fetchFirst = (args: Feed) => {
    const searchToken = getIndex(store.getState())?.searchToken;
    return fetchPage({ ...args, refreshSearchToken: true, searchToken });
  };
  const first = useRequest(fetchFirst, feed);
  const isBeginning = first.isLoading || first.isRefreshing;
  const isEndReached = useRef(false);

  /** For the feed's end, which is reported as often as the person touches it. */
  const loadNext = async () => {
    const held = getIndex(store.getState());
    isEndReached.current = isBeginning || isNextSent.current;
    if (!feed || !held?.hasNextPage || isEndReached.current) return;
    isNextSent.current = true;
    setNext({ isLoading: true });
    const { searchToken } = held;
    const request = dispatch(fetchPage({ ...feed, offset: held.resultIds.length, searchToken }));
    const error = await request.then(
      // The service has begun the feed anew: its next part would leave out what is new.
      (answer) => (answer.searchToken === searchToken ? undefined : first.refresh().then(() => undefined)),
      toTypedError,
    );
    isNextSent.current = false;
    // After a failure it waits for the person.
    if (error) isEndReached.current = false;
    setNext({ error, isLoading: false });
  };

  const goOn = useEffectEvent(() => {
    if (isEndReached.current) void loadNext();
  });
  // A part that doesn't fill the window has reached its end before the feed can go on.
  const isBusy = isBeginning || next.isLoading;
  useEffect(() => {
    if (!isBusy) goOn();
  }, [isBusy]);

  return {
    ...first,
    /** Why the next part isn't there. */
    errorNext: next.error,
    ids: index?.resultIds ?? noIds,
    isLoadingNext: next.isLoading,
    loadNext,
  };
}

const noIds: SearchIndex['resultIds'] = [];
