import AsyncStorage from '@react-native-async-storage/async-storage';
import { File, Paths } from 'expo-file-system';
import type { KeyValueStorage } from './storage';

/** The system's database holds 6 MB in all, and can't read a text of over 2 MB back: longer ones have a file each. */
const LONGEST_TEXT = 100_000;

const getFile = (key: string) => new File(Paths.document, key);

let keysWithFile: Set<string> | undefined;

/** One look at the folder takes less time than one for each key. */
function getKeysWithFile() {
  keysWithFile ??= new Set(Paths.document.list().map(({ name }) => name));
  return keysWithFile;
}

function removeFile(key: string) {
  if (!getKeysWithFile().has(key)) return;
  const file = getFile(key);
  if (file.exists) file.delete();
  getKeysWithFile().delete(key);
}

export const storage: KeyValueStorage = {
  async getItem(key) {
    return getKeysWithFile().has(key) ? getFile(key).text() : AsyncStorage.getItem(key);
  },
  async removeItem(key) {
    removeFile(key);
    await AsyncStorage.removeItem(key);
  },
  async setItem(key, value) {
    if (value.length > LONGEST_TEXT) {
      getKeysWithFile().add(key);
      getFile(key).write(value);
      await AsyncStorage.removeItem(key);
    } else {
      await AsyncStorage.setItem(key, value);
      removeFile(key);
    }
  },
};

/** Only browsers show the app in several windows. */
export const onSavedElsewhere = (_key: string, _listener: () => void) => () => undefined;
