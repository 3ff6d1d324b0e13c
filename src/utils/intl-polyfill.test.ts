/**
 * Checks when built-in formatters are kept and when they are replaced, by taking parts of `Intl`
 * away or putting weaker ones in. Each test changes the global `Intl`, loads a fresh copy of the
 * module through `polyfill`, and reads real formatted text; `afterEach` then puts the engine's own
 * properties back.
 */
const { NumberFormat } = Intl;
/**
 * Descriptors, because the properties of `Intl` are not enumerable and a plain spread of it would
 * copy none.
 */
const native = { ...Object.getOwnPropertyDescriptors(Intl) };

/** What has been replaced once stays so, as long as the module does. */
async function polyfill(...locales: Parameters<typeof import('./intl-polyfill').intlPolyfill>[0][]) {
  jest.resetModules();
  const { intlPolyfill, polyfillDisplayNames } = await import('./intl-polyfill');
  for (const locale of locales) {
    await intlPolyfill(locale);
    await polyfillDisplayNames(locale);
  }
}

afterEach(() => {
  jest.restoreAllMocks();
  // Brings back deleted properties as well as replaced ones.
  Object.defineProperties(Intl, native);
});

test('a device that knows the language keeps its own formatting', async () => {
  await polyfill('de');
  expect(Intl.PluralRules).toBe(native.PluralRules.value);
  expect(Intl.NumberFormat).toBe(NumberFormat);
});

test('a device without a facility, or without its data for the language, gets both', async () => {
  for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat']) {
    Reflect.deleteProperty(Intl, name);
  }
  // The constructor stays but claims no language, which is the second way to count as unsupported.
  jest.spyOn(NumberFormat, 'supportedLocalesOf').mockReturnValue([]);

  await polyfill('de', 'en', 'en-GB', 'ru');

  expect(new Intl.RelativeTimeFormat('de', { numeric: 'auto' }).format(-1, 'day')).toBe('gestern');
  expect(new Intl.ListFormat('en').format(['a', 'b', 'c'])).toBe('a, b, and c');
  expect(new Intl.ListFormat('en-GB').format(['a', 'b', 'c'])).toBe('a, b and c');
  expect(new Intl.PluralRules('en-GB').select(1)).toBe('one');
  expect(new Intl.PluralRules('ru').select(3)).toBe('few');
  expect(new Intl.DisplayNames('ru', { type: 'region' }).of('DE')).toBe('Германия');
  expect(new Intl.NumberFormat('de', { style: 'currency', currency: 'EUR' }).format(1234.5)).toBe('1.234,50\u00a0€');
});

/**
 * Each of these still inherits `supportedLocalesOf` and so claims German: only trying them out
 * shows what is missing.
 */
const lacking = {
  'the parts of a number': class extends NumberFormat {
    formatToParts(): never {
      throw new Error('unimplemented');
    }
  },
  'short forms': class extends NumberFormat {
    constructor(locale: string, options?: Intl.NumberFormatOptions) {
      // Compact notation is dropped, so a million reads the same with and without it.
      super(locale, { ...options, notation: 'standard' });
    }
  },
  'the words for days': class extends NumberFormat {
    constructor(locale: string, options?: Intl.NumberFormatOptions) {
      // Without its options a day formats as a bare "3".
      super(locale, options?.unit === 'day' ? {} : options);
    }
  },
};

test.each(Object.entries(lacking))('an engine without %s gets them', async (_, LackingFormat) => {
  Object.assign(Intl, { NumberFormat: LackingFormat });
  await polyfill('de');
  const { format } = new Intl.NumberFormat('de', { style: 'unit', unit: 'day', unitDisplay: 'long' });
  const money = new Intl.NumberFormat('de', { currency: 'EUR', notation: 'compact', style: 'currency' });
  expect([format(3), money.format(1.2e6), money.formatToParts(0).at(-1)?.value]).toEqual([
    '3 Tage',
    '1,2\u00a0Mio.\u00a0€',
    '€',
  ]);
});
