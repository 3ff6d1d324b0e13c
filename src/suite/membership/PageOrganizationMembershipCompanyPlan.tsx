import type { ScreenProps } from '@/navigation/table';
import { OwnCompany } from '@/suite/community/companies/OwnCompany';
import { isMembershipCompanyPlanPermission } from '@/suite/organizations/membership-rules';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { PlanSummary } from './PlanSummary';

type Props = ScreenProps<'PageOrganizationMembershipCompanyPlan'>;

/** The plan of the company that the signed-in person manages at a location. */
export default function PageOrganizationMembershipCompanyPlan({ organizationId }: Props) {
  const organization = useOrganization(organizationId);
  return (
    <OwnCompany isAllowed={isMembershipCompanyPlanPermission} organizationId={organizationId}>
      {(company) => <PlanSummary organization={organization} plan={company} />}
    </OwnCompany>
  );
}
