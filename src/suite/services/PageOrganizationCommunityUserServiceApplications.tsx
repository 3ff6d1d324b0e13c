/*
 * Lists one member's orders. The route knows only a membership id, so `MemberRecords` turns it
 * into the `userRef` that the list filters by.
 */
import type { ScreenProps } from '@/navigation/table';
import { MemberRecords } from '@/suite/catalogue/MemberRecords';
import { ServiceApplications } from './ServiceApplications';

type Props = ScreenProps<'PageOrganizationCommunityUserServiceApplications'>;

/** What one member has ordered, for administrators. */
export default function PageOrganizationCommunityUserServiceApplications(props: Props) {
  const { membershipSelectedId, organizationId } = props;
  return (
    <MemberRecords membershipId={membershipSelectedId}>
      {(userRef) => <ServiceApplications organizationId={organizationId} userRef={userRef} />}
    </MemberRecords>
  );
}
