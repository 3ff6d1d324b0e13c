/*
 * Draws the form in which an event is created or edited. One useForm holds the state, begun by
 * getEventValues and checked by getEventRules, and the sections read and change it through the
 * form they are given. Saving turns the values into a draft with getEventDraft, which then goes to
 * onSubmit. Payment is shown for the type 'purchase' alone, and the rules for prices ask for the
 * same type, so the two conditions have to change together.
 */
import { defineMessages, useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { PhotoUpload } from '@/components/media/PhotoUpload';
import { usePhotoField } from '@/components/media/usePhotoField';
import { createButton, saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { SectionAccess } from '@/suite/catalogue/form/SectionAccess';
import type { Organization } from '@/suite/organizations/types';
import type { Edit } from '@/utils/changes';
import type { Event } from '../types';
import { SectionApplication } from './SectionApplication';
import { SectionAttendees } from './SectionAttendees';
import { SectionEvent } from './SectionEvent';
import { SectionPayment } from './SectionPayment';
import { type EventFields, type EventValues, getEventDraft, getEventRules, getEventValues } from './values';

const accessTexts = defineMessages({
  access: { id: 'suite-page-organization-event-create-permission-title', defaultMessage: 'Access' },
  locationsEmpty: { defaultMessage: 'The event is only visible to administrators.' },
  locationsHint: { defaultMessage: 'Allow only members of certain locations to access the event.' },
});

interface Props {
  /** Without it a new one is made. */
  event?: Event;
  /** Gets all of it, and the edit of it. */
  onSubmit: (event: EventFields, edit: Edit<EventFields>) => Promise<void>;
  organization: Organization;
}

/**
 * Taken from useForm itself, so the sections know the keys and types of the event's values without
 * a second definition.
 */
export type EventFormState = ReturnType<typeof useForm<EventValues>>;

/** Everything that administrators decide about an event. */
export function EventForm({ event, onSubmit, organization }: Props) {
  const intl = useIntl();
  // Without an event, getEventValues supplies defaults: the type 'purchase', for example, with a
  // money price of '10' and no times yet.
  const form = useForm<EventValues>({
    initial: getEventValues(organization, event),
    record: event,
    rules: getEventRules(organization),
  });
  const photo = usePhotoField({
    initialUrl: event?.imageUrl,
    // Key and address change together, or a new photo would be sent with the address of the old
    // one. If the key is null too, getEventDraft sends null for an existing event, which takes the
    // photo away, and undefined for a new one.
    onChange: (imageKey) => form.change({ imageKey, imageUrl: null }),
    owner: { of: 'event' },
    waitFor: form.waitFor,
  });
  // The draft is made from the values at saving, so what is typed stays text until then: '12'
  // becomes the number 12 here and not in the input.
  const save = () => form.submitAs((values) => getEventDraft(values, organization, event), onSubmit);
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  return (
    <>
      <NavBarForModals
        rightButtons={[
          event
            ? saveButton('NAVBAR_BUTTON_EVENT_EDIT_SAVE', save, form.canSubmit)
            : createButton('NAVBAR_BUTTON_EVENT_CREATE_SAVE', save, form.canSubmit),
        ]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <PhotoUpload id={event?.title} isDisabled={form.isBusy} kind="event" photo={photo} />
        <SectionEvent form={form} />
        <SectionGroupInputTextarea {...form.input('description')} label={description} placeholder={description} />
        <SectionAttendees form={form} />
        <SectionApplication form={form} />
        {form.values.applicationType === 'purchase' && <SectionPayment form={form} organization={organization} />}
        <SectionAccess form={form} organizationId={organization.id} texts={accessTexts} />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}
