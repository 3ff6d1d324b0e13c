import { useIntl } from 'react-intl';
import { PageBodyError } from '../../components/bodies/PageBodyError';
import { PageBodyLoader } from '../../components/bodies/PageBodyLoader';
import { useAction } from '../../components/helpers/useAction';
import type { ScreenProps } from '../../navigation/table';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { NoAccess } from '../account/NoAccess';
import { fetchCompanyGet } from '../community/companies/requests';
import { getMembershipCompany } from '../community/companies/selectors';
import { isMembershipCompanyPlanPermission } from '../organizations/membership-rules';
import { getHasFeatureAccess, getMembershipByOrganizationIdAndUserId } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { PlanSummary } from './PlanSummary';

type Props = ScreenProps<'PageOrganizationMembershipCompanyPlan'>;

/** The plan of the company that the signed-in person manages at a location. */
export default function PageOrganizationMembershipCompanyPlan({ organizationId }: Props) {
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'membership'));
  if (!hasAccess || !isMembershipCompanyPlanPermission({ membership })) return <NoAccess />;
  return <CompanyPlan companyId={membership?.companyRef ?? ''} organizationId={organizationId} />;
}

function CompanyPlan({ companyId, organizationId }: Props & { companyId: string }) {
  const intl = useIntl();
  const organization = useOrganization(organizationId);
  const company = useAppSelector((state) => getMembershipCompany(state, organizationId));
  const { isLoading, refresh } = useRequest(fetchCompanyGet, { companyId });
  const retry = useAction(refresh);
  if (company) return <PlanSummary organization={organization} plan={company} />;
  if (isLoading) return <PageBodyLoader />;
  return (
    <PageBodyError
      onRetry={retry.run}
      text={intl.formatMessage({ defaultMessage: 'This company may not exist or may have been removed.' })}
    />
  );
}
