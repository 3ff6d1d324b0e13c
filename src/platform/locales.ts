import { getLocales } from 'expo-localization';
import { AppState } from 'react-native';

/** Language tags in the person's own order, the dearest first. */
export function getPreferredLanguages(): string[] {
  return getLocales().map(({ languageTag }) => languageTag);
}

/** The person changes the languages in the system's settings, so that every return to the app may bring others. */
export function onPreferredLanguagesChange(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
