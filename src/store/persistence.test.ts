/*
 * Runs a real store against a storage in memory and looks at both: what is written, what is
 * removed and what a later start finds. `start` waits for the restoring to end, so a second
 * `start` over the same entries plays the next visit. The clock is faked, and tests move it on
 * with `untilWritten` before they read what was saved. An entry's key is `primary.` with the name
 * of a slice, and its value is JSON with that slice and a version.
 */
import type { KeyValueStorage } from '@/platform/storage';
import type { Action } from './actions';
import { createPersistence } from './persistence';
import { createStore } from './store';

/**
 * The title and the password part ways at a sign-out: `Harbour` may stay in the storage, `anchor`
 * may not.
 */
const organization = {
  currencyCode: 'EUR',
  id: 'A',
  networkRef: 'N',
  timezoneId: 'Europe/Berlin',
  title: 'Harbour',
  wifiPassword: 'anchor',
};
const activity = { createDate: '', id: 'a', organizationRef: 'A', userRef: 'mara' };
const desk = { id: 'd', organizationRef: 'A', seats: [], title: 'Window' };

const signIn = { type: 'FETCH_SETTINGS_GET_SUCCESS', meta: undefined, payload: { userRef: 'mara' } } as const;
const fetchDesks: Action<'FETCH_DESKS_GET_SUCCESS'> = {
  type: 'FETCH_DESKS_GET_SUCCESS',
  meta: { organizationId: 'A' },
  payload: { desks: [desk] },
};

/**
 * The storage changes the very object it is given, so a test can read `entries` afterwards or hand
 * them to another storage. `written` notes the key of each write, repeats included.
 */
function createStorage(entries: Record<string, string> = {}) {
  const written: string[] = [];
  const storage: KeyValueStorage = {
    getItem: async (key) => entries[key] ?? null,
    removeItem: async (key) => {
      delete entries[key];
    },
    setItem: async (key, value) => {
      written.push(key);
      entries[key] = value;
    },
  };
  return { entries, storage, written };
}

