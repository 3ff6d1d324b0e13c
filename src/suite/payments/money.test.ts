import { displayCredits, displayPrice, getBalancePositive } from './money';

test('money follows the locale and the currency', () => {
  const withPlainBlanks = (text: string) => text.replace(/\s/g, ' ');
  expect(displayPrice(1234.5, 'EUR', 'en')).toBe('€1,234.50');
  expect(withPlainBlanks(displayPrice(1234.5, 'EUR', 'de'))).toBe('1.234,50 €');
  expect(displayPrice(1200, 'JPY', 'en')).toBe('¥1,200');
});

test('credits carry their network’s sign', () => {
  expect([displayCredits(0, '✦'), displayCredits(1.5, '✦'), displayCredits(0.1 + 0.2, null)]).toEqual([
    '✦ 0',
    '✦ 1.5',
    '0.3',
  ]);
});

test('what is owed is never negative', () => {
  expect([-25, 0, 10].map(getBalancePositive)).toEqual([25, 0, 0]);
});
