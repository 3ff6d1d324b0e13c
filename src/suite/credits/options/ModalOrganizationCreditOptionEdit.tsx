/*
 * Changes an existing credit package through the shared form, which starts from the package's own
 * values.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { fetchCreditOptionEdit } from '../requests';
import type { CreditOption } from '../types';
import { CreditOptionForm } from './CreditOptionForm';

interface Props {
  creditOption: CreditOption;
  organization: Organization;
}

export default function ModalOrganizationCreditOptionEdit({ creditOption, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  return (
    <CreditOptionForm
      creditOption={creditOption}
      onSubmit={async (_, edit) => {
        // Sends the edit and the id, and leaves the full values unused. The modal stays open if
        // this throws.
        await dispatch(fetchCreditOptionEdit({ edit, creditOptionId: creditOption.id }));
        await close();
      }}
      organization={organization}
    />
  );
}
