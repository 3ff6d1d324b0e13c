import type { KeyValueStorage } from './storage';

export const storage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(key),
  removeItem: async (key) => localStorage.removeItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
};

/** Tells when another window of the same browser has changed what is saved under the key. */
export function onSavedElsewhere(key: string, listener: () => void): () => void {
  const onStorage = (event: StorageEvent) => {
    if (event.key === key) listener();
  };
  window.addEventListener('storage', onStorage);
  return () => window.removeEventListener('storage', onStorage);
}
