/*
 * Runs the root reducer through 5000 random actions whose types are collected from the slices' own
 * sources. State and action are frozen before each step, so a reducer that writes into either
 * throws. Now and then the state is also sent through JSON and a restore, and what comes back must
 * match what was held.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createRandom } from '@/test/random';
import { rootReducer } from './index';

const sources = join(__dirname, '..', '..');
/**
 * Paths are relative to `src`, and the dot in `store.slices` matches either path separator. Every
 * word in capitals with an underscore counts as a type, so names of constants come along too and
 * simply reach no row. Repeats stay in, which makes types that are mentioned often come up more
 * often.
 */
const types = readdirSync(sources, { encoding: 'utf8', recursive: true })
  .filter((file) => /-slice\.ts$|^store.slices.*\.ts$/.test(file))
  .flatMap((file) => readFileSync(join(sources, file), 'utf8').match(/\b[A-Z]+(_[A-Z]+)+\b/g) ?? []);
const initialState = rootReducer(undefined, { type: '' });
const listNames = ['locks', 'users', ...Object.values(initialState).flatMap((slice) => Object.keys(slice))];
/**
 * Turns `activities` into `activity` and `desks` into `desk`, the names under which answers carry
 * a single record.
 */
const getSingular = (name: string) => name.replace(/ies$/, 'y').replace(/s$/, '');

function freeze<Value>(value: Value): Value {
  // Stops at what is already frozen, so the parts of the state that a step left alone are not
  // walked again.
  if (typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.freeze(value);
    Object.values(value).forEach(freeze);
  }
  return value;
}

const getRandom = createRandom();
const pick = <Item>(items: readonly Item[]) => items[getRandom(items.length)];

/**
 * The few possible ids make records of different rounds meet, so that replacing, patching and
 * removing find something to work on. One id is a number among strings.
 */
const createRecord = () => ({
  amount: getRandom(9),
  amountWithUpcomingItems: getRandom(9),
  billRef: pick(['1', '2']),
  grossAmount: getRandom(9),
  id: pick(['1', '2', '3', 4]),
  networkRef: pick(['N', 'M']),
  organizationRef: pick(['A', 'B']),
  title: pick(['Old', 'New']),
  type: 'like',
  userRef: pick(['U', 'V']),
});

/** Lists and records under every name, some of them missing. */
const createPayload = () =>
  Object.fromEntries(
    listNames.flatMap((name) => [
      [name, pick([undefined, null, [], [createRecord()], [createRecord(), { ...createRecord(), id: '5' }]])],
      [getSingular(name), pick([undefined, null, createRecord()])],
    ]),
  );

const createMeta = () => ({
  billId: pick(['1', '2']),
  billItem: createRecord(),
  billItemOld: createRecord(),
  locale: 'en',
  organizationId: pick(['A', 'B']),
  organizationRef: pick(['A', 'B', undefined]),
  userRef: pick(['U', 'V', undefined]),
});

test('whatever answers come, no slice fails, changes in place what it held, or is restored as another', () => {
  let state = initialState;
  for (let round = 0; round < 5000; round += 1) {
    const action = { type: pick(types) ?? '', meta: createMeta(), payload: pick([undefined, createPayload()]) };
    state = rootReducer(freeze(state), freeze(action));
    // Only rounds 0, 100, 200 and so on up to 4900 go on to the restore, 50 in all.
    if (round % 100) continue;
    const payload = JSON.parse(JSON.stringify(state));
    // The restored state is the expected side, so fields that a restore leaves out do not fail the
    // test, but a restored value that differs does.
    expect(state).toMatchObject(rootReducer(undefined, { type: 'STORE_RESTORE', payload }));
  }
});
