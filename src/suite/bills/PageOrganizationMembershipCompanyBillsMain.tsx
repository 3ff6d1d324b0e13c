/*
 * Lists a company's bills for the person who manages it, with the balance to pay above them.
 */
import type { ScreenProps } from '@/navigation/table';
import { OwnCompany } from '@/suite/community/companies/OwnCompany';
import { isMembershipCompanyBillsMainPermission } from '@/suite/organizations/membership-rules';
import { useOrganization } from '@/suite/organizations/useOrganization';
import { BillsBody } from './BillsBody';

/** The bills of the company that the signed-in person manages. */
export default function PageOrganizationMembershipCompanyBillsMain({
  organizationId,
}: ScreenProps<'PageOrganizationMembershipCompanyBillsMain'>) {
  const organization = useOrganization(organizationId);
  // OwnCompany applies the permission rule and hands the company to the function inside, so the
  // balance and the id are read from a company that is already there, without a check here.
  return (
    <OwnCompany isAllowed={isMembershipCompanyBillsMainPermission} organizationId={organizationId}>
      {({ billBalanceToPay, id: companyId }) => (
        <BillsBody
          balance={billBalanceToPay}
          organization={organization}
          owner={{ companyId }}
          page="PageOrganizationMembershipBillMain"
        />
      )}
    </OwnCompany>
  );
}
