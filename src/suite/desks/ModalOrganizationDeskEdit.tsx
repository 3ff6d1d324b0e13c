/*
 * Puts an existing desk into the shared form. The form's fields are worked out by comparing its
 * values with that desk, and saving sends the resulting edit under the desk's id, then closes the
 * modal.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import type { Edit } from '@/utils/changes';
import { DeskForm } from './form/DeskForm';
import { getDeskChanged } from './form/values';
import { fetchDeskUpdate } from './requests';
import type { Desk } from './types';

interface Props {
  desk: Desk;
  organization: Organization;
}

export default function ModalOrganizationDeskEdit({ desk, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The form passes the edit as its second argument, and the update needs nothing else from it.
  const save = async (_: unknown, edit: Edit<Desk>) => {
    await dispatch(fetchDeskUpdate({ edit, deskId: desk.id }));
    // Not reached when the update rejects, so the modal isn't closed on a failed save.
    await close();
  };
  return (
    <DeskForm
      desk={desk}
      getFields={(values) => getDeskChanged(values, desk)}
      onSubmit={save}
      organization={organization}
    />
  );
}