async function start(storage: KeyValueStorage) {
  const store = createStore();
  const persistence = createPersistence(store, storage);
  await persistence.restore();
  return { persistence, store };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The asynchronous form lets promises settle between timers, which the storage's methods need;
 * advancing the clock alone would leave writes half done.
 */
const untilWritten = () => jest.advanceTimersByTimeAsync(5000);

test('only what changed is written, and it is there at the next start', async () => {
  const { storage, written } = createStorage();
  const { persistence, store } = await start(storage);
  store.dispatch(signIn);
  await untilWritten();
  store.dispatch(fetchDesks);
  store.dispatch({ type: 'FETCH_APP_CONFIG_GET_SUCCESS', meta: {}, payload: { id: 'N' } });
  await untilWritten();
  persistence.stop();
  // Two rounds of writing give three keys: settings were saved in the first and aren't written
  // again in the second, and slices that nothing changed don't appear.
  expect(written.sort()).toEqual(['primary.appConfigReducers', 'primary.desksReducers', 'primary.settingsReducers']);

  const next = (await start(storage)).store.getState();
  expect(next.settingsReducers).toEqual({ userRef: 'mara' });
  expect(next.desksReducers).toEqual({ desks: [desk] });
  expect(next.appConfigReducers).toEqual({ appConfig: { id: 'N' } });
});

test('others’ bookings stay until they have ended, one’s own for good, whatever was gathered before', async () => {
  // Noon on the 20th draws the line: `ended` was over at 11:00 that day and goes, `ahead` is on
  // the 21st and stays. `booked` and `invited` are from the 10th, but mara owns the one and
  // attends the other.
  jest.setSystemTime(new Date('2026-10-20T12:00Z'));
  const bookRoom = (id: string, day: number, fields?: object) => ({
    attendees: [],
    dateEnd: `2026-10-${day}T11:00:00.000Z`,
    dateStart: `2026-10-${day}T10:00:00.000Z`,
    id,
    organizationRef: 'A',
    roomRef: 'R',
    userOwner: { id: 'leo' },
    ...fields,
  });
  // A desk is booked for a day without a time, so a booking of the 20th still counts at noon,
  // while leo's of the 18th has ended.
  const bookDesk = (id: string, day: number, userRefOwner = 'leo') => ({
    date: `2026-10-${day}`,
    deskRef: 'd',
    id,
    organizationRef: 'A',
    seats: [],
    userRefOwner,
  });
  const roomBookings = [
    bookRoom('ended', 20),
    bookRoom('ahead', 21),
    bookRoom('booked', 10, { userOwner: { id: 'mara' } }),
    bookRoom('invited', 10, { attendees: [{ id: '1', user: { id: 'mara' } }] }),
  ];
  const deskBookings = [bookDesk('ended', 18), bookDesk('today', 20), bookDesk('own', 10, 'mara')];
  const encode = (slice: object) => JSON.stringify({ slice, version: 34 });
  const { entries, storage } = createStorage({
    'primary.deskBookingsReducers': encode({ deskBookings }),
    'primary.roomBookingsReducers': encode({ roomBookings }),
    'primary.settingsReducers': encode({ userRef: 'mara' }),
  });
  const getIds = (items: { id: string }[]) => items.map(({ id }) => id);
  // A missing entry becomes an empty text, which `JSON.parse` refuses, so the test fails there
  // instead of comparing nothing.
  const getSavedIds = () => [
    getIds(JSON.parse(entries['primary.roomBookingsReducers'] ?? '').slice.roomBookings),
    getIds(JSON.parse(entries['primary.deskBookingsReducers'] ?? '').slice.deskBookings),
  ];
  const kept = [
    ['ahead', 'booked', 'invited'],
    ['today', 'own'],
  ];

  const { persistence, store } = await start(storage);
  const getHeldIds = () => getIds(store.getState().roomBookingsReducers.roomBookings);
  expect([getHeldIds(), getIds(store.getState().deskBookingsReducers.deskBookings)]).toEqual(kept);
  // Nothing was dispatched since the start, yet the ended bookings must leave the storage as well
  // as the store.
  await untilWritten();
  expect(getSavedIds()).toEqual(kept);

  // Whoever looks at a past day sees what was booked.
  const payload = { roomBookings: [bookRoom('shown', 12)] };
  store.dispatch({ type: 'FETCH_ROOM_BOOKINGS_GET_SUCCESS', meta: { organizationRef: 'A' }, payload });
  await untilWritten();
  persistence.stop();
  expect(getHeldIds()).toContain('shown');
  // `shown` is leo's and ended on the 12th: the store holds it for the screen, but it isn't saved.
  expect(getSavedIds()).toEqual(kept);
});

test('of a door that stood open nothing is known at the next start', async () => {
  const { storage } = createStorage();
  const { persistence, store } = await start(storage);
  const lock = { id: 1, name: 'Front Door', organizationRef: 'A' };
  const payload = { locks: [{ ...lock, isUnlocked: true }] };
  store.dispatch({ type: 'FETCH_ACCESS_KISI_LOCKS_GET_SUCCESS', meta: { organizationId: 'A' }, payload });
  await untilWritten();
  persistence.stop();
  // `toEqual` passes over undefined fields but not over `false`, so the saved `isUnlocked` must be
  // gone in either value, with `isUnseen` in its place.
  expect((await start(storage)).store.getState().kisiLocksReducers).toEqual({
    kisiLocks: [{ ...lock, isUnseen: true }],
  });
});

test('what was on its way has lost its answer by the next start, and what a guest asked for is forgotten', async () => {
  const { storage } = createStorage();
  const { persistence, store } = await start(storage);
  const attempt = { args: {}, id: '1', name: 'ticket', sentDate: 0, userRef: 'mara' };
  store.dispatch({ type: 'ATTEMPT_BEGIN', attempt: { ...attempt, isRunning: true } });
  store.dispatch({ type: 'ATTEMPT_BEGIN', attempt: { ...attempt, id: '2', isPassing: true } });
  await untilWritten();
  persistence.stop();
  // The first attempt comes back without `isRunning`, since no request of an earlier start can
  // still answer it; even `false` would fail here. The second is dropped for its `isPassing`.
  expect((await start(storage)).store.getState().attemptsReducers).toEqual({ attempts: [attempt] });
});

test('nothing of a person stays on the device after a sign-out or a purge, the Wi-Fi password among it', async () => {
  const { entries, storage } = createStorage();
  const { persistence, store } = await start(storage);
  const payload = { memberships: [], networks: [], organizations: [organization] };
  store.dispatch({ type: 'FETCH_ORGANIZATIONS_GET_SUCCESS', meta: {}, payload });
  store.dispatch(signIn);
  store.dispatch(fetchDesks);
  await untilWritten();
  // Proves that the data did reach the storage, or the checks after the sign-out would pass on
  // empty entries. Either order will do, as it depends on which slice was written first.
  expect(Object.values(entries).join()).toMatch(/mara.*Window|Window.*mara/);
  expect(Object.values(entries).join()).toMatch('anchor');

  store.dispatch({ type: 'FETCH_ACCOUNT_LOGOUT_SUCCESS', meta: undefined, payload: undefined });
  // At once: the next thing that people close on a shared computer is the window.
  await jest.advanceTimersByTimeAsync(0);
  expect(Object.values(entries).join()).not.toMatch(/anchor|mara|Window/);
  await untilWritten();
  // Asked again once the wait is over: a write that was due before the sign-out mustn't bring
  // anything back.
  expect(Object.values(entries).join()).not.toMatch(/anchor|mara|Window/);
  expect(Object.values(entries).join()).toMatch('Harbour');

  await persistence.purge();
  await untilWritten();
  persistence.stop();
  // A purge takes even what outlives a sign-out, and no later write may restore it.
  expect(Object.values(entries).join()).not.toMatch('Harbour');
});

// Going back from 34, each version loses one list: activities need 34, organizations 33 and desks
// 32. A newer version, 35, is refused like one that is too old.
test.each([
  [35, []],
  [34, ['activities', 'desks', 'organizations']],
  [33, ['desks', 'organizations']],
  [32, ['desks']],
  [31, []],
  [undefined, []],
])('of what version %j saved, %j are restored', async (version, expected) => {
  // `JSON.stringify` leaves out an undefined version, so the last row stands for entries that name
  // none.
  const encode = (slice: object) => JSON.stringify({ slice, version });
  // The bills break off in the middle of their JSON. They must be dropped in every row without
  // keeping the other slices from being restored.
  const { entries, storage } = createStorage({
    'primary.activitiesReducers': encode({ activities: [activity], searchIndexes: [] }),
    'primary.billsReducers': '{"version":34,"slice":{"bills":[{"id"',
    'primary.desksReducers': encode({ desks: [desk] }),
    'primary.organizationsReducers': encode({ organizations: [organization] }),
  });
  const { persistence, store } = await start(storage);
  persistence.stop();
  const { activitiesReducers, billsReducers, desksReducers, organizationsReducers } = store.getState();
  const restored = { ...activitiesReducers, ...billsReducers, ...desksReducers, ...organizationsReducers };
  expect(Object.entries(restored).flatMap(([name, items]) => (items?.length ? [name] : []))).toEqual(expected);
  // What isn't restored is removed as well, and already during the start, as the clock hasn't
  // moved. The keys keep the order in which they were put in above.
  expect(Object.keys(entries)).toEqual(expected.map((name) => `primary.${name}Reducers`));
});

test('a storage that cannot be read is like a first start', async () => {
  const fail = () => Promise.reject(new Error('no storage'));
  const { persistence, store } = await start({ getItem: fail, removeItem: fail, setItem: fail });
  store.dispatch(fetchDesks);
  await untilWritten();
  persistence.stop();
  expect(store.getState().desksReducers.desks).toEqual([desk]);
});

test('what the storage holds but cannot give back is dropped', async () => {
  const { entries, storage } = createStorage({ 'primary.desksReducers': 'longer than a row may be' });
  // Just the held entry fails to be read; for other keys the storage answers null as usual.
  const getItem = (key: string) => (entries[key] ? Promise.reject(new Error('Row too big')) : storage.getItem(key));
  const { persistence } = await start({ ...storage, getItem });
  persistence.stop();
  expect(entries).toEqual({});
});

test('what a silent storage may hold stays for the next start, and goes with its person', async () => {
  const saved = JSON.stringify({ slice: { desks: [desk] }, version: 34 });
  const settings = JSON.stringify({ slice: { userRef: 'mara' }, version: 34 });
  const { entries, storage } = createStorage({ 'primary.desksReducers': saved, 'primary.settingsReducers': settings });
  // The name `TimeoutError` is what sets this apart from the test before, where another error led
  // to the entry's removal.
  const silence = () => Promise.reject(Object.assign(new Error(), { name: 'TimeoutError' }));
  // `removeItem` still works for desks, so the sign-out can delete an entry that was never read.
  const { persistence, store } = await start({
    ...storage,
    getItem: (key) => (key.includes('desks') ? silence() : storage.getItem(key)),
    setItem: (key, value) => (key.includes('desks') ? silence() : storage.setItem(key, value)),
  });
  store.dispatch({ ...fetchDesks, payload: { desks: [] } });
  store.dispatch(fetchDesks);
  await untilWritten();
  // Writing desks fails here, so the entry could change only by being removed, and silence is no
  // reason for that.
  expect(entries['primary.desksReducers']).toBe(saved);

  store.dispatch({ type: 'FETCH_ACCOUNT_LOGOUT_SUCCESS', meta: undefined, payload: undefined });
  await untilWritten();
  persistence.stop();
  expect(Object.values(entries).join()).not.toMatch(/mara|Window/);
});

describe('home', () => {
  const people = Array.from({ length: 2000 }, (_, index) => `person-${index}`);
  // Ids follow the position: mara has 0 and `person-6` has 7, the membership that is removed
  // later.
  const memberships = ['mara', ...people].map((userRef, id) => ({ id, organizationRef: 'A', userRef }));
  const fetchMembers = {
    type: 'FETCH_ORGANIZATION_MEMBERSHIPS_GET_SUCCESS',
    meta: { organizationId: 'A' },
    payload: { memberships, users: ['mara', ...people].map((id) => ({ email: '', id, name: `${id}, who is here` })) },
  } as unknown as Action;

  async function startAtHome(entries: Record<string, string>) {
    const { storage } = createStorage(entries);
    const store = createStore();
    const persistence = createPersistence(store, storage);
    await persistence.restore({ isForHome: true });
    return { persistence, store };
  }

  // Plays an earlier visit and returns its entries, for a test to start from.
  async function save() {
    const { entries, storage } = createStorage();
    const { persistence, store } = await start(storage);
    store.dispatch(signIn);
    store.dispatch(fetchMembers);
    store.dispatch(fetchDesks);
    await untilWritten();
    persistence.stop();
    return entries;
  }

  test('waits for nobody else, and what comes after it undoes nothing newer', async () => {
    const entries = await save();
    const { persistence, store } = await startAtHome(entries);
    const count = () => {
      const { desksReducers, membershipsReducers, usersReducers } = store.getState();
      return [desksReducers.desks, membershipsReducers.memberships, usersReducers.users].map(({ length }) => length);
    };
    // Of 2001 memberships and users just mara's own are there at first, and no desks yet.
    expect(count()).toEqual([0, 1, 1]);

    const newer = { ...desk, title: 'Door' };
    // Both changes fall between the two steps of restoring: a newer desk with the saved one's id,
    // and the removal of a saved membership that the store doesn't hold yet.
    store.dispatch({ ...fetchDesks, payload: { desks: [newer] } });
    store.dispatch({ type: 'MEMBERSHIP_REMOVE', membershipId: 7 });
    await persistence.restoreRest();
    expect(store.getState().desksReducers.desks).toEqual([newer]);
    // The removed membership stays away, which makes 2000 of 2001, while its user remains.
    expect(count()).toEqual([1, 2000, 2001]);

    await untilWritten();
    persistence.stop();
    const next = await start(createStorage(entries).storage);
    // A full start must find the same state, so what was written after the second step is the
    // whole and not just the part for home.
    expect(next.store.getState()).toEqual(store.getState());
  });

  test('brings back nobody after a sign-out', async () => {
    const entries = await save();
    const { persistence, store } = await startAtHome(entries);
    store.dispatch({ type: 'FETCH_ACCOUNT_LOGOUT_SUCCESS', meta: undefined, payload: undefined });
    // The sign-out came before the rest was read, so the people still in the entries mustn't enter
    // the store.
    await persistence.restoreRest();
    expect(store.getState().usersReducers.users).toEqual([]);
    await untilWritten();
    persistence.stop();
    expect(Object.values(entries).join()).not.toMatch(/person|mara|Window/);
  });
});
