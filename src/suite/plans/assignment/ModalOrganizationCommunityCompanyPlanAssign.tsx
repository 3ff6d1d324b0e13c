/*
 * Binds the assignment form to a company: the plan that the form hands over is dispatched with the
 * company's id, and the result of the dispatch goes back to the form.
 */
import { useAppDispatch } from '../../../store/store';
import { fetchCompanyPlanAssign } from '../../community/companies/requests';
import type { Company } from '../../community/companies/types';
import type { Organization } from '../../organizations/types';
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
