/*
 * Lays out one bill line for reading, with a head above and general facts below. A custom line
 * gets a section of its own between the two for unit price and quantity; other types go without
 * it.
 */
import { useIntl } from 'react-intl';
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import type { Organization } from '@/suite/organizations/types';
import { displayPrice } from '@/suite/payments/money';
import { BillItemFacts, SectionFacts } from './items/BillItemFacts';
import { BillItemHead } from './items/BillItemHead';
import type { BillItem } from './types';

interface Props {
  billItem: BillItem;
  organization: Organization;
}

/** A line of a bill, to be read. */
export default function ModalOrganizationBillItemDetails({ billItem, organization }: Props) {
  const intl = useIntl();
  // The amount is the price of one unit, not of the whole line. For three pieces at €10.00 the
  // section shows €10.00 and 3, and nothing here multiplies them.
  const { amount, currencyCode, quantity, type } = billItem;
  return (
    <ModalBodyScrollView>
      <BillItemHead billItem={billItem} organizationId={organization.id} />
      {type === 'BILL_ITEM_TYPE_CUSTOM' && (
        <SectionFacts
          facts={[
            {
              label: intl.formatMessage({ defaultMessage: 'Unit Price' }),
              value: displayPrice(amount, currencyCode, intl.locale),
            },
            { label: intl.formatMessage({ defaultMessage: 'Quantity' }), value: quantity },
          ]}
        />
      )}
      <BillItemFacts billItem={billItem} organization={organization} />
    </ModalBodyScrollView>
  );
}
