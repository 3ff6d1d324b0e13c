import { getValidPriceAmount, roundTo } from './currencies';

const formats = new Map<string, Intl.NumberFormat>();

/** By default Ukrainian has a sign for its own currency alone, and "EUR" for €. */
export const getCurrencyDisplay = (locale: string) => (locale.startsWith('uk') ? 'narrowSymbol' : 'symbol');

/** A new format costs as much as fifty uses of an old one. */
function getFormat(locale: string, currency?: string): Intl.NumberFormat {
  const key = `${locale} ${currency}`;
  const options = currency
    ? ({ currency, currencyDisplay: getCurrencyDisplay(locale), style: 'currency' } as const)
    : {};
  const format = formats.get(key) ?? new Intl.NumberFormat(locale, options);
  formats.set(key, format);
  return format;
}

/** An amount of money, such as "€18.00", to the cent that is charged. */
export const displayPrice = (amount: number, currencyCode: string, locale: string) =>
  getFormat(locale, currencyCode).format(getValidPriceAmount(amount, currencyCode));

/** Credits have two decimals at most. */
export const roundCredits = (amount: number) => roundTo(2, amount);

/** Credits under the sign that their network has for them, such as "✦ 24". */
export const displayCredits = (amount: number, creditsEmoji: string | null | undefined, locale: string) =>
  `${creditsEmoji ?? ''} ${getFormat(locale).format(roundCredits(amount))}`.trim();

/** What is owed: the balance is negative while bills are unpaid. */
export const getBalancePositive = (balance: number) => Math.max(0, -balance);
