import AsyncStorage from '@react-native-async-storage/async-storage';

/** Fails with a `TimeoutError` where it doesn't answer for a while: what it holds may be whole. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  removeItem(key: string): Promise<void>;
  setItem(key: string, value: string): Promise<void>;
}

/** Texts that stay on the device between starts. */
export const storage: KeyValueStorage = AsyncStorage;

/** Only browsers show the app in several windows. */
export const onSavedElsewhere = (_key: string, _listener: () => void) => () => undefined;
