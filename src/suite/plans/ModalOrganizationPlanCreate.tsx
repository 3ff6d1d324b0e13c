/*
 * Passes the form's whole draft on to a create request and closes the modal once the awaited
 * dispatch has resolved; the edit that the form offers as well isn't taken.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { PlanForm } from './PlanForm';
import { fetchPlanCreate } from './requests';

export default function ModalOrganizationPlanCreate({ organization }: { organization: Organization }) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  return (
    <PlanForm
      onSubmit={async (plan) => {
        await dispatch(fetchPlanCreate({ plan }));
        await close();
      }}
      organization={organization}
    />
  );
}
