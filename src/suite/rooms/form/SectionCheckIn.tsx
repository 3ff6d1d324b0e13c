/*
 * Renders the switch for check-in and, while it is on, the two selects for the intervals that
 * belong to it. The values come from the form and changes go back through the props that
 * form.toggle and form.select return, so the component holds no state. Hiding the selects doesn't
 * itself reset their values; getRoomDraft in values.ts does that when it builds a draft with the
 * switch off.
 */
import { useIntl } from 'react-intl';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { SectionGroupSwitch } from '@/components/sections/SectionGroupSwitch';
import {
  AUTO_RELEASE_INTERVAL_TYPES_ARRAY,
  CHECK_IN_INTERVAL_TYPES_ARRAY,
  getRoomBookingAutoReleaseTimeIntervalLabel,
  getRoomBookingCheckInTimeIntervalLabel,
} from '../booking-times';
import type { RoomFormState } from './RoomForm';

/** What happens to bookings that nobody comes to. */
export function SectionCheckIn({ form }: { form: RoomFormState }) {
  // The options come from arrays of constants without texts of their own, so the label functions
  // below need intl to name them.
  const intl = useIntl();
  // The two intervals lie on different sides of the start: the first is how long a booking waits
  // for somebody to check in, the second how early check-in opens. With ten minutes chosen for
  // both and the switch then turned off, the draft gets five minutes and zero minutes.
  return (
    <>
      <SectionGroupSwitch
        {...form.toggle('bookingAutoReleaseEnabled')}
        header={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-booking-auto-release-title',
          defaultMessage: 'Abandoned Booking Protection',
        })}
        label={intl.formatMessage({ id: 'check-in-room-switch', defaultMessage: 'Check In' })}
        textHelper={intl.formatMessage({
          defaultMessage:
            'Enable check-in through the room display. Bookings are automatically deleted if nobody checks in. Applies to free bookings only.',
        })}
      />
      {form.values.bookingAutoReleaseEnabled && (
        <>
          <SectionGroupSelect
            {...form.select('bookingAutoReleaseInterval')}
            iconLeftNameAndroid="update"
            items={getSelectItems(AUTO_RELEASE_INTERVAL_TYPES_ARRAY, (interval) =>
              getRoomBookingAutoReleaseTimeIntervalLabel(intl, interval),
            )}
            label={intl.formatMessage({
              id: 'suite-page-organization-bookings-property-create-booking-auto-release-interval-label',
              defaultMessage: 'Abandoned Threshold',
            })}
            textHelper={intl.formatMessage({
              defaultMessage: 'Time to wait before a booking is deleted if nobody checks in.',
            })}
          />
          <SectionGroupSelect
            {...form.select('bookingCheckInInterval')}
            iconLeftNameAndroid="update"
            items={getSelectItems(CHECK_IN_INTERVAL_TYPES_ARRAY, (interval) =>
              getRoomBookingCheckInTimeIntervalLabel(intl, interval),
            )}
            label={intl.formatMessage({
              id: 'suite-page-organization-bookings-property-create-booking-check-in-interval-label',
              defaultMessage: 'Early Check In',
            })}
            textHelper={intl.formatMessage({ defaultMessage: 'Allow to check in before the booking starts.' })}
          />
        </>
      )}
    </>
  );
}
