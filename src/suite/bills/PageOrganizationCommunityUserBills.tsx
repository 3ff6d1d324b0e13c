/*
 * Does for a single member what administrators need around bills: shows the member's total balance
 * and bills and offers to create another. The membership is selected from the store, and a request
 * asks the service for it.
 */
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { MemberAbsent } from '@/suite/community/MemberAbsent';
import { fetchMembershipGet } from '@/suite/community/requests';
import { getMembershipById } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { BillCreation } from './BillCreation';
import { BillsBody } from './BillsBody';

/** A member's bills, for administrators. */
export default function PageOrganizationCommunityUserBills({
  membershipSelectedId: membershipId,
  organizationId,
}: ScreenProps<'PageOrganizationCommunityUserBills'>) {
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipById(state, membershipId));
  const request = useRequest(fetchMembershipGet, { membershipId });
  // Past this line the membership is known, so its balance and id can be read without further
  // checks.
  if (!membership) return <MemberAbsent request={request} />;
  // Listing goes by the id from the screen's props, creation by the id of the loaded record,
  // passed as membershipRef.
  return (
    <>
      <BillsBody
        balance={membership.billBalanceTotal}
        organization={organization}
        owner={{ membershipId }}
        page="PageOrganizationCommunityBillMain"
      />
      <BillCreation id="NAVBAR_BUTTON_USER_BILL_CREATE" owner={{ membershipRef: membership.id }} />
    </>
  );
}
