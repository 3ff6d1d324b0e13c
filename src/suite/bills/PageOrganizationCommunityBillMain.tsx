/*
 * Gives administrators one bill in the stage it has reached. The page loads the bill and owns its
 * deletion; once the bill is there, BillForAdmin takes over with sending and resending. An
 * unfinalized bill is shown as work in progress, a finalized one as sent.
 */
import { useIntl } from 'react-intl';
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import { alertSuccess } from '@/components/feedback/alerts';
import { useAction } from '@/components/helpers/useAction';
import { deleteInMenu } from '@/components/nav-bars/bar-buttons';
import { NavBarForPages } from '@/components/nav-bars/NavBarForPages';
import type { ScreenProps } from '@/navigation/table';
import { useAppDispatch } from '@/store/store';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { useRecordDeletion } from '@/suite/organizations/useRecordDeletion';
import { BillAbsent } from './BillAbsent';
import { BillInWork } from './BillInWork';
import { BillSent } from './BillSent';
import { fetchBillDelete, fetchBillResend, refreshBillOwner } from './requests';
import type { Bill } from './types';
import { useBill } from './useBill';
import { useBillFinalization } from './useBillFinalization';

/** A bill for administrators, who write it, send it and see what has become of it. */
export default function PageOrganizationCommunityBillMain({
  billId,
}: ScreenProps<'PageOrganizationCommunityBillMain'>) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { bill, request } = useBill(billId);
  const deletion = useRecordDeletion(
    {
      text: intl.formatMessage({ defaultMessage: 'Do you really want to delete bill? This action is irreversible.' }),
      title: intl.formatMessage({ defaultMessage: 'Delete Bill' }),
    },
    async () => {
      await dispatch(fetchBillDelete({ billId }));
      // Comes after the deletion so that the owner is read anew without this bill. The owner is
      // found through the bill, so there is nothing to refresh if it was never loaded.
      if (bill) dispatch(refreshBillOwner(bill));
    },
  );
  // Has to come before the check for an absent bill: should the bill leave the store while the
  // deletion is still running, the loader stays instead of a notice that the bill is gone.
  if (deletion.isRunning) return <PageBodyLoader />;
  if (!bill) return <BillAbsent request={request} />;
  return <BillForAdmin bill={bill} onDelete={deletion.ask} />;
}

/**
 * A component of its own because its hooks need a loaded bill, and the page can't call hooks after
 * its early returns.
 */
function BillForAdmin({ bill, onDelete }: { bill: Bill; onDelete: () => void }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const organization = useOrganization(bill.organizationRef);
  // Shared by the first sending and by resending, so both report success in the same words.
  const textSent = intl.formatMessage({
    id: 'suite-alerts-success-bill-finalized',
    defaultMessage: 'Bill successfully sent.',
  });
  const finalization = useBillFinalization(bill, textSent);
  const resend = useAction(async () => {
    await dispatch(fetchBillResend({ billId: bill.id }));
    alertSuccess({ text: textSent });
  });
  const props = { bill, organization };
  const renderBody = () => {
    if (finalization.isSending) return <PageBodyLoader />;
    // The finalize date alone parts the two stages; it is looked at after isSending, so the loader
    // covers the change from one to the other.
    if (!bill.finalizeDate) {
      return <BillInWork {...props} isAsking={finalization.isAsking} onFinalize={finalization.ask} />;
    }
    return <BillSent {...props} isResending={resend.isRunning} onResend={resend.run} />;
  };
  // An active bill without a finalize date gets no delete entry. Once it is inactive or finalized
  // the entry appears, but stays disabled while the bill is being sent or resent.
  return (
    <>
      <NavBarForPages
        rightButtons={[
          // What its month may still add to has to stay.
          (!bill.isActive || Boolean(bill.finalizeDate)) &&
            deleteInMenu('NAVBAR_BUTTON_COMPANY_BILL_DELETE', onDelete, !finalization.isSending && !resend.isRunning),
        ]}
      />
      {renderBody()}
    </>
  );
}
