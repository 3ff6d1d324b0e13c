import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import type { Organization } from '../organizations/types';
import { DeskForm } from './form/DeskForm';
import { type DeskValues, getDeskChanged } from './form/values';
import { fetchDeskUpdate } from './requests';
import type { Desk } from './types';

interface Props {
  desk: Desk;
  organization: Organization;
}

export default function ModalOrganizationDeskEdit({ desk, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const save = async (values: DeskValues) => {
    await dispatch(fetchDeskUpdate({ desk: getDeskChanged(values, desk), deskId: desk.id }));
    await close();
  };
  return <DeskForm desk={desk} onSubmit={save} organization={organization} />;
}
