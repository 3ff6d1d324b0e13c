export function getPreferredLanguages(): string[] {
  return [...navigator.languages];
}

export function onPreferredLanguagesChange(listener: (languages: string[]) => void): () => void {
  const tell = () => listener(getPreferredLanguages());
  window.addEventListener('languagechange', tell);
  return () => window.removeEventListener('languagechange', tell);
}
