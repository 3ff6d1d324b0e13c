/*
 * Puts a company's bills and total balance on an administrator's page, together with the control
 * that creates another bill. The company comes from the store, while a request fetches it.
 */
import type { ScreenProps } from '@/navigation/table';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { CompanyAbsent } from '@/suite/community/companies/CompanyAbsent';
import { fetchCompanyGet } from '@/suite/community/companies/requests';
import { getCompanyById } from '@/suite/community/companies/selectors';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { BillCreation } from './BillCreation';
import { BillsBody } from './BillsBody';

/** A company's bills, for administrators. */
export default function PageOrganizationCommunityCompanyBills({
  companyId,
  organizationId,
}: ScreenProps<'PageOrganizationCommunityCompanyBills'>) {
  const organization = useOrganization(organizationId);
  const company = useAppSelector((state) => getCompanyById(state, companyId));
  const request = useRequest(fetchCompanyGet, { companyId });
  // Only an absent company hands the screen over to the request's state. One that is already in
  // the store is drawn whatever the request is doing.
  if (!company) return <CompanyAbsent request={request} />;
  // The same id goes out under two names: BillsBody takes companyId, BillCreation takes
  // companyRef.
  return (
    <>
      <BillsBody
        balance={company.billBalanceTotal}
        organization={organization}
        owner={{ companyId }}
        page="PageOrganizationCommunityBillMain"
      />
      <BillCreation id="NAVBAR_BUTTON_COMPANY_BILL_CREATE" owner={{ companyRef: companyId }} />
    </>
  );
}
