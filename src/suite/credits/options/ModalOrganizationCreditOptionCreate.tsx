/*
 * Creates a credit package for the given organization from the shared form.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { fetchCreditOptionCreate } from '../requests';
import { CreditOptionForm } from './CreditOptionForm';

export default function ModalOrganizationCreditOptionCreate({ organization }: { organization: Organization }) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  return (
    <CreditOptionForm
      onSubmit={async ({ amount, price }) => {
        // The form knows only amount and price, so the organization is added here.
        const creditOption = { amount, organizationRef: organization.id, price };
        // The modal closes only once this has finished; an error keeps it open.
        await dispatch(fetchCreditOptionCreate({ creditOption }));
        await close();
      }}
      organization={organization}
    />
  );
}
