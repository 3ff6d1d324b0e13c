/*
 * Checks the gross price and the tax note after a price label, also in a language with a decimal
 * comma.
 */
import { createIntl } from 'react-intl';
import { getGrossPrice, getPriceWithTaxes, getTaxNote } from './taxes';

const intl = createIntl({ locale: 'en' });

test.each([
  [{ taxEnabled: true, taxIsInclusive: false, taxRate: 20 }, 120, '€100 (excl. 20% tax)'],
  [{ taxEnabled: true, taxIsInclusive: false, taxRate: 7.5 }, 107.5, '€100 (excl. 7.5% tax)'],
  [{ taxEnabled: true, taxIsInclusive: true, taxRate: 20 }, 100, '€100'],
  [{ taxEnabled: false, taxIsInclusive: false, taxRate: 20 }, 100, '€100'],
])('%j makes 100 %d', (taxes, gross, label) => {
  // Compared loosely, as 100 * (1 + 7.5 / 100) needn't come out as exactly 107.5 in floating
  // point.
  expect(getGrossPrice(100, taxes)).toBeCloseTo(gross);
  expect(getPriceWithTaxes(intl, '€100', taxes)).toBe(label);
});

test('a tax rate is written as the language writes numbers', () => {
  // No German messages are given, so `onError` swallows the reports of missing translations; the
  // text stays English and only the number is German.
  const german = createIntl({ locale: 'de', onError: jest.fn() });
  const taxes = { taxEnabled: true, taxIsInclusive: false, taxRate: 7.7 };
  expect(getPriceWithTaxes(german, '100 €', taxes)).toContain('7,7%');
  expect(getTaxNote(german, 7.7)).toContain('7,7%');
});
