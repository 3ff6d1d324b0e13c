/*
 * Turns the membership chosen by an administrator into a user through MemberRecords, then lists
 * that user's applications.
 */
import type { ScreenProps } from '@/navigation/table';
import { MemberRecords } from '@/suite/catalogue/MemberRecords';
import { BenefitApplications } from './BenefitApplications';

type Props = ScreenProps<'PageOrganizationCommunityUserBenefitApplications'>;

/** What one member has applied for, for administrators. */
export default function PageOrganizationCommunityUserBenefitApplications(props: Props) {
  // This is a membership's id, not a user's. BenefitApplications needs a userRef, which
  // MemberRecords supplies to its child function.
  const { membershipSelectedId, organizationId } = props;
  return (
    <MemberRecords membershipId={membershipSelectedId}>
      {(userRef) => <BenefitApplications organizationId={organizationId} userRef={userRef} />}
    </MemberRecords>
  );
}
