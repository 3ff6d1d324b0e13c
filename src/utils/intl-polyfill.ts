/*
 * Fills the gaps in an engine's `Intl` for one language at a time, loading code and data only
 * where they are needed. For each facility `provide` asks `isSupported` whether the built-in one
 * will do; if not, it installs the replacement and then loads the language's data into it.
 * `replaced` remembers across calls what has been installed, since from then on each further
 * language needs its data too. Number formatting gets a closer look by `formatsNumbers`, because
 * an engine's own claim is not enough there.
 */
import { Locale } from './Locale';
import type { LocaleKey } from './locales';

/**
 * A function and not a promise, so that nothing is fetched until it is called.
 */
type Load = () => Promise<unknown>;

interface Facility {
  name: 'DisplayNames' | 'ListFormat' | 'NumberFormat' | 'PluralRules' | 'RelativeTimeFormat';
  install: Load;
  /**
   * The record must have an entry for each locale key: a new language without its data does not
   * compile.
   */
  data: Record<LocaleKey, Load>;
}

/**
 * Kept out of the list below, so `intlPolyfill` does not load it.
 */
const displayNames: Facility = {
  name: 'DisplayNames',
  install: () => import('@formatjs/intl-displaynames/polyfill-force.js'),
  data: {
    de: () => import('@formatjs/intl-displaynames/locale-data/de.js'),
    en: () => import('@formatjs/intl-displaynames/locale-data/en.js'),
    'en-GB': () => import('@formatjs/intl-displaynames/locale-data/en-GB.js'),
    es: () => import('@formatjs/intl-displaynames/locale-data/es.js'),
    fr: () => import('@formatjs/intl-displaynames/locale-data/fr.js'),
    ko: () => import('@formatjs/intl-displaynames/locale-data/ko.js'),
    pt: () => import('@formatjs/intl-displaynames/locale-data/pt.js'),
    ru: () => import('@formatjs/intl-displaynames/locale-data/ru.js'),
    uk: () => import('@formatjs/intl-displaynames/locale-data/uk.js'),
  },
};

/** Number and relative-time formatting ask for plural rules, which therefore come before them. */
const facilities: Facility[] = [
  {
    name: 'ListFormat',
    install: () => import('@formatjs/intl-listformat/polyfill-force.js'),
    data: {
      de: () => import('@formatjs/intl-listformat/locale-data/de.js'),
      en: () => import('@formatjs/intl-listformat/locale-data/en.js'),
      'en-GB': () => import('@formatjs/intl-listformat/locale-data/en-GB.js'),
      es: () => import('@formatjs/intl-listformat/locale-data/es.js'),
      fr: () => import('@formatjs/intl-listformat/locale-data/fr.js'),
      ko: () => import('@formatjs/intl-listformat/locale-data/ko.js'),
      pt: () => import('@formatjs/intl-listformat/locale-data/pt.js'),
      ru: () => import('@formatjs/intl-listformat/locale-data/ru.js'),
      uk: () => import('@formatjs/intl-listformat/locale-data/uk.js'),
    },
  },
  {
    name: 'PluralRules',
    install: () => import('@formatjs/intl-pluralrules/polyfill-force.js'),
    data: {
      de: () => import('@formatjs/intl-pluralrules/locale-data/de.js'),
      // British English shares these rules in the next entry; the other facilities have data of
      // its own.
      en: () => import('@formatjs/intl-pluralrules/locale-data/en.js'),
      'en-GB': () => import('@formatjs/intl-pluralrules/locale-data/en.js'),
      es: () => import('@formatjs/intl-pluralrules/locale-data/es.js'),
      fr: () => import('@formatjs/intl-pluralrules/locale-data/fr.js'),
      ko: () => import('@formatjs/intl-pluralrules/locale-data/ko.js'),
      pt: () => import('@formatjs/intl-pluralrules/locale-data/pt.js'),
      ru: () => import('@formatjs/intl-pluralrules/locale-data/ru.js'),
      uk: () => import('@formatjs/intl-pluralrules/locale-data/uk.js'),
    },
  },
  {
    name: 'NumberFormat',
    install: () => import('@formatjs/intl-numberformat/polyfill-force.js'),
    data: {
      de: () => import('@formatjs/intl-numberformat/locale-data/de.js'),
      en: () => import('@formatjs/intl-numberformat/locale-data/en.js'),
      'en-GB': () => import('@formatjs/intl-numberformat/locale-data/en-GB.js'),
      es: () => import('@formatjs/intl-numberformat/locale-data/es.js'),
      fr: () => import('@formatjs/intl-numberformat/locale-data/fr.js'),
      ko: () => import('@formatjs/intl-numberformat/locale-data/ko.js'),
      pt: () => import('@formatjs/intl-numberformat/locale-data/pt.js'),
      ru: () => import('@formatjs/intl-numberformat/locale-data/ru.js'),
      uk: () => import('@formatjs/intl-numberformat/locale-data/uk.js'),
    },
  },
  {
    name: 'RelativeTimeFormat',
    install: () => import('@formatjs/intl-relativetimeformat/polyfill-force.js'),
    data: {
      de: () => import('@formatjs/intl-relativetimeformat/locale-data/de.js'),
      en: () => import('@formatjs/intl-relativetimeformat/locale-data/en.js'),
      'en-GB': () => import('@formatjs/intl-relativetimeformat/locale-data/en-GB.js'),
      es: () => import('@formatjs/intl-relativetimeformat/locale-data/es.js'),
      fr: () => import('@formatjs/intl-relativetimeformat/locale-data/fr.js'),
      ko: () => import('@formatjs/intl-relativetimeformat/locale-data/ko.js'),
      pt: () => import('@formatjs/intl-relativetimeformat/locale-data/pt.js'),
      ru: () => import('@formatjs/intl-relativetimeformat/locale-data/ru.js'),
      uk: () => import('@formatjs/intl-relativetimeformat/locale-data/uk.js'),
    },
  },
];

