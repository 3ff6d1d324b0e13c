/*
 * Lists the signed-in person's own bills under their balance to pay, or refuses access where the
 * membership rules don't allow it.
 */
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { NoAccess } from '@/suite/account/NoAccess';
import { isMembershipUserBillsMainPermission } from '@/suite/organizations/membership-rules';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { BillsBody } from './BillsBody';

/** The signed-in person's own bills. */
export default function PageOrganizationMembershipUserBillsMain({
  organizationId,
}: ScreenProps<'PageOrganizationMembershipUserBillsMain'>) {
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  // The rule is asked first and copes with an undefined membership by its own means. The check of
  // the id then also assures TypeScript that the membership exists, which the lines below rely on.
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
