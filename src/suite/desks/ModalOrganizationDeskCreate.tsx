import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import type { Organization } from '../organizations/types';
import { DeskForm } from './form/DeskForm';
import { type DeskValues, getDeskDraft } from './form/values';
import { fetchDeskCreate } from './requests';

interface Props {
  onCreated: (deskId: string) => void;
  organization: Organization;
}

export default function ModalOrganizationDeskCreate({ onCreated, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (values: DeskValues) => {
    const { desk } = await dispatch(fetchDeskCreate({ desk: getDeskDraft(values, organization) }));
    await close(() => onCreated(desk.id));
  };
  return <DeskForm onSubmit={create} organization={organization} />;
}