/**
 * Filled by `provide` and never emptied: a name in here skips the support check for good.
 */
const replaced = new Set<Facility['name']>();

/**
 * The engine of iPhones formats numbers, but knows neither the words for days and months nor short forms nor a number's
 * parts, and says so of none.
 */
function formatsNumbers(locale: LocaleKey) {
  const format = (value: number, options: Intl.NumberFormatOptions) =>
    new Intl.NumberFormat(locale, options).format(value);
  // An engine without the words gives the bare number or the unit's English key. Three is used
  // because the plural tells them apart even in English: "3 days" passes and "3 day" does not,
  // while with one the right answer, "1 day", would look like a failure.
  const hasUnit = (unit: string) =>
    !['3', `3 ${unit}`].includes(format(3, { style: 'unit', unit, unitDisplay: 'long' }));
  // Engines may throw at an option or method they lack; that counts as not supported, just like a
  // wrong result.
  try {
    const money = new Intl.NumberFormat(locale, {
      currency: 'EUR',
      currencyDisplay: 'narrowSymbol',
      style: 'currency',
    });
    // In German, for example, "3 Tage" must come out for days, a compact million must differ from
    // "1.000.000", and the parts of an amount must include its currency. One failure is enough to
    // replace the whole formatter.
    return (
      ['hour', 'day', 'month'].every(hasUnit) &&
      format(1e6, { notation: 'compact' }) !== format(1e6, {}) &&
      money.formatToParts(0).some(({ type }) => type === 'currency')
    );
  } catch {
    return false;
  }
}

function isSupported(name: Facility['name'], locale: LocaleKey) {
  // Typed as possibly undefined because an engine may lack the constructor altogether.
  const facility: { supportedLocalesOf(locale: string): string[] } | undefined = Intl[name];
  if (!facility || facility.supportedLocalesOf(locale).length === 0) return false;
  return name !== 'NumberFormat' || formatsNumbers(locale);
}

/**
 * A failed import rejects and reaches the caller. If only the data failed, the name is already in
 * `replaced`, so a later call for that language tries the data again.
 */
async function provide({ data, install, name }: Facility, locale: LocaleKey) {
  // A replacement calls British English supported as soon as it knows English: it is handed the data all the same.
  if (!replaced.has(name) && isSupported(name, locale)) return;
  // Comes before the data, which is added to the installed replacement. For a second language the
  // import yields the module already loaded, without running it again.
  await install();
  replaced.add(name);
  await data[locale]();
}

/** Makes sure that lists, plurals, numbers and relative times can be formatted in a language. */
export async function intlPolyfill(locale: LocaleKey) {
  // Done before the loop, so that the replacements find it; `polyfillDisplayNames` does not see to
  // it itself.
  if (!('Locale' in Intl)) Object.assign(Intl, { Locale });
  // One after another, not in parallel: the order of the list holds only if each is finished
  // before the next is checked.
  for (const facility of facilities) await provide(facility, locale);
}

/** The same for the names of currencies, which no page shows that stands when the app has started. */
export const polyfillDisplayNames = (locale: LocaleKey) => provide(displayNames, locale);
