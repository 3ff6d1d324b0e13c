/*
 * Lists applications with the same BenefitApplications as the administrators' page, but takes the
 * user from useUserRef instead of from a membership.
 */
import type { ScreenProps } from '@/navigation/table';
import { useUserRef } from '@/suite/people/useUserRef';
import { BenefitApplications } from './BenefitApplications';

type Props = ScreenProps<'PageOrganizationMembershipUserBenefitApplications'>;

/** What the signed-in person has applied for. */
export default function PageOrganizationMembershipUserBenefitApplications({ organizationId }: Props) {
  return <BenefitApplications organizationId={organizationId} userRef={useUserRef()} />;
}
