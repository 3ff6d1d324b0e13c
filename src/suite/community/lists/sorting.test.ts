/*
 * Checks the sorting of a list on four holders whose gaps and ties are chosen for the edge cases,
 * and then the order that a row of taps leads to. Names go in already sorted, as the sorting
 * expects of its input.
 */
import { getNextSortBy, type Holder, type SortBy, sortListed } from './sorting';

const plan = { planPeriod: 'MONTH' } as const;
/** In the order of their names. */
const holders: Record<string, Holder> = {
  Ada: { billBalanceTotal: -5, creditsBalance: 3 },
  Bo: { ...plan, creditsBalance: 9, planDateEnd: '2027-02-01T00:00:00Z', planTitle: 'Flex' },
  Cy: { ...plan, billBalanceTotal: -80, planTitle: 'Desk' },
  Di: { ...plan, creditsBalance: 3, planDateEnd: '2027-01-01T00:00:00Z', planTitle: 'flex' },
};

// Ada and Di both have 3 credits and stay in that order both ways, because descending flips the
// comparison, not the finished list. Cy's missing credits count as 0, and his missing end date
// puts him behind every date.
test.each<[SortBy['column'], SortBy['order'], string]>([
  ['title', 'asc', 'Ada Bo Cy Di'],
  ['title', 'desc', 'Di Cy Bo Ada'],
  ['planTitle', 'asc', 'Cy Di Bo Ada'],
  ['planTitle', 'desc', 'Ada Bo Di Cy'],
  ['planDateEnd', 'asc', 'Di Bo Cy Ada'],
  ['creditsBalance', 'asc', 'Cy Ada Di Bo'],
  ['creditsBalance', 'desc', 'Bo Ada Di Cy'],
  ['billBalanceTotal', 'asc', 'Cy Ada Bo Di'],
])('by %s, %s: %s', (column, order, expected) => {
  const getListed = (name: string) => ({ holder: holders[name] ?? {}, name });
  expect(sortListed(Object.keys(holders), { column, order }, getListed).join(' ')).toBe(expected);
});

test('a tap on the sorted column turns it round, and a tap on another begins anew', () => {
  const taps = ['title', 'title', 'planTitle', 'planTitle', 'title'] as const;
  let sortBy: SortBy = { column: 'title', order: 'asc' };
  const orders = taps.map((column) => {
    sortBy = getNextSortBy(sortBy, column);
    return `${sortBy.column} ${sortBy.order}`;
  });
  expect(orders).toEqual(['title desc', 'title asc', 'planTitle asc', 'planTitle desc', 'title asc']);
});
