import { startTransition, useState } from 'react';

/** How high rows have turned out to be, by their keys. */
export function useRowHeights() {
  const [heights, setHeights] = useState<ReadonlyMap<string, number>>(new Map());
  const onHeight = (key: string, height: number) =>
    startTransition(() => setHeights((known) => (known.get(key) === height ? known : new Map(known).set(key, height))));
  return { heights, onHeight };
}
