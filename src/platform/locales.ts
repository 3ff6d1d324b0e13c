import { getLocales } from 'expo-localization';
import { AppState } from 'react-native';

/** Language tags in the person's own order, the dearest first. */
export function getPreferredLanguages(): string[] {
  return getLocales().map(({ languageTag }) => languageTag);
}

/** The person changes the languages in the system's settings, so they are compared on every return to the app. */
export function onPreferredLanguagesChange(listener: (languages: string[]) => void): () => void {
  let known = getPreferredLanguages().join();
  const subscription = AppState.addEventListener('change', (state) => {
    const languages = getPreferredLanguages();
    if (state !== 'active' || languages.join() === known) return;
    known = languages.join();
    listener(languages);
  });
  return () => subscription.remove();
}
