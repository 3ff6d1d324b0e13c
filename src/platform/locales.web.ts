export function getPreferredLanguages(): string[] {
  return [...navigator.languages];
}

/** Also tells when the texts of a language may have become available that couldn't be fetched before. */
export function onPreferredLanguagesChange(listener: () => void): () => void {
  const events = ['languagechange', 'online', 'focus'];
  for (const event of events) window.addEventListener(event, listener);
  return () => {
    for (const event of events) window.removeEventListener(event, listener);
  };
}
