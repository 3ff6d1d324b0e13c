import type { ScreenProps } from '../../navigation/table';
import { useAppSelector } from '../../store/store';
import { useRequest } from '../../store/useRequest';
import { NoAccess } from '../account/NoAccess';
import { CompanyAbsent } from '../community/companies/CompanyAbsent';
import { fetchCompanyGet } from '../community/companies/requests';
import { getMembershipCompany } from '../community/companies/selectors';
import { isMembershipCompanyBillsMainPermission } from '../membership/rules';
import { hasMembershipCompany } from '../organizations/rules';
import { getHasFeatureAccess, getMembershipByOrganizationIdAndUserId } from '../organizations/selectors';
import { useOrganization } from '../organizations/useOrganization';
import { BillsBody } from './BillsBody';

/** The bills of the company that the signed-in person manages. */
export default function PageOrganizationMembershipCompanyBillsMain({
  organizationId,
}: ScreenProps<'PageOrganizationMembershipCompanyBillsMain'>) {
  const organization = useOrganization(organizationId);
  const hasAccess = useAppSelector((state) => getHasFeatureAccess(state, organizationId, 'membership'));
  const membership = useAppSelector((state) => getMembershipByOrganizationIdAndUserId(state, organizationId));
  const company = useAppSelector((state) => getMembershipCompany(state, organizationId));
  const isManager = isMembershipCompanyBillsMainPermission({ membership, organization });
  const companyId = isManager ? membership?.companyRef : undefined;
  const request = useRequest(fetchCompanyGet, companyId ? { companyId } : undefined);

  if (!hasAccess) return <NoAccess />;
  if (!hasMembershipCompany(membership)) return <CompanyAbsent />;
  if (!isManager) return <NoAccess />;
  if (!company) return <CompanyAbsent request={request} />;
  return (
    <BillsBody
      balance={company.billBalanceToPay}
      organization={organization}
      owner={{ companyId: company.id }}
      page="PageOrganizationMembershipBillMain"
    />
  );
}
