/*
 * Saves changes to a room through the form that also creates rooms, here given the room to start
 * from, and closes the modal after the update.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import type { Edit } from '@/utils/changes';
import { RoomForm } from './form/RoomForm';
import { fetchRoomUpdate } from './requests';
import type { Room, RoomDraft } from './types';

interface Props {
  organization: Organization;
  room: Room;
}

export default function ModalOrganizationRoomEdit({ organization, room }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The form hands over the whole draft first and the edit second; only the edit is sent.
  const save = async (_: RoomDraft, edit: Edit<RoomDraft>) => {
    await dispatch(fetchRoomUpdate({ edit, roomId: room.id }));
    await close();
  };
  return <RoomForm onSubmit={save} organization={organization} room={room} />;
}
