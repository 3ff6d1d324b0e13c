import type { ScreenProps } from '../../navigation/table';
import { OwnRecords } from '../catalogue/OwnRecords';
import { BenefitApplications } from './BenefitApplications';

type Props = ScreenProps<'PageOrganizationMembershipUserBenefitApplications'>;

/** What the signed-in person has applied for. */
export default function PageOrganizationMembershipUserBenefitApplications({ organizationId }: Props) {
  return (
    <OwnRecords feature="benefits" organizationId={organizationId}>
      {(userRef) => <BenefitApplications organizationId={organizationId} userRef={userRef} />}
    </OwnRecords>
  );
}
