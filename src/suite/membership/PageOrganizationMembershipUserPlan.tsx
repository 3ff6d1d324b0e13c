/*
 * Shows the plan that the person's own membership carries. The membership is read from the store
 * and requested afresh by its id, so a stored one appears at once and is replaced when the answer
 * arrives.
 */
import { PageBodyLoader } from '@/components/bodies/PageBodyLoader';
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { fetchMembershipGet } from '@/suite/community/requests';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { PlanSummary } from './PlanSummary';

/** The signed-in person's own plan at a location. */
export default function PageOrganizationMembershipUserPlan({
  organizationId,
}: ScreenProps<'PageOrganizationMembershipUserPlan'>) {
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  // The empty object lets the id come out as undefined when there is no membership, where
  // destructuring undefined would throw.
  const { id: membershipId } = membership ?? {};
  const { isLoading } = useRequest(fetchMembershipGet, membershipId ? { membershipId } : undefined);
  // The loader is for an unknown membership only; a refresh of a known one leaves the plan
  // visible.
  if (!membership && isLoading) return <PageBodyLoader />;
  return <PlanSummary organization={organization} plan={membership ?? {}} />;
}
