/*
 * Shows the modal in which a room is made or edited. One `useForm` state holds all values, and the
 * sections read and change it through the `form` or the props taken from it. The photo has a state
 * of its own and reports its key back to the form. On saving, the values are turned into a
 * `RoomDraft` that goes to `onSubmit`, so the owner of the modal decides what is sent. Whether a
 * `room` is given decides between making and editing.
 */
import { useIntl } from 'react-intl';
import { ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { useForm } from '@/components/helpers/useForm';
import { ListItemInputText } from '@/components/list-items/ListItemInputText';
import { PhotoUpload } from '@/components/media/PhotoUpload';
import { usePhotoField } from '@/components/media/usePhotoField';
import { createButton, saveButton } from '@/components/nav-bars/bar-buttons';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupInputTextarea } from '@/components/sections/SectionGroupInputText';
import { SectionVisibility } from '@/suite/organizations/SectionVisibility';
import type { Organization } from '@/suite/organizations/types';
import type { Edit } from '@/utils/changes';
import { isFilled } from '@/utils/checks';
import type { Room, RoomDraft } from '../types';
import { SectionAccess } from './SectionAccess';
import { SectionCalendarSync } from './SectionCalendarSync';
import { SectionCheckIn } from './SectionCheckIn';
import { SectionPayment } from './SectionPayment';
import { SectionTimes } from './SectionTimes';
import { getRoomDraft, getRoomRules, getRoomValues, type RoomValues } from './values';

interface Props {
  /** Gets all of it, and the edit of it. */
  onSubmit: (room: RoomDraft, edit: Edit<RoomDraft>) => Promise<void>;
  /**
   * The initial values, the rules and the draft all depend on it, so the three have to get the
   * same one.
   */
  organization: Organization;
  /** Without it a new one is made. */
  room?: Room;
}

/**
 * Taken from the hook itself, so that parts which are given the whole `form` keep knowing the
 * names and types of the room's values.
 */
export type RoomFormState = ReturnType<typeof useForm<RoomValues>>;

/** Everything that administrators decide about a room. */
export function RoomForm({ onSubmit, organization, room }: Props) {
  const intl = useIntl();
  // For a new room `room` is undefined, and `getRoomValues` has only the organization to go by.
  const form = useForm<RoomValues>({
    initial: getRoomValues(organization, room),
    record: room,
    rules: getRoomRules(organization),
  });
  const photo = usePhotoField({
    initialUrl: room?.imageUrl,
    // Key and address change together: the address belongs to the photo before, and left in place
    // it would stand beside the key of another one. A key of null, for no photo, is stored as
    // `undefined`.
    onChange: (imageKey) => form.change({ imageKey: imageKey ?? undefined, imageUrl: undefined }),
    owner: { of: 'room' },
    waitFor: form.waitFor,
  });
  // Both buttons of the bar share this. The values are converted when it is pressed, not at each
  // change, so the sections work with form values and only `onSubmit` sees a draft.
  const save = () => form.submitAs((values) => getRoomDraft(values, organization, room), onSubmit);
  const description = intl.formatMessage({ defaultMessage: 'Description' });
  return (
    <>
      <NavBarForModals
        rightButtons={[
          room
            ? saveButton('NAVBAR_BUTTON_ROOM_EDIT_SAVE', save, form.canSubmit)
            : createButton('NAVBAR_BUTTON_ROOM_CREATE_SAVE', save, form.canSubmit),
        ]}
      />
      <ModalBodyKeyboardAwareScrollView>
        <PhotoUpload id={room?.id} isDisabled={form.isBusy} photo={photo} />
        <NameAndSeats form={form} isNew={!room} />
        <SectionTimes form={form} />
        <SectionGroupInputTextarea {...form.input('description')} label={description} placeholder={description} />
        <SectionPayment form={form} isNew={!room} organization={organization} />
        <SectionCheckIn form={form} />
        <SectionAccess
          companyIds={form.values.companyIds}
          isDisabled={form.isBusy}
          onChange={(companyIds) => form.change({ companyIds })}
          organizationId={organization.id}
          textEmpty={intl.formatMessage({ defaultMessage: 'The room is only visible to administrators.' })}
          textHelper={intl.formatMessage({
            id: 'suite-page-organization-bookings-property-edit-limited-access-desc',
            defaultMessage: 'Allow only certain companies to access the room.',
          })}
          toggle={form.toggle('isPrivate')}
        />
        <SectionVisibility {...form.select('visibilityType')} />
        <SectionCalendarSync form={form} organization={organization} />
      </ModalBodyKeyboardAwareScrollView>
    </>
  );
}

/**
 * The name and the number of seats, in one group. `isNew` matters only for the name: it decides
 * how soon an empty one is marked as wrong.
 */
function NameAndSeats({ form, isNew }: { form: RoomFormState; isNew: boolean }) {
  const intl = useIntl();
  // Kept in a variable because the field needs it twice: its props are spread first, then
  // `isValid` is replaced by a stricter one. Spread last, they would undo that. With an existing
  // room and an emptied name, `isFilled` is false and the field is marked at once; with a new room
  // only the form's own verdict counts.
  const title = form.input('title');
  const name = intl.formatMessage({ id: 'name-title', defaultMessage: 'Name' });
  const seats = intl.formatMessage({ defaultMessage: 'Seating capacity' });
  return (
    <SectionGroup>
      <ListItemInputText
        {...title}
        autoCapitalize="sentences"
        isBorderBottom
        isPaddingLeftAndroid
        isRequired
        // Whoever takes a room's name away sees at once that it needs one.
        isValid={title.isValid && (isNew || isFilled(title.value))}
        label={name}
        placeholder={name}
        textErrorAndroid={intl.formatMessage({ defaultMessage: 'Type a {label}.' }, { label: name })}
      />
      <ListItemInputText
        {...form.input('numberOfSeats')}
        iconLeftNameAndroid="people-outline"
        label={seats}
        placeholder={seats}
        textErrorAndroid={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-error-number-of-people',
          defaultMessage: 'Type a number of seats.',
        })}
        type="number"
      />
    </SectionGroup>
  );
}
