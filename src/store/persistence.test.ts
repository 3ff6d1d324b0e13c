import type { KeyValueStorage } from '../platform/storage';
import { createPersistence } from './persistence';
import { createStore } from './store';

const appConfig = { id: 'network' };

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

const settle = () => new Promise((resolve) => setTimeout(resolve, 400));

test('what was saved is there at the next start, without how its last request went', async () => {
  const { storage, written } = createStorage();
  const store = createStore();
  const persistence = createPersistence(store, storage);
  await persistence.restore();
  store.dispatch({ type: 'FETCH_APP_CONFIG_GET_SUCCESS', meta: {}, payload: appConfig });
  await settle();
  persistence.stop();
  expect(written).toEqual(['primary.appConfigReducers']);

  const nextStore = createStore();
  await createPersistence(nextStore, storage).restore();
  expect(nextStore.getState().appConfigReducers).toEqual({ appConfig });
});
