import { useIntl } from 'react-intl';
import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import type { Organization } from '../organizations/types';
import { RoomForm } from './form/RoomForm';
import { fetchRoomCreate } from './requests';
import type { RoomDraft } from './types';

interface Props {
  onCreated: (roomId: string) => void;
  organization: Organization;
}

export default function ModalOrganizationRoomCreate({ onCreated, organization }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (draft: RoomDraft) => {
    const { room } = await dispatch(fetchRoomCreate({ room: draft }));
    await close(() => onCreated(room.id));
  };
  const button = { id: 'NAVBAR_BUTTON_ROOM_CREATE_SAVE', text: intl.formatMessage({ defaultMessage: 'Create' }) };
  return <RoomForm button={button} onSubmit={create} organization={organization} />;
}
