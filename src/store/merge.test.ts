/*
 * Tests the list operations through a shorthand: `parse` turns a line of words into items, and
 * `write` turns a result back, so that a case reads as one line of text. The first table compares
 * contents and order, the second asks for the very same list when an answer brings nothing new. At
 * the end random lists are merged and compared with a result worked out independently.
 */
import { createRandom } from '@/test/random';
import {
  addOrReplace,
  addOrReplaceInPlace,
  append,
  mergeById,
  patchInPlace,
  removeById,
  removeWhere,
  replaceAll,
  replaceInPlace,
  scopedMerge,
  scopedReplace,
  stableScopedMerge,
} from './merge';

interface Item {
  id: string;
  organizationRef: string;
  title: string;
}

/** `a1 b2:new` reads as: an item `a1` of location `a`, and `b2` of location `b` with a title. */
const parse = (text: string): Item[] =>
  text
    .split(' ')
    .filter(Boolean)
    .map((word) => {
      // A word without a colon gets an empty title, not a missing one, so the patch `{ title: ''
      // }` further down changes nothing.
      const [id = '', title = ''] = word.split(':');
      return { id, organizationRef: id.charAt(0), title };
    });
const one = (text: string) => parse(text)[0];
const write = (items: Item[]) => items.map(({ id, title }) => (title ? `${id}:${title}` : id)).join(' ');

const inA = { organizationRef: 'a' };
/**
 * The cases share this list, and the tables call the operations while they are being built. An
 * operation that wrote to it would spoil the cases after it.
 */
const held = parse('a1 b1 a2 b2');
const unchanged = write(held);

test.each([
  ['a changed item moves to the end', addOrReplace(held, one('a1:new')), 'b1 a2 b2 a1:new'],
  ['a new item comes last', addOrReplace(held, one('c1')), 'a1 b1 a2 b2 c1'],
  ['a changed item keeps its place', addOrReplaceInPlace(held, one('a1:new')), 'a1:new b1 a2 b2'],
  ['what has no place yet comes last', addOrReplaceInPlace(held, one('c1')), 'a1 b1 a2 b2 c1'],
  ['the id to look for may be another', addOrReplaceInPlace(held, one('c1'), 'b1'), 'a1 c1 a2 b2'],
  ['only a held item is replaced', replaceInPlace(held, one('c1')), unchanged],
  ['appending keeps the item with the same id', append(held, one('a1')), 'a1 b1 a2 b2 a1'],
  ['merging drops nothing but the same ids', mergeById(held, parse('b1:new c1')), 'a1 a2 b2 b1:new c1'],
  ['the scope is replaced', scopedReplace(held, parse('a3'), inA), 'b1 b2 a3'],
  ['an empty list empties the scope', scopedReplace(held, [], inA), 'b1 b2'],
  ['a scope allows the same id outside', scopedReplace(held, parse('b1:new'), inA), 'b1 b2 b1:new'],
  ['a scoped merge replaces ids outside too', scopedMerge(held, parse('b1:new a3'), inA), 'b2 b1:new a3'],
  ['a scope without value holds nothing', scopedMerge(held, parse('a3'), { organizationRef: null }), 'a1 b1 a2 b2 a3'],
  ['a stable merge keeps places', stableScopedMerge(held, parse('a3 a2:new'), inA), 'b1 a2:new b2 a3'],
  ['the whole list is replaced', replaceAll(held, parse('c1')), 'c1'],
  ['one item is removed', removeById(held, 'b1'), 'a1 a2 b2'],
  ['a scope is removed', removeWhere(held, inA), 'b1 b2'],
  ['a patch keeps places', patchInPlace(held, 'a2', { title: 'new' }), 'a1 b1 a2:new b2'],
])('%s', (_, result, expected) => {
  expect(write(result)).toBe(expected);
});

// Another order counts as unchanged just for the stable merge, which compares `a2` and `a1` at
// their held places, 2 and 0. `scopedReplace` would set `a2` against `a1` and return a new list.
test.each([
  ['an item', addOrReplace(held, one('a1'))],
  ['an item in place', addOrReplaceInPlace(held, one('a1'))],
  ['a scope', scopedReplace(held, parse('a1 a2'), inA)],
  ['a scope in another order', stableScopedMerge(held, parse('a2 a1'), inA)],
  ['the whole list', replaceAll(held, parse(unchanged))],
  ['a patch', patchInPlace(held, 'a1', { title: '' })],
  ['the removal of what is not there', removeById(held, 'c1')],
  ['an answer without its item', addOrReplace(held, undefined)],
  ['an answer without its list', scopedReplace<Item>(held, null, inA)],
])('%s that brings nothing new leaves the list as it is', (_, result) => {
  expect(result).toBe(held);
});

test('an item that came back unchanged among changed ones stays the same object', () => {
  // The merge gives `b1 b2 a1:new a2`, so the last two are the answer's items.
  const [changed, same] = scopedMerge(held, parse('a1:new a2'), inA).slice(-2);
  expect([changed?.title, same]).toEqual(['new', held[2]]);
  expect(same).toBe(held[2]);
});

test('whatever comes, a scope holds just the answer, and nothing outside it is lost or changed', () => {
  const getRandom = createRandom();
  const ids = ['a1', 'a2', 'a3', 'b1', 'b2', 'c1'];
  const getItems = () => {
    const words = ids.filter(() => getRandom(2)).map((id) => (getRandom(2) ? id : `${id}:new`));
    // Both lists and their items are frozen, so an operation that writes to what it was given
    // throws.
    return Object.freeze(parse(words.join(' ')).map(Object.freeze)) as Item[];
  };
  // The two merges place items differently, so order is left out of the comparison.
  const sort = (items: Item[]) => write(items).split(' ').sort().join(' ');

  for (let round = 0; round < 500; round += 1) {
    const before = getItems();
    const incoming = getItems();
    const isOutside = ({ id, organizationRef }: Item) =>
      organizationRef !== 'a' && !incoming.some((item) => item.id === id);
    // From `a1 b1 b2` and the answer `b1:new a3`, `a1` goes with its scope and `b1` with its id,
    // which leaves `b2 b1:new a3`.
    const expected = sort([...before.filter(isOutside), ...incoming]);
    expect(sort(scopedMerge(before, incoming, inA))).toBe(expected);
    expect(sort(stableScopedMerge(before, incoming, inA))).toBe(expected);
  }
});
