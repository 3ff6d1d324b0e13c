/*
 * Decides what a payer gets to see of a bill: an unfinalized one is announced as still to come, a
 * finalized one can be paid.
 */
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { NoAccess } from '@/suite/account/NoAccess';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { BillAbsent } from './BillAbsent';
import { BillToCome } from './BillToCome';
import { BillToPay } from './BillToPay';
import { isBillPayer } from './rules';
import { useBill } from './useBill';

/** A bill for those who pay it: a member, or the managers of a company. */
export default function PageOrganizationMembershipBillMain({
  billId,
  organizationId,
}: ScreenProps<'PageOrganizationMembershipBillMain'>) {
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  const { bill, request } = useBill(billId);

  // The order matters: the payer check needs a loaded bill. Somebody who asks for a bill that is
  // gone therefore reads that it is absent, not that access is denied.
  if (!bill) return <BillAbsent request={request} />;
  if (!isBillPayer(bill, membership)) return <NoAccess />;
  const props = { bill, organization };
  // The finalize date is the switch, so an open screen moves on to payment once the bill in the
  // store has one.
  return bill.finalizeDate ? <BillToPay {...props} /> : <BillToCome {...props} />;
}
