/*
 * Runs the currency functions on fixed inputs to hold their decimals, rounding and labels, once
 * with `Intl.DisplayNames` taken away.
 */
import { createIntl } from 'react-intl';
import {
  CURRENCY_LIST,
  getAltCurrencyExchangeRateLabel,
  getCurrencyFractionSizeByCode,
  getCurrencyName,
  getValidPriceAmount,
} from './currencies';

test('the service has its own decimals for some currencies', () => {
  // OMR has no entry among the unusual sizes and so falls to 2, while XXX is in no list and gives
  // undefined.
  const sizes = ['EUR', 'OMR', 'HUF', 'BHD', 'CLF', 'MGA', 'XXX'].map(getCurrencyFractionSizeByCode);
  expect(sizes).toEqual([2, 2, 0, 3, 4, 1, undefined]);
  expect(CURRENCY_LIST).toHaveLength(156);
});

// Halves go up below zero too: -1.005 is shifted to -100.5, which `Math.round` makes -100. XXX has
// no known decimals, so 7.5 is rounded to a whole 8.
test.each([
  [1.005, 'EUR', 1.01],
  [2.675, 'EUR', 2.68],
  [-1.005, 'EUR', -1],
  [1e-7, 'EUR', 0],
  [1234.5, 'JPY', 1235],
  [-2.5, 'JPY', -2],
  [10.04, 'MGA', 10],
  [0.0005, 'BHD', 0.001],
  [12.34567, 'CLF', 12.3457],
  [7.5, 'XXX', 8],
  [Number.POSITIVE_INFINITY, 'EUR', Number.POSITIVE_INFINITY],
])('%d %s is paid as %d', (amount, currencyCode, valid) => {
  expect(getValidPriceAmount(amount, currencyCode)).toBe(valid);
});

test.each([
  ['en', 0.92345, '0.92345'],
  ['de', 1.085, '1,085'],
  ['en', 14_000, '14000'],
])('an exchange rate stands in %s without rounding', (locale, exchangeRate, text) => {
  const altCurrency = { currencyCode: 'EUR', exchangeRate };
  expect(getAltCurrencyExchangeRateLabel(createIntl({ locale, onError: () => undefined }), altCurrency, 'USD')).toBe(
    `Exchange rate: ${text} EUR/USD.`,
  );
});

test('a currency has its name as soon as the phone knows it, and its code before', () => {
  const { DisplayNames } = Intl;
  Reflect.deleteProperty(Intl, 'DisplayNames');
  const intl = createIntl({ locale: 'de', onError: () => undefined });
  expect(getCurrencyName('USD', intl)).toBe('USD');
  // `intl` stays the same one, so the name has to be looked up at each call.
  Object.assign(Intl, { DisplayNames });
  expect(getCurrencyName('USD', intl)).toBe('USD US-Dollar');
});
