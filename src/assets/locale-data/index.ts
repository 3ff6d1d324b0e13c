import type { MessageFormatElement } from 'react-intl';
import type { LocaleKey } from '../../utils/locales';

/** A catalogue only overrides: a text that it lacks shows in English, so English needs none. */
const catalogues: Partial<Record<LocaleKey, () => Promise<{ default: object }>>> = {
  de: () => import('./de.json'),
  es: () => import('./es.json'),
  fr: () => import('./fr.json'),
  ko: () => import('./ko.json'),
  pt: () => import('./pt.json'),
  ru: () => import('./ru.json'),
  uk: () => import('./uk.json'),
};

/** The texts of a locale by message id, already parsed. */
export async function loadMessages(locale: LocaleKey) {
  const catalogue = await catalogues[locale]?.();
  return catalogue?.default as Record<string, MessageFormatElement[]> | undefined;
}
