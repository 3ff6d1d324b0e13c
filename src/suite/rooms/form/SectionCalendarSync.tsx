/*
 * Shows the calendar picker of the room form according to how the location's Google account is
 * connected. A status of not connected renders nothing, a connected one passes the organization's
 * id to the picker, and another status passes undefined instead. That optional id then governs the
 * request's parameters, the disabled state and the hint in the footer together. The choice itself
 * lives in the form and is reached through form.select.
 */
import { useIntl } from 'react-intl';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useRequest } from '@/store/useRequest';
import { fetchGoogleCalendarsGet } from '@/suite/integrations/requests';
import type { Organization } from '@/suite/organizations/types';
import type { RoomFormState } from './RoomForm';

interface Props {
  form: RoomFormState;
  organization: Organization;
}

/** The Google calendar that the room's bookings are copied into; nothing where the location has no account there. */
export function SectionCalendarSync({ form, organization }: Props) {
  // An organization without a status counts as not connected, so the section stays hidden for it.
  const { googleConnectionStatus = 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED', id } = organization;
  if (googleConnectionStatus === 'INTEGRATION_CONNECTION_STATUS_NOT_CONNECTED') return null;
  const isConnected = googleConnectionStatus === 'INTEGRATION_CONNECTION_STATUS_CONNECTED';
  // Hooks can't follow the early return above, so they live in a component of their own.
  return <CalendarPicker form={form} organizationRef={isConnected ? id : undefined} />;
}

interface PickerProps {
  form: RoomFormState;
  /** Absent while the location's account gives no access to its calendars. */
  organizationRef: string | undefined;
}

function CalendarPicker({ form, organizationRef }: PickerProps) {
  const intl = useIntl();
  // A hook has to run on every render, so a missing reference is expressed by undefined parameters
  // and not by skipping the call.
  const request = useRequest(fetchGoogleCalendarsGet, organizationRef ? { organizationRef } : undefined);
  const { answer: calendars = [] } = request;
  const picker = form.select('googleCalendarId');
  // A selected id that the answer doesn't contain becomes an item labelled with the id itself.
  // With 'abc' selected and no answer yet, the items are "Not Selected" and 'abc'; once the answer
  // has 'abc', its title takes over.
  const { selected } = picker;
  // The room keeps its calendar while nobody can say what that is called.
  const isKnown = !selected || calendars.some(({ id }) => id === selected);
  const accessHint = intl.formatMessage(
    { defaultMessage: 'Go to {settings} > {google} to grant access to your calendar.' },
    { google: 'Google', settings: intl.formatMessage({ defaultMessage: 'Settings' }) },
  );
  // isDisabled has to follow the spread: it keeps the form's own reason for disabling and adds the
  // missing access.
  return (
    <SectionGroup
      footer={intl.formatMessage({
        defaultMessage: 'Bookings made by users in this room will be synchronized into the selected calendar.',
      })}
      footerError={!organizationRef && accessHint}
      header={intl.formatMessage({
        id: 'suite-page-organization-bookings-property-create-calendar-sync-section',
        defaultMessage: 'Calendar Sync',
      })}
    >
      <ListItemSelect
        {...picker}
        iconLeftNameAndroid="event"
        isDisabled={picker.isDisabled || !organizationRef}
        items={[
          { key: '', label: intl.formatMessage({ defaultMessage: 'Not Selected' }), value: null },
          ...(isKnown ? [] : [{ key: selected, label: selected, value: selected }]),
          ...calendars.map(({ id, title }) => ({ key: id, label: title, value: id })),
        ]}
        label={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-google-calendar-label',
          defaultMessage: 'Google Calendar',
        })}
        request={request}
      />
    </SectionGroup>
  );
}
