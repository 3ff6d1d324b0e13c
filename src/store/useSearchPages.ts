import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { type Page, usePages } from './usePages';
import { type Operation, useRequestKey } from './useRequest';

/** iPhones ask once the person pauses, all others at each letter. */
const getPauseMsec = () => (Platform.OS === 'ios' ? 200 : 0);

/**
 * `usePages` for what somebody types: what was found before stays in view until there is another answer. `listKey`
 * changes with the search that the items come from.
 */
export function useSearchPages<Filters extends object, Answer extends Page, Item>(
  operation: Operation<Filters & { searchQueryNext?: string }, Answer>,
  filters: Filters | undefined,
  getItems: (answer: Answer) => readonly Item[],
) {
  const key = useRequestKey(filters);
  const [asked, setAsked] = useState({ filters, key });
  const ask = useEffectEvent(() => setAsked({ filters, key }));
  useEffect(() => {
    if (key === asked.key) return undefined;
    const timer = setTimeout(ask, getPauseMsec());
    return () => clearTimeout(timer);
  }, [asked.key, key]);

  const pages = usePages(operation, asked.filters, getItems);
  const [found, setFound] = useState({ items: pages.items, listKey: asked.key });
  if (asked.key && !pages.isLoading && found.items !== pages.items) {
    setFound({ items: pages.items, listKey: asked.key });
  }
  const isLoading = pages.isLoading || (key !== undefined && key !== asked.key);
  return { ...pages, ...found, isLoading };
}
