/*
 * Draws the top of a single bill item: its translated label with the gross amount, and beneath it
 * the tax when one is known. Both sums go through the shared text helpers, so an item with a
 * second currency shows that one first.
 */
import { useIntl } from 'react-intl';
import { SectionHeaderLabelValue } from '@/components/sections/SectionHeaderLabelValue';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import { displayBoth, displayGrossAmount, getBillItemTypeTranslated } from '../texts';
import type { BillItem } from '../types';
import { SectionFacts } from './BillItemFacts';

interface Props {
  billItem: BillItem;
  organizationId: string;
}

/** What the line is for and what it costs, with the tax in it. */
export function BillItemHead({ billItem, organizationId }: Props) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organizationId));
  // These two replace `alt` and `base` for the tax row, while the currency codes come from the
  // item's own spread.
  const { altTaxAmount, taxAmount } = billItem;
  // A tax of 0 still gets its row. A plain truthiness check would hide it.
  const hasTax = taxAmount !== undefined && taxAmount !== null;
  return (
    <>
      <SectionHeaderLabelValue
        label={getBillItemTypeTranslated(intl, billItem, creditsEmoji)}
        value={displayGrossAmount(intl, billItem)}
      />
      {hasTax && (
        <SectionFacts
          facts={[
            {
              label: intl.formatMessage({ defaultMessage: 'Tax (incl.)' }),
              value: displayBoth(intl, { ...billItem, alt: altTaxAmount, base: taxAmount }),
            },
          ]}
        />
      )}
    </>
  );
}
