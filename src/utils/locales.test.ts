/*
 * Checks how language tags lead to a supported locale. Matching is exact, then by the part before
 * the hyphen: "en-gb" gives "en", and "kok-IN" does not pass for Korean, "ko".
 */
import { getLocaleBestSupported, getLocaleSupported } from './locales';

test.each([
  [['en-GB'], 'en-GB'],
  [['en-US', 'en-GB'], 'en'],
  [['en-GB', 'en-US'], 'en-GB'],
  [['en-gb'], 'en'],
  [['es-419'], 'es'],
  [['zh-Hans-CN', 'fr-CA'], 'fr'],
  [['zh-CN'], 'en'],
  [['kok-IN'], 'en'],
  [[], 'en'],
])('a device that prefers %j shows the app in %s', (deviceTags, locale) => {
  expect(getLocaleBestSupported(deviceTags)).toBe(locale);
});

test.each([
  ['pt', 'pt'],
  ['de-AT', 'de'],
  ['xx', 'en'],
  ['', 'en'],
  [null, 'en'],
])('the stored language %j becomes %s', (stored, locale) => {
  expect(getLocaleSupported(stored)).toBe(locale);
});
