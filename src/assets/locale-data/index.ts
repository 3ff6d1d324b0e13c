import type { MessageFormatElement } from 'react-intl';

interface Language {
  /** Its catalogue only overrides: a text that it lacks shows in English, so English needs none. */
  load?: () => Promise<{ default: object }>;
  nativeName: string;
}

/** Every language that the app speaks, as lists of languages show them. A catalogue is a file of this folder. */
export const languages = {
  de: { load: () => import('./de.json'), nativeName: 'Deutsch' },
  en: { nativeName: 'English' },
  'en-GB': { nativeName: 'English (United Kingdom)' },
  es: { load: () => import('./es.json'), nativeName: 'español' },
  fr: { load: () => import('./fr.json'), nativeName: 'français' },
  pt: { load: () => import('./pt.json'), nativeName: 'português' },
  ru: { load: () => import('./ru.json'), nativeName: 'русский' },
  uk: { load: () => import('./uk.json'), nativeName: 'українська' },
  ko: { load: () => import('./ko.json'), nativeName: '한국어' },
} satisfies Record<string, Language>;

export type LocaleKey = keyof typeof languages;

/** The texts of a locale by message id, already parsed. */
export async function loadMessages(locale: LocaleKey) {
  const { load }: Language = languages[locale];
  return (await load?.())?.default as Record<string, MessageFormatElement[]> | undefined;
}
