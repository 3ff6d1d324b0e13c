/*
 * Sends the form's edit, its second argument, instead of the whole draft, and closes the modal
 * once the awaited dispatch has resolved.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { PlanForm } from './PlanForm';
import { fetchPlanEdit } from './requests';
import type { Plan } from './types';

interface Props {
  organization: Organization;
  plan: Plan;
}

export default function ModalOrganizationPlanEdit({ organization, plan }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  return (
    <PlanForm
      onSubmit={async (_, edit) => {
        // The id has to come from the plan that the modal was opened with, as the form's draft
        // type leaves it out.
        await dispatch(fetchPlanEdit({ edit, planId: plan.id }));
        await close();
      }}
      organization={organization}
      plan={plan}
    />
  );
}
