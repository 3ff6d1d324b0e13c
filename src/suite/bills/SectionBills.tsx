/*
 * Reads an owner's bills from the store and shows them as tappable rows in two groups. The section
 * sends no request itself: whoever renders it passes in the request, whose state feeds the
 * footer's spinner, error text and retry. Both groups go through the same row component, which
 * renders nothing for an empty list, so the "All Bills" header appears only when there is a bill
 * to put under it.
 */
import { useIntl } from 'react-intl';
import { ButtonFull } from '@/components/buttons/ButtonFull';
import { IconWarning } from '@/components/icons/IconWarning';
import { ListFooter } from '@/components/lists/ListFooter';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { getHref } from '@/navigation/links';
import { useScreen } from '@/navigation/useScreen';
import { getErrorTypeForSuite } from '@/store/error-texts';
import { useAppSelector } from '@/store/store';
import type { RecordRequest } from '@/store/useRequest';
import { hasAmountToPay } from './rules';
import { type BillOwner, getBillsByOwner } from './selectors';
import { getBillStatusTranslated } from './texts';
import type { Bill } from './types';

type BillPage = 'PageOrganizationCommunityBillMain' | 'PageOrganizationMembershipBillMain';

interface Props {
  owner: BillOwner;
  /** What a bill opens: administrators and payers have pages of their own. */
  page: BillPage;
  /** How loading them goes. */
  request: RecordRequest;
}

/** Somebody's bills: first the one that is being written, then all others. */
export function SectionBills({ owner, page, request }: Props) {
  const intl = useIntl();
  const bills = useAppSelector((state) => getBillsByOwner(state, owner));
  const { error, isLoading, isRefreshing, refresh } = request;
  // Bills already held stay visible during a load: a first load spins only while there are none,
  // whereas a refresh spins either way.
  return (
    <>
      <BillRows bills={bills.filter(({ isActive }) => isActive)} page={page} />
      <BillRows
        bills={bills.filter(({ isActive }) => !isActive)}
        header={intl.formatMessage({ defaultMessage: 'All Bills' })}
        page={page}
      />
      <ListFooter
        isLoading={isRefreshing || (isLoading && bills.length === 0)}
        onRetry={refresh}
        textFailed={error && getErrorTypeForSuite(error, intl)}
      />
    </>
  );
}

/**
 * Draws one group, or nothing when it has no bills. The length check comes after the hooks,
 * because React needs them called in the same order on each render.
 */
function BillRows({ bills, header, page }: { bills: readonly Bill[]; header?: string; page: BillPage }) {
  const intl = useIntl();
  const { openPage } = useScreen();
  if (bills.length === 0) return null;
  return (
    <SectionGroup header={header}>
      {bills.map((bill, index) => {
        const ids = { billId: bill.id, organizationId: bill.organizationRef };
        // A bill marked UNPAID with nothing to pay is not treated as owed, so it gets neither red
        // text nor the icon. The icon also needs a failed automatic charge.
        const isUnpaid = bill.transactionMoneyStatus === 'UNPAID' && hasAmountToPay(bill);
        return (
          <ButtonFull
            href={getHref(page, ids)}
            isBorderBottom={index < bills.length - 1}
            key={bill.id}
            label={bill.title}
            onTap={() => openPage(page, ids)}
            renderIconCustom={isUnpaid && bill.autoChargeFailed ? ({ size }) => <IconWarning size={size} /> : undefined}
            value={getBillStatusTranslated(intl, bill)}
            valueIsDescription
            valueIsRed={isUnpaid}
          />
        );
      })}
    </SectionGroup>
  );
}
