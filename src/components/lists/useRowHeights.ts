import { startTransition, useMemo, useState } from 'react';
import { Platform } from 'react-native';

/** How high rows are expected to be. Thousands of them aren't reckoned again while the list scrolls. */
export const useExpectedHeights = <Item>(
  items: readonly Item[],
  getRowHeight: (item: Item) => number,
  scale: number,
): readonly number[] => useMemo(() => items.map((item) => getRowHeight(item) * scale), [getRowHeight, items, scale]);

/** How high rows have turned out to be, by their keys. */
export function useRowHeights() {
  const [heights, setHeights] = useState<ReadonlyMap<string, number>>(new Map());
  const onHeight = (key: string, height: number) =>
    startTransition(() => setHeights((known) => (known.get(key) === height ? known : new Map(known).set(key, height))));
  return { heights, onHeight };
}

/** Browsers needn't look into the others when one such row comes or goes. */
export const contained: object = Platform.select({ default: {}, web: { contain: 'content' } });
