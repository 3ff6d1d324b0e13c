/*
 * Runs the Android storage against a folder that is a map from file names to texts, and checks
 * that a text moves between file and database without leaving a copy.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from './storage.android';

/**
 * Jest lifts the mock above this line and only lets it use outer names that begin with `mock`.
 */
const mockFiles = new Map<string, string>();
jest.mock('expo-file-system', () => ({
  File: class {
    name: string;
    constructor(_folder: string, name: string) {
      this.name = name;
    }
    get exists() {
      return mockFiles.has(this.name);
    }
    delete() {
      if (!mockFiles.delete(this.name)) throw new Error('There is no such file.');
    }
    text = async () => mockFiles.get(this.name);
    write = (text: string) => mockFiles.set(this.name, text);
  },
  Paths: { document: { list: () => Array.from(mockFiles.keys(), (name) => ({ name })) } },
}));

test('the last text is read back however long it and those before it were, and nothing outlives its removal', async () => {
  // 6 × 400,000 is 2,400,000 characters, too many for the row limit checked below.
  const long = 'Mara, '.repeat(400_000);
  for (const people of ['Mara', long, 'Leo', long]) {
    await storage.setItem('people', people);
    expect(await storage.getItem('people')).toBe(people);
    const rows = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
    expect(rows.join().length).toBeLessThan(2_000_000);
  }
  await storage.removeItem('people');
  expect(await storage.getItem('people')).toBeNull();
  expect(mockFiles.size).toBe(0);
});
