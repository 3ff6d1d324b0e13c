import type { KeyValueStorage } from './storage';

/** The browser draws nothing while it writes to its local storage, which also holds only a few million characters. */
const LONGEST_TEXT = 200_000;
/** Stands there in place of a text that is kept in a database. */
const KEPT_IN_DATABASE = 'kept in database';

function answer<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function withTexts<Result>(use: (texts: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
  const opening = indexedDB.open('storage', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('texts');
  const database = await answer(opening);
  const result = await answer(use(database.transaction('texts', 'readwrite').objectStore('texts')));
  database.close();
  return result;
}

/** What was long before mustn't outlive what takes its place. */
async function removeLongText(key: string) {
  if (localStorage.getItem(key) === KEPT_IN_DATABASE) await withTexts((texts) => texts.delete(key));
}

export const storage: KeyValueStorage = {
  async getItem(key) {
    const text = localStorage.getItem(key);
    return text === KEPT_IN_DATABASE ? ((await withTexts((texts) => texts.get(key))) ?? null) : text;
  },
  async removeItem(key) {
    await removeLongText(key);
    localStorage.removeItem(key);
  },
  async setItem(key, value) {
    if (value.length > LONGEST_TEXT) {
      await withTexts((texts) => texts.put(value, key));
      localStorage.setItem(key, KEPT_IN_DATABASE);
    } else {
      await removeLongText(key);
      localStorage.setItem(key, value);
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
