/*
 * Feeds the shared desk form with what a new desk needs: the form's values become a draft for the
 * given organization, the draft goes to the service, and closing the modal reports the new desk's
 * id to whoever opened it.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { DeskForm } from './form/DeskForm';
import { getDeskDraft } from './form/values';
import { fetchDeskCreate } from './requests';
import type { DeskDraft } from './types';

interface Props {
  onCreated: (deskId: string) => void;
  organization: Organization;
}

export default function ModalOrganizationDeskCreate({ onCreated, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (draft: DeskDraft) => {
    const { desk } = await dispatch(fetchDeskCreate({ desk: draft }));
    // The id comes from the service's answer, so nothing is reported before the desk exists. If
    // the dispatch rejects, this step is skipped and the error goes back to the form.
    await close(() => onCreated(desk.id));
  };
  return (
    <DeskForm
      getFields={(values) => getDeskDraft(values, organization)}
      onSubmit={create}
      organization={organization}
    />
  );
}
