/*
 * Times each way in which the store merges records, on lists of 10,000. Each operation gets the
 * list that is held and a second one with equal content, takes what it needs and is run 31 times
 * for a median. Both lists are built anew for each run and before the clock starts, so neither
 * their making nor an earlier run's changes count.
 */
import * as merge from '@/store/merge';
import { getMedian, print } from './report';

const size = 10_000;

interface Item {
  id: string;
  organizationRef: string;
  title: string;
}

/** Fresh objects each time, as answers bring them. */
const createItems = (title = 'Room'): Item[] =>
  Array.from({ length: size }, (_, index) => ({
    id: `item-${index}`,
    organizationRef: `location-${index % 10}`,
    title: `${title} ${index}`,
  }));

const middle = `item-${size / 2}`;
/**
 * Every tenth record belongs to it, 1,000 in all.
 */
const scope = { organizationRef: 'location-3' };
/**
 * `createItems` puts item-5000 at location-0, since 5000 % 10 is 0. This record thus differs from
 * the held one in its location as well as its title.
 */
const changed: Item = { id: middle, organizationRef: 'location-3', title: 'Another' };
const inScope = (items: Item[]) => items.filter(({ organizationRef }) => organizationRef === scope.organizationRef);

/**
 * For the scoped merges `inScope` runs within the measured time, so their figures include one pass
 * over the 10,000 incoming records.
 */
const operations: Record<string, (held: Item[], incoming: Item[]) => Item[]> = {
  addOrReplace: (held) => merge.addOrReplace(held, changed),
  addOrReplaceInPlace: (held) => merge.addOrReplaceInPlace(held, changed),
  append: (held) => merge.append(held, changed),
  'mergeById, all unchanged': (held, incoming) => merge.mergeById(held, incoming),
  patchInPlace: (held) => merge.patchInPlace(held, middle, { title: 'Another' }),
  patchWhere: (held) => merge.patchWhere(held, scope, { title: 'Another' }),
  removeById: (held) => merge.removeById(held, middle),
  removeWhere: (held) => merge.removeWhere(held, scope),
  'replaceAll, all unchanged': (held, incoming) => merge.replaceAll(held, incoming),
  replaceInPlace: (held) => merge.replaceInPlace(held, changed),
  scopedMerge: (held, incoming) => merge.scopedMerge(held, inScope(incoming), scope),
  scopedReplace: (held, incoming) => merge.scopedReplace(held, inScope(incoming), scope),
  stableScopedMerge: (held, incoming) => merge.stableScopedMerge(held, inScope(incoming), scope),
};

export function measureMerges() {
  for (const [name, operate] of Object.entries(operations)) {
    const times = Array.from({ length: 31 }, () => {
      const held = createItems();
      // The same values in other objects: a merge can't tell by identity that nothing has changed
      // and has to look into the records.
      const incoming = createItems();
      const start = performance.now();
      operate(held, incoming);
      return performance.now() - start;
    });
    print(`${name}, ${size} records`, getMedian(times), 'ms');
  }
}
