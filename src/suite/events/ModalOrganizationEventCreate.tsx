import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { EventForm } from './form/EventForm';
import { fetchEventCreate } from './requests';
import type { EventDraft } from './types';

interface Props {
  onCreated: (eventId: string) => void;
  organization: Organization;
}

export default function ModalOrganizationEventCreate({ onCreated, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const create = async (draft: EventDraft) => {
    const { event } = await dispatch(fetchEventCreate({ event: draft }));
    await close(() => onCreated(event.id));
  };
  return <EventForm onSubmit={create} organization={organization} />;
}
