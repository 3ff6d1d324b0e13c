import type { ScreenProps } from '../../navigation/table';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { NoAccess } from '../account/NoAccess';
import { getHasFeatureAccess, getMembershipByOrganizationIdAndUserId } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { BillAbsent } from './BillAbsent';
import { BillToCome } from './BillToCome';
import { BillToPay } from './BillToPay';
import { fetchBillItemsGet } from './requests';
import { isBillPayer } from './rules';
import { getBillById, getBillItemsByBillId } from './selectors';

/** A bill for those who pay it: a member, or the managers of a company. */
export default function PageOrganizationMembershipBillMain({
  billId,
  organizationId,
}: ScreenProps<'PageOrganizationMembershipBillMain'>) {
  const organization = useOrganization(organizationId);
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'membership'));
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  const bill = useAppSelector((state) => getBillById(state, billId));
  const hasItems = useAppSelector((state) => getBillItemsByBillId(state, billId).length > 0);
  const request = useRequest(fetchBillItemsGet, hasAccess ? { billId } : undefined);

  if (!hasAccess) return <NoAccess />;
  if (bill && !isBillPayer(bill, membership)) return <NoAccess />;
  // A bill that came with a list is known before what is on it.
  if (!bill || (!hasItems && !request.answer)) return <BillAbsent request={request} />;
  const props = { bill, organization };
  return bill.finalizeDate ? <BillToPay {...props} /> : <BillToCome {...props} />;
}
