/*
 * Shows a payer the bill that is still being filled: head, items and notes, with no way to pay.
 * The last note is chosen by `getActiveBillFooterText` from two facts, whether a payment method is
 * on the bill and whether its end date is known. It goes to `BillNotes` as children, which puts it
 * after the notes about currency and plan start.
 */
import { type IntlShape, useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import type { Organization } from '@/suite/organizations/types';
import { getDateTimeConfig } from '@/utils/time-formats';
import { BillHead } from './BillHead';
import { BillNotes } from './BillNotes';
import { SectionBillItems } from './items/SectionBillItems';
import type { Bill } from './types';
import { useBillOwner } from './useBillOwner';
import { useOpenItem } from './useOpenItem';

/** What the payer has to expect. */
function getActiveBillFooterText(intl: IntlShape, { endDate, isActive, paymentMethod }: Bill, timezoneId: string) {
  // An end date counts just while the bill is active; an inactive bill gets the wording without a
  // date even if it has one. The date is formatted for the organization's time zone, not the
  // reader's.
  const billEndDate = isActive && endDate ? intl.formatDate(endDate, getDateTimeConfig(timezoneId)) : undefined;
  // Without a payment method the payer is told of a notification, with one of a charge. Together
  // with the date that makes four cases, each a full sentence of its own, because word order
  // differs between languages.
  if (!paymentMethod) {
    return billEndDate
      ? intl.formatMessage(
          { defaultMessage: 'You will be notified on {billEndDate} when the bill is ready for payment.' },
          { billEndDate },
        )
      : intl.formatMessage({ defaultMessage: 'You will be notified when the bill is ready for payment.' });
  }
  const cardLabel = paymentMethod.label;
  return billEndDate
    ? intl.formatMessage(
        { defaultMessage: 'Your {cardLabel} will be charged on {billEndDate} when the bill is ready for payment.' },
        { billEndDate, cardLabel },
      )
    : intl.formatMessage(
        { defaultMessage: 'Your {cardLabel} will be charged when the bill is ready for payment.' },
        { cardLabel },
      );
}

interface Props {
  bill: Bill;
  organization: Organization;
}

/** A bill that still grows: there is nothing to pay yet. */
export function BillToCome({ bill, organization }: Props) {
  const intl = useIntl();
  const openItem = useOpenItem(organization);
  const owner = useBillOwner(bill);
  // `isForAdmins` is left out, unlike on the administrators' pages, and a tap on an item goes to
  // `useOpenItem` instead of the edit modal.
  return (
    <PageBodySafeAreaScrollView>
      <BillHead bill={bill} />
      <SectionBillItems bill={bill} onItemTap={openItem} organization={organization} />
      <BillNotes bill={bill} organization={organization} owner={owner}>
        {getActiveBillFooterText(intl, bill, organization.timezoneId)}
      </BillNotes>
    </PageBodySafeAreaScrollView>
  );
}
