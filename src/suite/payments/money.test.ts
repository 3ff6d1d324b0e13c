/*
 * Holds how amounts and credits are written in several locales, and the sign of a debt.
 */
import { displayCredits, displayPrice, getBalancePositive } from './money';

test('money follows the locale and the currency', () => {
  // Locales may put no-break spaces between digits and signs, which look like plain ones but fail
  // a comparison.
  const withPlainBlanks = (text: string) => text.replace(/\s/g, ' ');
  expect(displayPrice(1234.5, 'EUR', 'en')).toBe('€1,234.50');
  expect(withPlainBlanks(displayPrice(1234.5, 'EUR', 'de'))).toBe('1.234,50 €');
  expect(withPlainBlanks(displayPrice(1234.5, 'EUR', 'uk'))).toBe('1 234,50 €');
  expect(displayPrice(1200, 'JPY', 'en')).toBe('¥1,200');
});

test.each([
  [0, '✦', 'en', '✦ 0'],
  [1200.5, '✦', 'en', '✦ 1,200.5'],
  [1200.5, '✦', 'de', '✦ 1.200,5'],
  [0.1 + 0.2, null, 'fr', '0,3'],
])('%d credits carry their network’s sign %j, written as in %s', (amount, sign, locale, text) => {
  expect(displayCredits(amount, sign, locale)).toBe(text);
});

test('what is owed is never negative', () => {
  // Zero is negated to -0 on the way, and `Math.max` turns it back into 0.
  expect([-25, 0, 10].map(getBalancePositive)).toEqual([25, 0, 0]);
});
