/*
 * Shows the signed-in person the plan of their company, provided that their membership permits it.
 * The membership from the store decides first; only then does `OwnCompany` mount and hand the
 * company to its child function, which passes it on as the plan.
 */
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { NoAccess } from '@/suite/account/NoAccess';
import { OwnCompany } from '@/suite/community/companies/OwnCompany';
import { isMembershipCompanyPlanPermission } from '@/suite/organizations/membership-rules';
import { getMembershipByOrganizationIdAndUserId } from '@/suite/organizations/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { PlanSummary } from './PlanSummary';

type Props = ScreenProps<'PageOrganizationMembershipCompanyPlan'>;

/** The plan of the company that the signed-in person manages at a location. */
export default function PageOrganizationMembershipCompanyPlan({ organizationId }: Props) {
  const organization = useOrganization(organizationId);
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  // Stands below the hooks, which must run in the same order on each render. Those who are refused
  // never mount `OwnCompany`.
  if (!isMembershipCompanyPlanPermission({ membership })) return <NoAccess />;
  return (
    <OwnCompany organizationId={organizationId}>
      {(company) => <PlanSummary organization={organization} plan={company} />}
    </OwnCompany>
  );
}
