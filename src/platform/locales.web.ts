export function getPreferredLanguages(): string[] {
  return [...navigator.languages];
}

/** Also tells when the texts of a language may have become available that couldn't be fetched before. */
export function onPreferredLanguagesChange(listener: (languages: string[]) => void): () => void {
  const tell = () => listener(getPreferredLanguages());
  const events = ['languagechange', 'online', 'focus'];
  for (const event of events) window.addEventListener(event, tell);
  return () => {
    for (const event of events) window.removeEventListener(event, tell);
  };
}
