import type { IntlShape } from 'react-intl';
import { roundTo } from '@/suite/payments/currencies';
import { getCurrencyDisplay } from '@/suite/payments/money';

export const getNumberFormat = (intl: IntlShape) => (value: number) =>
  intl.formatNumber(value, { maximumFractionDigits: 0 });

/** No currency has more decimals. */
const FRACTION_SIZE_MAX = 4;

/** Amounts short enough for an axis, such as "€1.2K". */
export const getPriceFormat = (intl: IntlShape, currency: string) => (amount: number) =>
  intl.formatNumber(roundTo(FRACTION_SIZE_MAX, amount), {
    compactDisplay: 'short',
    currency,
    currencyDisplay: getCurrencyDisplay(intl.locale),
    notation: 'compact',
    style: 'currency',
  });
