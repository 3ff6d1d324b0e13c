/*
 * Two sections for the booking rules of desks or rooms, both driven by one Bookable value. It
 * picks the texts from bookingTexts and is also the start of the field names, so one component
 * serves both kinds.
 */
import { useIntl } from 'react-intl';
import { ListItemWeekdays } from '@/components/list-items/ListItemWeekdays';
import { getSelectItems } from '@/components/pickers/select-items';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { SectionGroupSelect } from '@/components/sections/SectionGroupSelect';
import { BOOKING_PERIOD_ARRAY, type Bookable } from '@/suite/organizations/booking-days';
import { bookingTexts } from './booking-texts';
import type { Settings } from './OrganizationSettings';

interface Props {
  bookable: Bookable;
  settings: Settings;
}

/** On which weekdays desks or rooms can be booked. */
export function SectionBookingDays({ bookable, settings: { change, values } }: Props) {
  // For desks the field is "deskBooking", the day and "Enabled". A day counts as bookable just
  // when its value is true, and a change carries that one field alone.
  const intl = useIntl();
  const texts = bookingTexts[bookable];
  return (
    <SectionGroup footer={intl.formatMessage(texts.daysHelper)} header={intl.formatMessage(texts.days)}>
      <ListItemWeekdays
        getIsChecked={(day) => values[`${bookable}${day}Enabled`] === true}
        onChange={(day, isChecked) => change({ [`${bookable}${day}Enabled`]: isChecked })}
      />
    </SectionGroup>
  );
}

/** How far ahead members can book them. */
export function SectionBookingPeriod({ bookable, settings }: Props) {
  const intl = useIntl();
  const texts = bookingTexts[bookable];
  // For rooms this binds the field roomBookingPeriod. The periods are offered in the order of
  // BOOKING_PERIOD_ARRAY.
  return (
    <SectionGroupSelect
      {...settings.select(`${bookable}Period`)}
      iconLeftNameAndroid="update"
      items={getSelectItems(BOOKING_PERIOD_ARRAY, (period) => intl.formatMessage(texts[period]))}
      label={intl.formatMessage(texts.ahead)}
      modeAndroid="dialog"
      textHelper={intl.formatMessage(texts.aheadHelper)}
    />
  );
}
