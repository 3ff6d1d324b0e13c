import { type LocaleKey, languages } from '@/assets/locale-data';
import { getKeys } from './keys';

export type { LocaleKey };

const localesSupported = getKeys(languages);

export const getLocalesWithNativeName = () =>
  localesSupported.map((key) => ({ key, nativeName: languages[key].nativeName }));

export const getLocaleDefault = (): LocaleKey => 'en';

export const getISO6391 = (tag: string) => tag.replace(/[-_].*/, '');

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
