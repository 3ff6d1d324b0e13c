import type { KeyValueStorage } from './storage';

/** The browser draws nothing while it writes to its local storage, which also holds only a few million characters. */
const LONGEST_TEXT = 200_000;
/** Stands there in place of a text that is kept in a database. */
const KEPT_IN_DATABASE = 'kept in database';
/** Some browsers leave their databases without any answer until they are started again. */
const LONGEST_SILENCE_MSEC = 3000;

function answer<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

type Use<Result> = (texts: IDBObjectStore) => IDBRequest<Result>;

async function ask<Result>(use: Use<Result>): Promise<Result> {
  const opening = indexedDB.open('storage', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('texts');
  const database = await answer(opening);
  const result = await answer(use(database.transaction('texts', 'readwrite').objectStore('texts')));
  database.close();
  return result;
}

let isSilent = false;

/** Fails with a `TimeoutError` when there is no answer; until one comes after all, nobody waits for the next. */
function withTexts<Result>(use: Use<Result>): Promise<Result> {
  const silence = new DOMException('The database doesn’t answer.', 'TimeoutError');
  if (isSilent) return Promise.reject(silence);
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      isSilent = true;
      reject(silence);
    }, LONGEST_SILENCE_MSEC);
    const hear = () => {
      isSilent = false;
      clearTimeout(timer);
    };
    ask(use).then(resolve, reject).finally(hear);
  });
}

/** Stands in the local storage for as long as the database may hold a text that is of no use any more. */
const getRemainder = (key: string) => `${key} remains in database`;

/** Tries it again at the next start where the database doesn't answer. */
async function removeRemainder(key: string) {
  if (localStorage.getItem(getRemainder(key)) === null) return;
  const forget = () => localStorage.removeItem(getRemainder(key));
  await withTexts((texts) => texts.delete(key)).then(forget, () => undefined);
}

/** What was long before mustn't outlive what takes its place. */
async function replaceLongText(key: string, replace: () => void) {
  if (localStorage.getItem(key) === KEPT_IN_DATABASE) localStorage.setItem(getRemainder(key), '');
  replace();
  await removeRemainder(key);
}

export const storage: KeyValueStorage = {
  async getItem(key) {
    const text = localStorage.getItem(key);
    if (text === KEPT_IN_DATABASE) return (await withTexts((texts) => texts.get(key))) ?? null;
    void removeRemainder(key);
    return text;
  },
  async removeItem(key) {
    await replaceLongText(key, () => localStorage.removeItem(key));
  },
  async setItem(key, value) {
    if (value.length > LONGEST_TEXT) {
      // It may arrive in the database after nobody has waited for it any longer.
      localStorage.setItem(getRemainder(key), '');
      await withTexts((texts) => texts.put(value, key));
      localStorage.setItem(key, KEPT_IN_DATABASE);
      localStorage.removeItem(getRemainder(key));
    } else {
      await replaceLongText(key, () => localStorage.setItem(key, value));
    }
  },
};

/** Tells when another window of the same browser has changed what is saved under the key. */
export function onSavedElsewhere(key: string, listener: () => void): () => void {
  const onStorage = (event: StorageEvent) => {
    if (event.key === key) listener();
  };
  window.addEventListener('storage', onStorage);
  return () => window.removeEventListener('storage', onStorage);
}
