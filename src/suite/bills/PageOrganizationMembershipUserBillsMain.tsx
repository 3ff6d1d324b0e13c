import type { ScreenProps } from '../../navigation/table';
import { useAppSelector } from '../../store/store';
import { NoAccess } from '../account/NoAccess';
import { isMembershipUserBillsMainPermission } from '../organizations/membership-rules';
import { getMembershipByOrganizationIdAndUserId } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { BillsBody } from './BillsBody';

/** The signed-in person's own bills. */
export default function PageOrganizationMembershipUserBillsMain({
  organizationId,
}: ScreenProps<'PageOrganizationMembershipUserBillsMain'>) {
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  if (!isMembershipUserBillsMainPermission({ membership, organization }) || !membership?.id) {
    return <NoAccess />;
  }
  return (
    <BillsBody
      balance={membership.billBalanceToPay}
      organization={organization}
      owner={{ membershipId: membership.id }}
      page="PageOrganizationMembershipBillMain"
    />
  );
}
