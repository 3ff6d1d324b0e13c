import { loadAsync } from 'expo-font';

/** `file` is what an import of it gives. */
export const loadFont = (name: string, file: string) => loadAsync(name, file);
