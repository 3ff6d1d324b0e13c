/*
 * Runs the event form on an existing event and closes once the change is stored.
 */
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import type { Edit } from '@/utils/changes';
import { EventForm } from './form/EventForm';
import type { EventFields } from './form/values';
import { fetchEventUpdate } from './requests';
import type { Event } from './types';

interface Props {
  event: Event;
  organization: Organization;
}

export default function ModalOrganizationEventEdit({ event, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  // The form hands over all fields and the edit; the first are ignored, and just the edit is sent.
  // If sending fails, the error leaves this function before close, so the modal and what was typed
  // stay.
  const save = async (_: EventFields, edit: Edit<EventFields>) => {
    await dispatch(fetchEventUpdate({ edit, eventId: event.id }));
    await close();
  };
  return <EventForm event={event} onSubmit={save} organization={organization} />;
}
