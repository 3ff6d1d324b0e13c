import type { ScreenProps } from '../../navigation/table';
import { OwnRecords } from '../catalogue/OwnRecords';
import { ServiceApplications } from './ServiceApplications';

type Props = ScreenProps<'PageOrganizationMembershipUserServiceApplications'>;

/** What the signed-in person has ordered. */
export default function PageOrganizationMembershipUserServiceApplications({ organizationId }: Props) {
  return (
    <OwnRecords feature="services" organizationId={organizationId}>
      {(userRef) => <ServiceApplications organizationId={organizationId} userRef={userRef} />}
    </OwnRecords>
  );
}
