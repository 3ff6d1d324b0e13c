/*
 * Runs the web storage against a fake local storage and a fake database that can fall silent and
 * wake up again. Short texts stay in `entries` and long ones go to `texts`, so the tests can look
 * into both for anything left behind. Fake timers make the wait for a silent database exact.
 */
import { storage } from './storage.web';

/**
 * 6 × 50,000 is 300,000 characters, above the 200,000 that local storage is given.
 */
const LONG = 'Mara, '.repeat(50_000);

/** A browser's storages. While its database is silent, questions wait for their answer. */
function takeBrowser() {
  const entries = new Map<string, string>();
  const texts = new Map<string, string>();
  const waiting: (() => void)[] = [];
  const browser = { entries, isSilent: false, texts, wake: () => {} };
  browser.wake = () => {
    browser.isSilent = false;
    for (const go of waiting.splice(0)) go();
  };
  const request = (work: () => unknown) => {
    const asked: { onsuccess?: () => void; result?: unknown } = {};
    // The work is done only when the answer comes, so a question asked in silence still takes
    // effect after `wake`, even if its asker has given up.
    const go = () => {
      asked.result = work();
      asked.onsuccess?.();
    };
    if (browser.isSilent) waiting.push(go);
    else void Promise.resolve().then(go);
    return asked;
  };
  const table = {
    delete: (key: string) => request(() => texts.delete(key)),
    get: (key: string) => request(() => texts.get(key)),
    put: (value: string, key: string) => request(() => texts.set(key, value)),
  };
  const database = { close: () => undefined, transaction: () => ({ objectStore: () => table }) };
  Object.assign(globalThis, {
    indexedDB: { open: () => request(() => database) },
    localStorage: {
      getItem: (key: string) => entries.get(key) ?? null,
      removeItem: (key: string) => entries.delete(key),
      setItem: (key: string, value: string) => entries.set(key, value),
    },
  });
  return browser;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What becomes of it, after how many seconds. */
async function time(work: Promise<unknown>) {
  const start = Date.now();
  // Handled before the clock moves, or a rejection on the way would count as unhandled.
  const settled = work.then(
    () => ['done', Date.now() - start],
    ({ name }) => [name, Date.now() - start],
  );
  await jest.advanceTimersByTimeAsync(10_000);
  return settled;
}

test('a long text is read back, and nothing outlives its removal', async () => {
  const { entries, texts } = takeBrowser();
  for (const people of ['Mara', LONG, 'Leo', LONG]) {
    await storage.setItem('people', people);
    expect(await storage.getItem('people')).toBe(people);
  }
  await storage.removeItem('people');
  expect(await storage.getItem('people')).toBeNull();
  expect([entries.size, texts.size]).toEqual([0, 0]);
});

test('a database that doesn’t answer is waited for once, and keeps nothing that was taken away', async () => {
  const browser = takeBrowser();
  await storage.setItem('people', LONG);
  browser.isSilent = true;
  expect(await time(storage.getItem('people'))).toEqual(['TimeoutError', 3000]);
  // Fails at once, since the first timeout is remembered for every key.
  expect(await time(storage.setItem('rooms', LONG))).toEqual(['TimeoutError', 0]);
  // A short text needs no database: the old long one is only marked as a remainder.
  expect(await time(storage.setItem('people', 'Leo'))).toEqual(['done', 0]);
  expect(await storage.getItem('people')).toBe('Leo');

  browser.wake();
  await jest.advanceTimersByTimeAsync(0);
  // This read also starts the removal of the marked remainder, which the database now answers.
  expect(await storage.getItem('people')).toBe('Leo');
  expect(await storage.getItem('rooms')).toBeNull();
  await jest.advanceTimersByTimeAsync(0);
  expect(browser.texts.size).toBe(0);
});
