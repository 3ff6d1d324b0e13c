import type { IntlShape } from 'react-intl';
import type { AltCurrency } from './types';

const codes =
  'AED AFN ALL AMD ANG AOA ARS AUD AWG AZN BAM BBD BDT BGN BHD BIF BMD BND BOB BRL BSD BTN BWP BYN BZD CAD CDF CHF ' +
  'CLF CLP CNY COP CRC CUP CVE CZK DJF DKK DOP DZD EGP ERN ETB EUR FJD FKP GBP GEL GHS GIP GMD GNF GTQ GYD HKD HNL ' +
  'HRK HTG HUF IDR ILS INR IQD IRR ISK JMD JOD JPY KES KGS KHR KMF KPW KRW KWD KYD KZT LAK LBP LKR LRD LSL LYD MAD ' +
  'MDL MGA MKD MMK MNT MOP MRO MUR MVR MWK MXN MYR MZN NAD NGN NIO NOK NPR NZD OMR PAB PEN PGK PHP PKR PLN PYG QAR ' +
  'RON RSD RUB RWF SAR SBD SCR SDG SEK SGD SHP SLL SOS SRD SSP STD SYP SZL THB TJS TMT TND TOP TRY TTD TWD TZS UAH ' +
  'UGX USD UYU UZS VES VND VUV WST XAF XCD XOF XPF YER ZAR ZMW ZWL';

const codesByUnusualFractionSize: readonly [fractionSize: number, codes: string][] = [
  [0, 'BIF CLP DJF GNF HUF IRR JPY KMF KPW KRW PYG RWF TWD TZS UGX UYU VND VUV XAF XOF XPF'],
  [1, 'MGA'],
  [3, 'BHD IQD JOD KWD LYD TND'],
  [4, 'CLF'],
];

const getFractionSize = (code: string) =>
  codesByUnusualFractionSize.find(([, unusual]) => unusual.includes(code))?.[0] ?? 2;

/** The currencies that the service reckons in, with its own number of decimals for each. */
export const CURRENCY_LIST = codes.split(' ').map((code) => ({ code, fractionSize: getFractionSize(code) }));

export const getCurrencyFractionSizeByCode = (currencyCode: string) =>
  CURRENCY_LIST.find(({ code }) => code === currencyCode)?.fractionSize;

/** For the field in which a price is typed: "2,500" may be two and a half there, and is thousands in other currencies. */
export const hasCurrencyThousandths = (currencyCode: string) => (getCurrencyFractionSizeByCode(currencyCode) ?? 0) > 2;

/** More digits are only noise: 45 minutes at 0.30 an hour come to 0.22499999999999998. */
const SIGNIFICANT_DIGITS = 14;

/**
 * Halves go up. The point is moved in the number's text: multiplying 1.005 by 100 gives a little less than 100.5, which
 * would round down.
 */
export function roundTo(fractionSize: number, amount: number): number {
  const shift = (value: number, places: number) => {
    const [digits, exponent] = value.toExponential().split('e');
    return Number(`${digits}e${Number(exponent) + places}`);
  };
  if (!Number.isFinite(amount)) return amount;
  const plain = Number(amount.toPrecision(SIGNIFICANT_DIGITS));
  return shift(Math.round(shift(plain, fractionSize)), -fractionSize);
}

/** An amount that can be paid, and as it is shown: with as many decimals as the currency has. */
export const getValidPriceAmount = (amount: number, currencyCode: string) =>
  roundTo(getCurrencyFractionSizeByCode(currencyCode) ?? 0, amount);

/** The short sign, such as "$" also where others write "US$". */
export const getCurrencySymbolByCurrencyCode = ({ currencyCode, intl }: { currencyCode: string; intl: IntlShape }) =>
  intl
    .formatNumberToParts(0, { currency: currencyCode, currencyDisplay: 'narrowSymbol', style: 'currency' })
    .find(({ type }) => type === 'currency')?.value;

/** "EUR Euro". Phones learn the names once the app stands, too late for `intl`, which looks for them when it is made. */
export function getCurrencyName(currencyCode: string, { locale }: IntlShape) {
  try {
    return `${currencyCode} ${new Intl.DisplayNames(locale, { type: 'currency' }).of(currencyCode)}`;
  } catch {
    return currencyCode;
  }
}

/** As pickers name a currency: "EUR Euro (€)". */
export const getCurrencyLabel = (currencyCode: string, intl: IntlShape) =>
  `${getCurrencyName(currencyCode, intl)} (${getCurrencySymbolByCurrencyCode({ currencyCode, intl })})`;

/** With all its digits, as the person's language writes them: "1.085" is a thousand and more in German. */
export const formatExchangeRate = (intl: IntlShape, exchangeRate: number) =>
  intl.formatNumber(exchangeRate, { maximumFractionDigits: 10, useGrouping: false });

export const getAltCurrencyExchangeRateLabel = (
  intl: IntlShape,
  { currencyCode, exchangeRate }: Pick<AltCurrency, 'currencyCode' | 'exchangeRate'>,
  baseCurrencyCode: string,
) =>
  intl.formatMessage(
    { defaultMessage: 'Exchange rate: {exchangeRate} {altCurrencyCode}/{baseCurrencyCode}.' },
    { altCurrencyCode: currencyCode, baseCurrencyCode, exchangeRate: formatExchangeRate(intl, exchangeRate) },
  );
