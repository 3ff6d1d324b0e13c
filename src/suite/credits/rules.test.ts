/*
 * Checks the rules for balances, proposed charges, the order of packages, the ways to buy them and
 * the price with tax. Most tests are tables whose rows fill in the title, so a failing row names
 * its own case. Times are fixed, so the results don't depend on the day they run.
 */
import type { PaymentOption, Price } from '@/suite/payments/types';
import {
  type CreditBalances,
  getBalancePermanent,
  getCreditsLapse,
  getDefaultValueForChargingCredits,
  getPriceToPay,
  getPurchaseOptions,
  getSortedCreditOptions,
} from './rules';
import type { CreditOption } from './types';

/**
 * Lies before the end of the plan below and after the end of the plan in the row about last week.
 */
const now = Date.parse('2026-10-20T12:00Z');
const plan = { planIntervalDateEnd: '2026-10-31T22:59Z', planPeriod: 'MONTH' } as const;

// The columns are the title, the owner, the credits that stay and the credits that lapse. The
// fractions need rounding: 0.3 - 0.1 gives 0.19999999999999998 in floating point, and 0.1 + 0.2 -
// 0.3 isn't quite 0.
test.each<[string, CreditBalances, number, number]>([
  ['has a plan', { ...plan, creditsBalance: 12, creditsBalanceExpiring: 8 }, 4, 8],
  ['has no plan', { creditsBalance: 12, creditsBalanceExpiring: 8 }, 4, 0],
  ['has none that lapse', { ...plan, creditsBalance: 12, creditsBalanceExpiring: 0 }, 12, 0],
  ['has balances that nobody has told', { ...plan, creditsBalance: 12 }, 12, 0],
  ['was given parts of credits and charged them', { ...plan, creditsBalancePermanent: 0.1 + 0.2 - 0.3 }, 0, 0],
  ['owes credits', { ...plan, creditsBalance: -4, creditsBalanceExpiring: 0 }, -4, 0],
  [
    'had credits until last week',
    { ...plan, creditsBalance: 0.3, creditsBalanceExpiring: 0.1, planIntervalDateEnd: '2026-10-17T00:00Z' },
    0.2,
    0,
  ],
])('whoever %s', (_, owner, permanent, lapsing) => {
  expect(getBalancePermanent(owner)).toBe(permanent);
  // No lapse comes back as undefined, which the table writes as 0.
  expect(getCreditsLapse(owner, now)?.amount ?? 0).toBe(lapsing);
});

// The proposal is held between 0 and 10: 25 becomes 10, and a debt of 4 becomes 0.
test.each([
  [3, '3'],
  [2.5, '2.5'],
  [0.1 + 0.2, '0.3'],
  [25, '10'],
  [0, '0'],
  [-4, '0'],
])('of %d credits %s are taken unless one says otherwise', (balance, proposed) => {
  expect(getDefaultValueForChargingCredits(balance)).toBe(proposed);
});

// The small package comes first although it costs the most, so size goes before price. The two at
// 80 are told apart only by their dates.
test('packages are sorted by size, then by price, then the newest first', () => {
  const option = (id: string, amount: number, priceDiscounted?: number, createDate?: string): CreditOption => ({
    amount,
    createDate,
    id,
    organizationRef: 'house',
    price: 1,
    priceDiscounted,
  });
  const options = [
    option('old', 50, 80, '2024-01-01'),
    option('new', 50, 80, '2025-01-01'),
    option('cheap', 50, 70),
    option('small', 10, 90),
  ];
  expect(getSortedCreditOptions(options).map(({ id }) => id)).toEqual(['small', 'cheap', 'new', 'old']);
});

// In the second row no price is given, so the discounted 75 is taken and not 90. In the third
// nothing is left to offer, yet the given 80 stays while the price in credits is dropped. Only the
// free way has no price at all.
test.each<[PaymentOption['type'][], Price, PaymentOption['type'][], number | undefined]>([
  [['PAYMENT_TYPE_CREDITS_COMPANY', 'PAYMENT_TYPE_STRIPE_CARD'], { money: 80 }, ['PAYMENT_TYPE_STRIPE_CARD'], 80],
  [['PAYMENT_TYPE_STRIPE_CARD'], {}, ['PAYMENT_TYPE_STRIPE_CARD'], 75],
  [['PAYMENT_TYPE_CREDITS_PERSONAL'], { credits: 3, money: 80 }, [], 80],
  [['PAYMENT_TYPE_FREE'], {}, ['PAYMENT_TYPE_FREE'], undefined],
])('of %j at %j credits can be bought by %j for %s', (types, price, offered, money) => {
  const paymentMethods = types.map((type) => ({ id: type, type }));
  const creditOption = { amount: 50, id: '1', organizationRef: 'house', price: 90, priceDiscounted: 75 };
  const options = getPurchaseOptions({ paymentMethods, price }, creditOption);
  expect(options.paymentMethods.map(({ type }) => type)).toEqual(offered);
  expect(options.price.money).toBe(money);
});

// The results keep to the decimals of the currency: 80 plus 8.2 % is 86.56, which is 87 in yen,
// while the dinar keeps three places and gives 80.004.
test.each([
  ['EUR', { taxEnabled: true, taxIsInclusive: true, taxRate: 19 }, 80],
  ['EUR', { taxEnabled: true, taxIsInclusive: false, taxRate: 7.5 }, 86],
  ['EUR', { taxEnabled: true, taxIsInclusive: false, taxRate: 7.509 }, 86.01],
  ['JPY', { taxEnabled: true, taxIsInclusive: false, taxRate: 8.2 }, 87],
  ['KWD', { taxEnabled: true, taxIsInclusive: false, taxRate: 0.0044 }, 80.004],
  ['EUR', { taxEnabled: false, taxIsInclusive: false, taxRate: 19 }, 80],
])('in %s with %j a discounted package of 80 costs %d', (currencyCode, taxes, toPay) => {
  expect(getPriceToPay({ price: 100, priceDiscounted: 80 }, { currencyCode, ...taxes })).toBe(toPay);
});
