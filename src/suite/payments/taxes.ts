import type { IntlShape } from 'react-intl';

/** A location's tax, or that of one bill. */
interface Taxes {
  taxEnabled?: boolean;
  taxIsInclusive?: boolean;
  /** In percent. */
  taxRate?: number | null;
}

const getTaxRateOnTop = ({ taxEnabled, taxIsInclusive, taxRate }: Taxes) =>
  taxEnabled && !taxIsInclusive ? (taxRate ?? 0) : undefined;

/** What has to be paid; not rounded. */
export const getGrossPrice = (price: number, taxes: Taxes) => price * (1 + (getTaxRateOnTop(taxes) ?? 0) / 100);

/** Says after a price which tax comes on top of it. */
export function getPriceWithTaxes(intl: IntlShape, priceLabel: string, taxes: Taxes): string {
  const taxRate = getTaxRateOnTop(taxes);
  if (taxRate === undefined) return priceLabel;
  return intl.formatMessage(
    { defaultMessage: '{priceLabel} (excl. {taxRate}% tax)' },
    { priceLabel, taxRate: intl.formatNumber(taxRate) },
  );
}

/** Says so below a field for such a price. */
export const getTaxNote = (intl: IntlShape, taxRate: number): string =>
  intl.formatMessage(
    { defaultMessage: 'The amount excluding {taxRate}% tax.' },
    { taxRate: intl.formatNumber(taxRate) },
  );
