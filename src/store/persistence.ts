import type { KeyValueStorage } from '@/platform/storage';
import { getKeys } from '@/utils/keys';
import type { SavedState } from './actions';
import { FORGET_ENDED, PURGE, RESTORE } from './session';
import { rootReducer } from './slices';
import type { RootState, Store } from './store';

type SavedKey = Exclude<keyof RootState, 'intlReducers'>;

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

/** Each day brings its bookings: if they all stayed, every start would take longer than the one before. */
const forgetEnded = ({ settingsReducers }: RootState) =>
  ({ type: FORGET_ENDED, now: Date.now(), userRef: settingsReducers.userRef }) as const;

function encode<Key extends SavedKey>(key: Key, state: RootState): string {
  const slice = rootReducer(state, forgetEnded(state))[key];
  return JSON.stringify({ version, slice: toSaved[key]?.(slice) ?? slice });
}

/** Nothing when the text is damaged or of a version that this one can't read. */
function decode(key: SavedKey, text: string): unknown {
  try {
    const saved = JSON.parse(text) as { slice?: unknown; version?: unknown } | null;
    const isReadable =
      typeof saved?.version === 'number' &&
      saved.version >= (readableSince[key] ?? oldestVersion) &&
      saved.version <= version;
    return isReadable ? saved.slice : undefined;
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

  /** A storage that refuses even this has nothing to give at the next start either. */
  const erase = (key: SavedKey) => storage.removeItem(getStorageKey(key)).catch(() => undefined);

  async function read(key: SavedKey): Promise<[SavedKey, unknown][]> {
    const text = await storage.getItem(getStorageKey(key)).catch((error) => {
      if (!isSilence(error)) return UNREADABLE;
      unknown.add(key);
      return null;
    });
    const slice = text && decode(key, text);
    if (slice) return [[key, slice]];
    // Another version might be able to read it, long after the person whom it is about has signed out.
    if (text) await erase(key);
    return [];
  }

  async function write(key: SavedKey) {
    const state = store.getState();
    written = { ...written, [key]: state[key] };
    try {
      await storage.setItem(getStorageKey(key), encode(key, state));
      unknown.delete(key);
    } catch (error) {
      // What was saved before is the same person's, and better than nothing at the next start.
      if (isSilence(error)) unknown.add(key);
      else await erase(key);
    }
  }

  /** Better nothing at the next start than what somebody else had. */
  function forgetFormerOwner() {
    const { userRef } = store.getState().settingsReducers;
    if (userRef === owner) return;
    owner = userRef;
    for (const key of unknown) void erase(key);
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

  return {
    /** Fills the store with what was saved; what is missing, damaged or of a newer version starts empty. */
    async restore() {
      const slices = (await Promise.all(keys.map(read))).flat();
      const payload: SavedState | undefined = slices.length ? Object.fromEntries(slices) : undefined;
      store.dispatch({ type: RESTORE, payload });
      written = store.getState();
      owner = written.settingsReducers?.userRef;
      unsubscribe = store.subscribe(() => {
        forgetFormerOwner();
        void writeChanges();
      });
      store.dispatch(forgetEnded(store.getState()));
    },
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
