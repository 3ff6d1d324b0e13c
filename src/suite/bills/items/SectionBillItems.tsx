/*
 * Lists the items of one bill as rows with label, quantity, date and price. Upcoming items come
 * from the bill object itself, the others from the store by the bill's id; both are joined into
 * one array so that order and borders are worked out together. The component reads the store but
 * loads nothing, so the items have to be fetched elsewhere.
 */
import type { ReactNode } from 'react';
import { type IntlShape, useIntl } from 'react-intl';
import { ButtonFullDynamicAndroid } from '@/components/buttons/ButtonFullDynamicAndroid';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import { getCreditsEmoji } from '@/suite/organizations/selectors';
import type { Organization } from '@/suite/organizations/types';
import { displayPrice } from '@/suite/payments/money';
import {
  formatInterval,
  getDateConfig,
  getDateTimeConfig,
  getDateYearMonthNumericDayConfig,
} from '@/utils/time-formats';
import { getBillItemsByBillId } from '../selectors';
import { displayGrossAmount, getBillItemTypeTranslated } from '../texts';
import type { Bill, BillItem } from '../types';

/** Plans and what comes with them are billed for a period, everything else when it was bought. */
function getItemDate(intl: IntlShape, { createDate, planEndDate, planStartDate }: BillItem, timezoneId: string) {
  // Hands over the location's time zone, because one moment can fall on different days in
  // different zones.
  const format = (date: string) => intl.formatDate(date, getDateConfig(timezoneId));
  // Both ends are needed; with just one of them the item falls back to the date it was created.
  if (planStartDate && planEndDate) return formatInterval(format(planStartDate), format(planEndDate));
  // The later spread wins: where both configs set the same option, the second decides.
  const config = { ...getDateTimeConfig(timezoneId), ...getDateYearMonthNumericDayConfig(timezoneId) };
  return createDate ? intl.formatDate(createDate, config) : '';
}

interface Props {
  bill: Bill;
  /** Adds another item. */
  button?: ReactNode;
  footerError?: string | false;
  /** Administrators see what is still to come in the location's own currency alone. */
  isForAdmins?: boolean;
  /** What is still to come can't be opened. */
  onItemTap: (billItem: BillItem) => void;
  /**
   * Gives the id for the credits emoji and the time zone for the dates.
   */
  organization: Organization;
}

/** What the bill is made of: first what the next period of a plan will add, then the latest. */
export function SectionBillItems({ bill, button, footerError, isForAdmins, onItemTap, organization }: Props) {
  const intl = useIntl();
  const creditsEmoji = useAppSelector((state) => getCreditsEmoji(state, organization.id));
  const billItems = useAppSelector((state) => getBillItemsByBillId(state, bill.id));
  // Upcoming items are keyed by position, the first as "upcoming 0", and the prefix keeps them
  // apart from stored ids. Their order is kept as it comes, while the selector has already sorted
  // the stored ones.
  const lines = [
    ...bill.upcomingItems.map((billItem, index) => ({ billItem, isUpcoming: true, key: `upcoming ${index}` })),
    ...billItems.map((billItem) => ({ billItem, isUpcoming: false, key: billItem.id })),
  ];
  // With a button the section stays even when it is empty, so that a first item can be added.
  if (lines.length === 0 && !button) return null;

  // Uses the price of one unit: 3 units at €5 read as 3 × €5.00, while the row's value is the
  // whole line with taxes.
  const getQuantity = ({ amount, currencyCode, quantity }: BillItem) =>
    intl.formatMessage(
      { defaultMessage: '{quantity} × {price}' },
      { price: displayPrice(amount, currencyCode, intl.locale), quantity },
    );
  return (
    <SectionGroup footerError={footerError}>
      {lines.map(({ billItem, isUpcoming, key }, index) => (
        <ButtonFullDynamicAndroid
          isBorderBottom={Boolean(button) || index < lines.length - 1}
          key={key}
          line1Text={getBillItemTypeTranslated(intl, billItem, creditsEmoji)}
          line2Text={!isUpcoming && billItem.quantity > 1 ? getQuantity(billItem) : undefined}
          line3Text={getItemDate(intl, billItem, organization.timezoneId)}
          onTap={isUpcoming ? undefined : () => onItemTap(billItem)}
          value={
            isForAdmins && isUpcoming
              ? displayPrice(billItem.grossAmount, billItem.currencyCode, intl.locale)
              : displayGrossAmount(intl, billItem)
          }
        />
      ))}
      {button}
    </SectionGroup>
  );
}
