/*
 * Puts a price in credits, in money or in both into one translated sentence. Each part is turned
 * into a label first, and the labels that exist decide which sentence is used.
 */
import type { IntlShape } from 'react-intl';
import type { Organization } from '@/suite/organizations/types';
import { isGiven } from '@/utils/is-given';
import { displayCredits, displayPrice } from './money';
import { getPriceWithTaxes } from './taxes';
import type { Price } from './types';

interface PriceTexts {
  creditsEmoji: string | null | undefined;
  /** Of the money. */
  currencyCode: string;
  intl: IntlShape;
  organization: Organization;
}

/** What something costs that is bought once; nothing without a price. */
export function getPriceSentence({ creditsEmoji, currencyCode, intl, organization }: PriceTexts, price: Price) {
  const { credits, money } = price;
  const priceCredits = isGiven(credits) ? displayCredits(credits, creditsEmoji, intl.locale) : undefined;
  // Only the money label goes through the taxes, which are read from the organization; credits are
  // shown without them.
  const priceMoney = isGiven(money)
    ? getPriceWithTaxes(intl, displayPrice(money, currencyCode, intl.locale), organization)
    : undefined;
  // Has to come before the two single cases, since either of them would also match here and drop
  // the other price.
  if (priceCredits && priceMoney) {
    return intl.formatMessage(
      { defaultMessage: 'The price is {priceMoney} or {priceCredits}.' },
      { priceCredits, priceMoney },
    );
  }
  if (priceCredits) return intl.formatMessage({ defaultMessage: 'The price is {priceCredits}.' }, { priceCredits });
  if (priceMoney) return intl.formatMessage({ defaultMessage: 'The price is {priceMoney}.' }, { priceMoney });
  return undefined;
}
