/*
 * Connects the shared change form to a company by turning each of its callbacks into a dispatched
 * request with the same company id. `fetchOwner` reads the company anew and unwraps it, so the
 * form can compare the present owner with the `owner` it was opened with.
 */
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { fetchCompanyGet, fetchCompanyPlanDeactivate, fetchCompanyPlanUpdate } from '../companies/requests';
import type { Company } from '../companies/types';
import { ChangeForm } from './ChangeForm';

interface Props {
  company: Company;
  organization: Organization;
}

export default function ModalOrganizationCommunityCompanyPlanEdit({ company, organization }: Props) {
  const dispatch = useAppDispatch();
  const { id: companyId } = company;
  return (
    <ChangeForm
      fetchOwner={async () => (await dispatch(fetchCompanyGet({ companyId }))).company}
      onDeactivate={() => dispatch(fetchCompanyPlanDeactivate({ companyId }))}
      onSave={(edit) => dispatch(fetchCompanyPlanUpdate({ companyId, edit }))}
      organization={organization}
      owner={company}
      saveButtonId="NAVBAR_BUTTON_COMPANY_PLAN_EDIT_SAVE"
    />
  );
}
