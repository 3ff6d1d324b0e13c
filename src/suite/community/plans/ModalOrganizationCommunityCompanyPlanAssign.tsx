import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { fetchCompanyPlanAssign } from '../companies/requests';
import type { Company } from '../companies/types';
import { AssignForm } from './AssignForm';

interface Props {
  company: Company;
  organization: Organization;
}

export default function ModalOrganizationCommunityCompanyPlanAssign({ company, organization }: Props) {
  const dispatch = useAppDispatch();
  return (
    <AssignForm
      onAssign={(plan) => dispatch(fetchCompanyPlanAssign({ ...plan, companyId: company.id }))}
      organization={organization}
      owner={company}
    />
  );
}
