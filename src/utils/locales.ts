export const LocaleKeys = {
  DE: 'de',
  EN: 'en',
  EN_GB: 'en-GB',
  ES: 'es',
  FR: 'fr',
  KO: 'ko',
  PT: 'pt',
  RU: 'ru',
  UK: 'uk',
} as const;

export type LocaleKey = (typeof LocaleKeys)[keyof typeof LocaleKeys];

const localesSupported: readonly LocaleKey[] = Object.values(LocaleKeys);

const localesWithNativeName: readonly { key: LocaleKey; nativeName: string }[] = [
  { key: LocaleKeys.DE, nativeName: 'Deutsch' },
  { key: LocaleKeys.EN, nativeName: 'English' },
  { key: LocaleKeys.EN_GB, nativeName: 'English (United Kingdom)' },
  { key: LocaleKeys.ES, nativeName: 'español' },
  { key: LocaleKeys.FR, nativeName: 'français' },
  { key: LocaleKeys.PT, nativeName: 'português' },
  { key: LocaleKeys.RU, nativeName: 'русский' },
  { key: LocaleKeys.UK, nativeName: 'українська' },
  { key: LocaleKeys.KO, nativeName: '한국어' },
];

export const getLocalesWithNativeName = () => localesWithNativeName;

export const getLocaleDefault = (): LocaleKey => LocaleKeys.EN;

export const getISO6391 = (tag: string) => tag.slice(0, 2);

/** The first of the device's languages that the app knows: an earlier language wins over a later exact match. */
export function getLocaleBestSupported(deviceTags: readonly string[]): LocaleKey {
  for (const tag of deviceTags.flatMap((deviceTag) => [deviceTag, getISO6391(deviceTag)])) {
    const locale = localesSupported.find((key) => key === tag);
    if (locale) return locale;
  }
  return getLocaleDefault();
}

/** The supported locale for the language that the service keeps for a person, who may have chosen none. */
export const getLocaleSupported = (locale: string | null | undefined) => getLocaleBestSupported(locale ? [locale] : []);
