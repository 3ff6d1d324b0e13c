import type { KeyValueStorage } from './storage';

export const storage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(key),
  removeItem: async (key) => localStorage.removeItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
};
