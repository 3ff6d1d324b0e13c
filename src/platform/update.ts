import { startUpdate as startStoreUpdate } from 'expo-in-app-updates';

/** Starts the store's own update, which stands in the way until it is done. Answers whether it began. */
export async function startUpdate(): Promise<boolean> {
  try {
    return await startStoreUpdate(true);
  } catch {
    return false;
  }
}

/** Phones run what their store gave them. */
export const canReload = async () => true;
export const loadNewestBuild = () => undefined;
export const renewPage = () => false;
