/*
 * Checks the order of saved payment methods and the dots before a bare number.
 */
import { displayMask, paymentMethodsCompare } from './payment-methods';

test('sorts cards by brand and number, then bank accounts, then the rest, and whoever has none last', () => {
  const sorted = [
    { card: { type: 'americanExpress' }, mask: '9999', type: 'card' },
    { card: { type: 'visa' }, mask: '1111', type: 'card' },
    { card: { type: 'visa' }, mask: '4242', type: 'card' },
    { bankAccount: { type: 'ach' }, mask: '7', type: 'bankAccount' },
    { bankAccount: { type: 'sepa' }, mask: '1', type: 'bankAccount' },
    { mask: '0', type: 'wallet' },
    null,
  ];
  // Sorting starts from the reversed list, so a comparator that calls everything equal fails.
  // `sort` passes null to it, whereas it would put undefined last without asking.
  expect([...sorted].reverse().sort(paymentMethodsCompare)).toEqual(sorted);
});

test('what is left out of a number shows as dots, once', () => {
  const shown = ['1005', '•••• 1005', undefined].map((mask) => displayMask({ paymentMethod: { mask, type: 'card' } }));
  expect(shown).toEqual(['•••• 1005', '•••• 1005', undefined]);
});
