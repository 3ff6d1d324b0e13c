import { useIntl } from 'react-intl';
import { useScreen } from '../../navigation/useScreen';
import { useAppDispatch } from '../../store/store';
import type { Organization } from '../organizations/types';
import { RoomForm } from './form/RoomForm';
import { fetchRoomUpdate } from './requests';
import type { Room, RoomDraft } from './types';

interface Props {
  organization: Organization;
  room: Room;
}

export default function ModalOrganizationRoomEdit({ organization, room }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const save = async (draft: RoomDraft) => {
    await dispatch(fetchRoomUpdate({ room: { ...draft, id: room.id }, roomId: room.id }));
    await close();
  };
  const button = { id: 'NAVBAR_BUTTON_ROOM_EDIT_SAVE', text: intl.formatMessage({ defaultMessage: 'Save' }) };
  return <RoomForm button={button} onSubmit={save} organization={organization} room={room} />;
}
