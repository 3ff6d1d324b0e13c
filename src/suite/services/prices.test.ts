/*
 * Checks the price texts and the order of options against small, hand-made options. The helpers
 * build options that take credits, money or both, and the two contexts differ only in whether the
 * organization has credits. The tables then run the same functions with one circumstance changed
 * at a time, for members and for administrators.
 */
import { createIntl } from 'react-intl';
import {
  displayServiceOptionPriceFullLabel,
  displayServiceOptionPriceLabel,
  getServicePricesValue,
  getSortedServiceOptions,
} from './prices';
import type { Service, ServiceOption } from './types';

const intl = createIntl({ locale: 'en' });
const withCredits = { creditsEmoji: '✦', intl, organization: { creditsEnabled: true } };
const withoutCredits = { ...withCredits, organization: { creditsEnabled: false } };

/**
 * Free because neither switch is set; it has no price at all.
 */
const free: ServiceOption = { id: 'free', title: 'Free' };
const credits = (priceCredits: number): ServiceOption => ({
  id: `credits-${priceCredits}`,
  isCreditsEnabled: true,
  priceCredits,
  title: 'Credits',
});
/**
 * Without a second argument there is no discount: `money(10)` costs 10 for everybody, `money(10,
 * 0)` nothing for the member.
 */
const money = (priceMoney: number, moneyPriceDiscounted = priceMoney): ServiceOption => ({
  id: `money-${priceMoney}`,
  isMoneyEnabled: true,
  moneyPriceDiscounted,
  priceMoney,
  title: 'Money',
});
/**
 * The later spread wins, so the title is "Money", while the credits fields remain: 3 credits and 5
 * in money. It needs an id of its own, or it would share that of `money(5)`.
 */
const both = { ...credits(3), ...money(5), id: 'both' };

const tea: Service = {
  applicationType: 'SERVICE_APPLICATION_TYPE_BY_PURCHASE',
  currencyCode: 'EUR',
  id: 'tea',
  networkRef: 'network',
  options: [],
  serviceCategoryRef: 'drinks',
  title: 'Tea',
};

// The lowest price is found for each kind apart: of 5 and 9 credits and of 30 and 20 in money come
// 5 and 20, though no single option has both.
test.each<[string, ServiceOption[], typeof withCredits, string]>([
  ['no options', [], withCredits, ''],
  ['a free one beside others', [free, credits(50)], withCredits, 'Free'],
  ['one that a discount makes free', [money(10, 0), credits(50)], withCredits, 'Free'],
  ['the lowest of each kind', [credits(5), credits(9), money(30), money(20)], withCredits, '✦ 5 • €20.00'],
  ['credits that nobody has there', [credits(5), money(20)], withoutCredits, '€20.00'],
  ['nothing but such credits', [credits(5)], withoutCredits, ''],
])('a product with %s', (_, options, context, expected) => {
  expect(getServicePricesValue(context, { ...tea, options })).toBe(expected);
});

test('what is given away is free whatever its options cost', () => {
  const service: Service = { ...tea, applicationType: 'SERVICE_APPLICATION_TYPE_BY_EMAIL', options: [both] };
  expect(getServicePricesValue(withCredits, service)).toBe('Free');
  expect(displayServiceOptionPriceLabel(withCredits, both, service)).toBe('Free');
});

// The last two columns are what a member and an administrator see. With a discount to 0 the member
// reads "Free" although the option also has a price of 3 credits, while the administrator still
// sees both typed prices. An option with no price is "Free" to one and empty to the other.
test.each<[ServiceOption, typeof withCredits, string, string]>([
  [both, withCredits, '✦ 3 • €5.00', '✦ 3 • €5.00'],
  [both, withoutCredits, '€5.00', '€5.00'],
  [{ ...both, moneyPriceDiscounted: 4 }, withCredits, '✦ 3 • €4.00', '✦ 3 • €5.00'],
  [{ ...both, moneyPriceDiscounted: 0 }, withCredits, 'Free', '✦ 3 • €5.00'],
  [free, withCredits, 'Free', ''],
  [credits(3), withoutCredits, '', ''],
])('option %#: %j', (option, context, forMember, forAdministrator) => {
  expect(displayServiceOptionPriceLabel(context, option, tea)).toBe(forMember);
  expect(displayServiceOptionPriceFullLabel(context, option, 'EUR')).toBe(forAdministrator);
});

// Ranks in credits are 0 for free, 3 for `credits(3)` and `both`, and the largest number for
// `money(10)`. The tie at 3 is settled by money, 0 before 5.
test('free options come first, and those without a price in credits last', () => {
  expect(getSortedServiceOptions([money(10), credits(3), free, both]).map(({ id }) => id)).toEqual([
    'free',
    'credits-3',
    'both',
    'money-10',
  ]);
});
