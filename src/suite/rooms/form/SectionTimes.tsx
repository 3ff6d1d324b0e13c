/*
 * Offers the step between possible starts, the shortest and longest booking, and the time kept
 * free between bookings. The two limits depend on each other: choosing one writes both in a single
 * form.change, so that a choice can't leave the minimum above the maximum. A step larger than the
 * minimum is handled differently, as it is not corrected but reported in the footer. The
 * minimumTime rule in values.ts makes the same comparison, so the two have to change together.
 */
import { useIntl } from 'react-intl';
import { ListItemSelect } from '@/components/list-items/ListItemSelect';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import {
  BOOKING_DURATION_MINUTES_ARRAY,
  BOOKING_STEP_MINUTES_ARRAY,
  getRoomBookingTimeLabel,
  getRoomPreparationTimeIntervalLabel,
  ROOM_PREPARATION_MINUTES_ARRAY,
} from '../booking-times';
import type { RoomFormState } from './RoomForm';

/** When bookings can begin, how long they can be, and what lies between them. */
export function SectionTimes({ form }: { form: RoomFormState }) {
  const intl = useIntl();
  // The change handlers below compare the chosen minutes with these values from the current
  // render.
  const { bookingStepMinutes, maximumTime, minimumTime } = form.values;
  // Serves the lists that hold plain minutes; preparation times are named constants and need a
  // label function of their own.
  const getTimeLabel = (minutes: number) => getRoomBookingTimeLabel(intl, minutes);
  // Both limits share this list, so a value that one select pushes onto the other is among its
  // options too.
  const durations = getSelectItems(BOOKING_DURATION_MINUTES_ARRAY, getTimeLabel);
  // Each onChange stands after the spread, so it wins over a handler from form.select that would
  // know of one field only. With limits of 60 and 120, choosing a minimum of 180 raises the
  // maximum to 180, and choosing a maximum of 30 lowers the minimum to 30. With a step of 60 that
  // last choice also brings up the footer error, while a minimum equal to the step is fine.
  return (
    <>
      <SectionGroupSelect
        {...form.select('bookingStepMinutes')}
        iconLeftNameAndroid="update"
        items={getSelectItems(BOOKING_STEP_MINUTES_ARRAY, getTimeLabel)}
        label={intl.formatMessage({ defaultMessage: 'Availability Increment' })}
        textHelper={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-booking-step-desc',
          defaultMessage: 'The frequency of available time for creating a booking by members.',
        })}
      />
      <SectionGroup
        footer={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-booking-limits-desc',
          defaultMessage: 'Duration limits for bookings created by members.',
        })}
        footerError={
          bookingStepMinutes > minimumTime &&
          intl.formatMessage({ defaultMessage: 'Min time cannot be smaller than availability increment.' })
        }
      >
        <ListItemSelect
          {...form.select('minimumTime')}
          iconLeftNameAndroid="access-time"
          isBorderBottom
          items={durations}
          label={intl.formatMessage({
            id: 'suite-page-organization-bookings-property-create-min-time',
            defaultMessage: 'Min time',
          })}
          onChange={(minutes) => form.change({ maximumTime: Math.max(minutes, maximumTime), minimumTime: minutes })}
        />
        <ListItemSelect
          {...form.select('maximumTime')}
          isPaddingLeftAndroid
          items={durations}
          label={intl.formatMessage({
            id: 'suite-page-organization-bookings-property-create-max-time',
            defaultMessage: 'Max time',
          })}
          onChange={(minutes) => form.change({ maximumTime: minutes, minimumTime: Math.min(minutes, minimumTime) })}
        />
      </SectionGroup>
      <SectionGroupSelect
        {...form.select('preparationMinutes')}
        iconLeftNameAndroid="update"
        items={getSelectItems(ROOM_PREPARATION_MINUTES_ARRAY, (preparation) =>
          getRoomPreparationTimeIntervalLabel(intl, preparation),
        )}
        label={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-preparation-time',
          defaultMessage: 'Preparation Time',
        })}
        textHelper={intl.formatMessage({
          id: 'suite-page-organization-bookings-property-create-preparation-time-desc',
          defaultMessage: 'The amount of time that will be reserved between bookings.',
        })}
      />
    </>
  );
}
