import type { Reducer } from 'redux';
import type { KeyValueStorage } from '@/platform/storage';
import { getKeys } from '@/utils/keys';
import type { Action, SavedState } from './actions';
import { FORGET_ENDED, KEEP_OWN, PURGE, RESTORE } from './session';
import { rootReducer } from './slices';
import type { RootState, Store } from './store';

type SavedKey = Exclude<keyof RootState, 'intlReducers'>;

const reduce = rootReducer as Reducer<RootState, Action>;

const version = 34;
const oldestVersion = 32;
/** Since which version a slice has had its present form, where that isn't the oldest one. */
const readableSince: Record<string, number | undefined> = {
  activitiesReducers: 34,
  organizationsReducers: 33,
};

/** What of a slice is saved, where that isn't all of it. */
const toSaved: { [Key in SavedKey]?: (slice: RootState[Key]) => Partial<RootState[Key]> } = {
  activitiesReducers: ({ activities, searchIndexes }) => ({ activities, searchIndexes }),
  appConfigReducers: ({ appConfig }) => ({ appConfig }),
  // Whatever was still on its way has lost its answer by the next start.
  attemptsReducers: ({ attempts }) => ({
    attempts: attempts.filter(({ isPassing }) => !isPassing).map(({ isRunning: _, ...attempt }) => attempt),
  }),
  kisiLocksReducers: ({ kisiLocks }) => ({
    kisiLocks: kisiLocks.map(({ isUnlocked: _, ...lock }) => ({ ...lock, isUnseen: true })),
  }),
};

/** What home shows. The others are read when it stands. */
const homeKeys: readonly SavedKey[] = [
  'appConfigReducers',
  'attemptsReducers',
  'billsReducers',
  'companiesReducers',
  'deskBookingsReducers',
  'membershipRequestsReducers',
  'membershipsReducers',
  'networksReducers',
  'notificationsReducers',
  'organizationsReducers',
  'roomBookingsReducers',
  'settingsReducers',
  'usersReducers',
  'widgetsReducers',
];

/** Of a longer one home gets a part, which takes less time to read. */
const LONGEST_TEXT_AT_START = 50_000;

/** Changes that come within this time are written together. */
const batchMsec = 250;
const longestWaitMsec = 1000;

const pause = (msec: number) => new Promise<void>((resolve) => setTimeout(resolve, msec));

/** Not every browser tells when it is idle. */
const waitForIdle = () =>
  typeof requestIdleCallback === 'function'
    ? new Promise<void>((resolve) => requestIdleCallback(() => resolve(), { timeout: longestWaitMsec }))
    : pause(0);

/** In place of what the storage holds but can't give back. */
const UNREADABLE = '?';

const isSilence = (error: unknown) => (error as Error | undefined)?.name === 'TimeoutError';

export const getStorageKey = (key: SavedKey) => `primary.${key}`;
const getWholeKey = (key: SavedKey) => `${getStorageKey(key)}.whole`;

/** Each day brings its bookings: if they all stayed, every start would take longer than the one before. */
const forgetEnded = ({ settingsReducers }: RootState) =>
  ({ type: FORGET_ENDED, now: Date.now(), userRef: settingsReducers.userRef }) as const;

interface Saved {
  /** This is what home shows of the slice. All of it has a text of its own. */
  isPart?: true;
  slice?: unknown;
  version?: unknown;
}

function encode<Key extends SavedKey>(key: Key, slice: RootState[Key], isPart?: true): string {
  const saved: Saved = { isPart, slice: toSaved[key]?.(slice) ?? slice, version };
  return JSON.stringify(saved);
}

/** Nothing when the text is damaged or of a version that this one can't read. */
function decode(key: SavedKey, text: string): Saved | undefined {
  try {
    const saved = JSON.parse(text) as Saved | null;
    const isReadable =
      typeof saved?.version === 'number' &&
      saved.version >= (readableSince[key] ?? oldestVersion) &&
      saved.version <= version;
    return isReadable && saved.slice ? saved : undefined;
  } catch {
    return undefined;
  }
}

