/*
 * Shows the details of one bill item as a column of small sections. The kind of item isn't looked
 * up: a section appears when the fields it needs are filled, so an item with several of them gets
 * several sections. The sections are independent of each other, and they share one list component
 * that drops facts without a value. Callers can therefore pass fields on as they are, without
 * checking each one first.
 */
import { Fragment } from 'react';
import { useIntl } from 'react-intl';
import type { MaterialIconName } from '@/components/icons/MaterialIcon';
import { ListItemLabelValue } from '@/components/list-items/ListItemLabelValue';
import { SectionGroup } from '@/components/sections/SectionGroup';
import type { Organization } from '@/suite/organizations/types';
import { getDayLabel } from '@/utils/date-labels';
import { getDateTimeConfig, getDateYearMonthNumericDayConfig } from '@/utils/time-formats';
import { getBookingDeletedTranslated } from '../texts';
import type { BillItem } from '../types';

interface Fact {
  icon?: MaterialIconName;
  label: string;
  /**
   * May be empty on purpose; such a fact is dropped when the section is drawn.
   */
  value: string | number | null | undefined;
}

interface FactsProps {
  facts: readonly Fact[];
  footer?: string;
  header?: string;
}

/** What isn't known is left out. */
export function SectionFacts({ facts, footer, header }: FactsProps) {
  // The comparisons are spelled out because a plain truth check would also drop a 0, which is a
  // value worth showing. Borders are counted on the filtered list: of three facts with one
  // unknown, two rows remain and just the first has a line below it.
  const known = facts.filter(({ value }) => value !== undefined && value !== null && value !== '');
  return (
    <SectionGroup footer={footer} header={header}>
      {known.map(({ icon, label, value }, index) => (
        <ListItemLabelValue
          iconLeftNameAndroid={icon}
          isBorderBottom={index < known.length - 1}
          isMultiline
          key={label}
          label={label}
          value={value}
        />
      ))}
    </SectionGroup>
  );
}

interface Props {
  billItem: BillItem;
  /**
   * Supplies the time zone for times that have none of their own.
   */
  organization: Organization;
}

/** When the line was added, and everything that is known of the thing that it charges for. */
export function BillItemFacts({ billItem, organization: { timezoneId } }: Props) {
  const intl = useIntl();
  // Gives an empty date back unchanged, which makes SectionFacts leave out that row. The
  // organization's time zone is a default parameter, so it steps in for undefined but not for
  // null. That is why the event's zone is passed with "?? undefined": an event without a zone is
  // shown in the organization's time.
  const formatTime = (date: string | null | undefined, timeZone = timezoneId) =>
    date && intl.formatDate(date, getDateTimeConfig(timeZone));
  const date = intl.formatMessage({ defaultMessage: 'Date' });
  const start = intl.formatMessage({ defaultMessage: 'Start' });
  const end = intl.formatMessage({ defaultMessage: 'End' });
  // Rooms and desks share this header, as both are bookings.
  const bookingDetails = intl.formatMessage({
    id: 'suite-modal-organization-bill-item-booking-details-title',
    defaultMessage: 'Booking Details',
  });
  // Rooms and plans need both their start and their end before their section shows. Desks need
  // just their date, and events and services just their title, so a missing event time costs one
  // row and not the section. A desk's date is shown as a day, without a time.
  const {
    createDate,
    deskBookingDate,
    eventEndDate,
    eventStartDate,
    eventTimezoneId,
    eventTitle,
    planEndDate,
    planStartDate,
    roomBookingEndDate,
    roomBookingStartDate,
    serviceTitle,
  } = billItem;
  // The first section is there for each item. Its date merges two formats, and where both set the
  // same option, the year, month and day config wins because it is spread last. The deletion
  // footers take the date and the name from the booking's own fields, so a room's footer can't
  // show who deleted a desk booking.
  return (
    <Fragment>
      <SectionFacts
        facts={[
          {
            icon: 'event',
            label: date,
            value:
              createDate &&
              intl.formatDate(createDate, {
                ...getDateTimeConfig(timezoneId),
                ...getDateYearMonthNumericDayConfig(timezoneId),
              }),
          },
        ]}
      />
      {roomBookingStartDate && roomBookingEndDate && (
        <SectionFacts
          facts={[
            {
              icon: 'location-on',
              label: intl.formatMessage({
                id: 'suite-modal-organization-bill-item-booking-details-property-name',
                defaultMessage: 'Room',
              }),
              value: billItem.roomTitle,
            },
            {
              icon: 'access-time',
              label: intl.formatMessage({
                id: 'suite-modal-organization-bill-item-booking-details-start-date',
                defaultMessage: 'Starts',
              }),
              value: formatTime(roomBookingStartDate),
            },
            {
              icon: 'access-time',
              label: intl.formatMessage({
                id: 'suite-modal-organization-bill-item-booking-details-end-date',
                defaultMessage: 'Ends',
              }),
              value: formatTime(roomBookingEndDate),
            },
          ]}
          footer={getBookingDeletedTranslated(
            intl,
            {
              date: billItem.roomBookingDeleteDate,
              name: billItem.roomBookingUserNameDeletedBy,
              surname: billItem.roomBookingUserSurnameDeletedBy,
            },
            timezoneId,
          )}
          header={bookingDetails}
        />
      )}
      {deskBookingDate && (
        <SectionFacts
          facts={[
            {
              icon: 'location-on',
              label: intl.formatMessage({
                id: 'suite-modal-organization-bill-item-desk-title',
                defaultMessage: 'Desk',
              }),
              value: billItem.deskTitle,
            },
            { icon: 'access-time', label: date, value: getDayLabel(intl, deskBookingDate) },
          ]}
          footer={getBookingDeletedTranslated(
            intl,
            {
              date: billItem.deskBookingDeleteDate,
              name: billItem.deskBookingUserNameDeletedBy,
              surname: billItem.deskBookingUserSurnameDeletedBy,
            },
            timezoneId,
          )}
          header={bookingDetails}
        />
      )}
      {eventTitle && (
        <SectionFacts
          facts={[
            { icon: 'location-on', label: intl.formatMessage({ defaultMessage: 'Event' }), value: eventTitle },
            { icon: 'access-time', label: start, value: formatTime(eventStartDate, eventTimezoneId ?? undefined) },
            { icon: 'access-time', label: end, value: formatTime(eventEndDate, eventTimezoneId ?? undefined) },
          ]}
          header={intl.formatMessage({ defaultMessage: 'Ticket Details' })}
        />
      )}
      {planStartDate && planEndDate && (
        <SectionFacts
          facts={[
            { icon: 'access-time', label: start, value: formatTime(planStartDate) },
            { icon: 'access-time', label: end, value: formatTime(planEndDate) },
          ]}
          header={intl.formatMessage({ defaultMessage: 'Plan details' })}
        />
      )}
      {serviceTitle && (
        <SectionFacts
          facts={[
            { label: intl.formatMessage({ defaultMessage: 'Title' }), value: serviceTitle },
            {
              label: intl.formatMessage({
                id: 'suite-modal-organization-bill-item-service-option-title',
                defaultMessage: 'Option',
              }),
              value: billItem.serviceOptionTitle,
            },
            { label: intl.formatMessage({ defaultMessage: 'Quantity' }), value: billItem.quantity },
          ]}
          header={intl.formatMessage({ defaultMessage: 'Product Details' })}
        />
      )}
    </Fragment>
  );
}
