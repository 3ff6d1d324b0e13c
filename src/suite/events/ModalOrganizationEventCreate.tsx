/*
 * Runs the form for a new event: it sends the fields, closes the modal and passes the new event's
 * id to the caller.
 */
import { useTimeOfSending } from '@/components/helpers/useTimeOfSending';
import { useScreen } from '@/navigation/useScreen';
import { useAppDispatch } from '@/store/store';
import type { Organization } from '@/suite/organizations/types';
import { EventForm } from './form/EventForm';
import { type EventFields, getDates, getTimesFrom } from './form/values';
import { fetchEventCreate } from './requests';

interface Props {
  onCreated: (eventId: string) => void;
  organization: Organization;
}

export default function ModalOrganizationEventCreate({ onCreated, organization }: Props) {
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const sendInTime = useTimeOfSending();
  const create = async (fields: EventFields) => {
    // Dates counted from the time of sending come first and the form's fields are spread over
    // them, so a date that somebody chose wins and one left out of the fields falls back to the
    // default.
    const { event } = await sendInTime((now) =>
      dispatch(fetchEventCreate({ event: { ...getDates(getTimesFrom(now)), ...fields } })),
    );
    await close(() => onCreated(event.id));
  };
  return <EventForm onSubmit={create} organization={organization} />;
}
