/*
 * Creates a room from the draft that the form submits, then closes the modal and hands the new
 * room's id to whoever opened it.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { RoomForm } from './form/RoomForm';
import { fetchRoomCreate } from './requests';
import type { RoomDraft } from './types';

interface Props {
  onCreated: (roomId: string) => void;
  organization: Organization;
}

export default function ModalOrganizationRoomCreate({ onCreated, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (draft: RoomDraft) => {
    const { room } = await dispatch(fetchRoomCreate({ room: draft }));
    // The id comes out of the answer, so a dispatch that rejects leaves the modal open and
    // onCreated uncalled.
    await close(() => onCreated(room.id));
  };
  return <RoomForm onSubmit={create} organization={organization} />;
}
