import { intlPolyfill } from './intl-polyfill';

const native = { ...Object.getOwnPropertyDescriptors(Intl) };

afterEach(() => {
  jest.restoreAllMocks();
  Object.defineProperties(Intl, native);
});

test('a device that knows the language keeps its own formatting', async () => {
  await intlPolyfill('de');
  expect(Intl.PluralRules).toBe(native.PluralRules.value);
  expect(Intl.NumberFormat).toBe(native.NumberFormat.value);
});

test('a device without a facility, or without its data for the language, gets both', async () => {
  for (const name of ['DisplayNames', 'ListFormat', 'PluralRules', 'RelativeTimeFormat']) {
    Reflect.deleteProperty(Intl, name);
  }
  jest.spyOn(Intl.NumberFormat, 'supportedLocalesOf').mockReturnValue([]);

  await intlPolyfill('de');
  await intlPolyfill('en');
  await intlPolyfill('en-GB');
  await intlPolyfill('ru');

  expect(new Intl.RelativeTimeFormat('de', { numeric: 'auto' }).format(-1, 'day')).toBe('gestern');
  expect(new Intl.ListFormat('en').format(['a', 'b', 'c'])).toBe('a, b, and c');
  expect(new Intl.ListFormat('en-GB').format(['a', 'b', 'c'])).toBe('a, b and c');
  expect(new Intl.PluralRules('ru').select(3)).toBe('few');
  expect(new Intl.DisplayNames('ru', { type: 'region' }).of('DE')).toBe('Германия');
  expect(new Intl.NumberFormat('de', { style: 'currency', currency: 'EUR' }).format(1234.5)).toBe('1.234,50\u00a0€');
});