/** Keeps the store's slices on the device, each under a key of its own, so that only what changed is written. */
export function createPersistence(store: Store, storage: KeyValueStorage) {
  const keys = getKeys(store.getState()).filter((key) => key !== 'intlReducers');
  /** Whose store it is that is saved. */
  let owner: string | undefined;
  /** Of these the storage may hold something else than the store: it gave no answer. */
  const unknown = new Set<SavedKey>();
  let written: Partial<RootState> = {};
  let isWriting = false;
  let unsubscribe: (() => void) | undefined;
  const inParts = new Set<SavedKey>();
  /** The slices that are still to be read, with what is there of them, and what has happened meanwhile. */
  let missing: { actions: Action[]; parts: Map<SavedKey, unknown> } | undefined;

  const remove = (storageKey: string) => storage.removeItem(storageKey).catch(() => undefined);

  /** A storage that refuses even this has nothing to give at the next start either. */
  const erase = (key: SavedKey) => Promise.all([getWholeKey(key), getStorageKey(key)].map(remove));

  async function read(key: SavedKey, storageKey = getStorageKey(key)): Promise<Saved | undefined> {
    const text = await storage.getItem(storageKey).catch((error) => {
      if (!isSilence(error)) return UNREADABLE;
      unknown.add(key);
      return null;
    });
    const saved = text ? decode(key, text) : undefined;
    if (saved?.isPart) inParts.add(key);
    // Another version might be able to read it, long after the person whom it is about has signed out.
    if (text && !saved) await erase(key);
    return saved;
  }

  async function write(key: SavedKey) {
    const state = store.getState();
    written = { ...written, [key]: state[key] };
    const text = encode(key, reduce(state, forgetEnded(state))[key]);
    const own = reduce(state, { type: KEEP_OWN, userRef: state.settingsReducers.userRef })[key];
    try {
      if (text.length > LONGEST_TEXT_AT_START && own !== state[key]) {
        await storage.setItem(getStorageKey(key), encode(key, own, true));
        await storage.setItem(getWholeKey(key), text);
        inParts.add(key);
      } else {
        // First, or nobody would look for it any more.
        if (inParts.has(key)) await storage.removeItem(getWholeKey(key));
        inParts.delete(key);
        await storage.setItem(getStorageKey(key), text);
      }
      unknown.delete(key);
    } catch (error) {
      // What was saved before is the same person's, and better than nothing at the next start.
      if (isSilence(error)) unknown.add(key);
      else await erase(key);
    }
  }

  /** At once, because the app may be closed next: better nothing at its next start than what somebody else had. */
  function forgetFormerOwner() {
    const state = store.getState();
    const { userRef } = state.settingsReducers;
    if (userRef === owner) return;
    owner = userRef;
    for (const key of keys) {
      if (state[key] === written[key] && !unknown.has(key)) continue;
      written = { ...written, [key]: undefined };
      void erase(key);
    }
    unknown.clear();
  }

  async function writeChanges() {
    const getChangedKey = () => keys.find((key) => store.getState()[key] !== written[key]);
    if (isWriting || !getChangedKey()) return;
    isWriting = true;
    await pause(batchMsec);
    for (let key = getChangedKey(); key && unsubscribe; key = getChangedKey()) {
      await waitForIdle();
      await write(key);
    }
    isWriting = false;
  }

  /** Reads what home does without, and puts it where it would be had it been there from the start. */
  async function restoreRest() {
    if (!missing) return;
    const { actions, parts } = missing;
    missing = undefined;
    const slices = await Promise.all(
      Array.from(parts, async ([key, part]) => {
        const whole = await read(key, part ? getWholeKey(key) : getStorageKey(key));
        return [key, whole?.slice ?? part];
      }),
    );
    const saved = reduce(undefined, { type: RESTORE, payload: Object.fromEntries(slices) });
    const current = actions.reduce(reduce, saved);
    const pick = (state: RootState): Partial<RootState> =>
      Object.fromEntries(Array.from(parts.keys(), (key) => [key, state[key]]));
    written = { ...written, ...pick(saved) };
    store.replaceReducer((state) => ({ ...state, ...pick(current) }) as RootState);
    store.replaceReducer(reduce);

    const follow = () => {
      forgetFormerOwner();
      void writeChanges();
    };
    unsubscribe = store.subscribe(follow);
    follow();
    store.dispatch(forgetEnded(store.getState()));
  }

  return {
    /**
     * Fills the store with what was saved; what is missing, damaged or of a newer version starts empty. For home what it
     * shows is enough: `restoreRest` brings the others, and nothing is written before.
     */
    async restore({ isForHome = false } = {}) {
      const first = isForHome ? homeKeys : keys;
      const slices = await Promise.all(first.map(async (key) => ({ key, ...(await read(key)) })));
      const found = slices.filter(({ slice }) => slice);
      const payload: SavedState | undefined = found.length
        ? Object.fromEntries(found.map(({ key, slice }) => [key, slice]))
        : undefined;
      store.dispatch({ type: RESTORE, payload });
      written = store.getState();
      owner = written.settingsReducers?.userRef;

      const actions: Action[] = [];
      const parts = new Map<SavedKey, unknown>();
      for (const key of keys) if (!first.includes(key)) parts.set(key, undefined);
      for (const { isPart, key, slice } of found) if (isPart) parts.set(key, slice);
      missing = { actions, parts };
      store.replaceReducer((state, action) => {
        actions.push(action);
        return reduce(state, action);
      });
      if (!isForHome) await restoreRest();
    },
    restoreRest,
    async purge() {
      // First, so that nothing of it is written again.
      store.dispatch({ type: PURGE });
      await Promise.all(keys.map(erase));
    },
    stop() {
      unsubscribe?.();
      unsubscribe = undefined;
    },
  };
}
