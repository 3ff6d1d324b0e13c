/*
 * Connects the form for assigning plans to a company: it tells the form how to fetch that company
 * afresh and how to send the plan.
 */
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { fetchCompanyGet, fetchCompanyPlanAssign } from '../companies/requests';
import type { Company } from '../companies/types';
import { AssignForm } from './AssignForm';

interface Props {
  company: Company;
  organization: Organization;
}

export default function ModalOrganizationCommunityCompanyPlanAssign({ company, organization }: Props) {
  const dispatch = useAppDispatch();
  // The company's id is spread in last, so nothing in the plan can replace it.
  return (
    <AssignForm
      fetchOwner={async () => (await dispatch(fetchCompanyGet({ companyId: company.id }))).company}
      onAssign={(plan) => dispatch(fetchCompanyPlanAssign({ ...plan, companyId: company.id }))}
      organization={organization}
      owner={company}
    />
  );
}
