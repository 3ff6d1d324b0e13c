/*
 * Turns a transaction into a header, labelled rows and perhaps a footer. The kinds are tried in a
 * fixed order, room, ticket, desk, product, and the first that yields a row wins, so fields of the
 * later ones are then ignored. Rows are built as lists of none or one, which lets missing fields
 * vanish when the lists are spread together. Bookings of rooms and desks can end with a footer
 * from getDeletedText.
 */
import { defineMessages, type IntlShape } from 'react-intl';
import type { MaterialIconName } from '@/components/icons/MaterialIcon';
import { formatName } from '@/utils/names';
import { getDateConfig, getDateTimeConfig } from '@/utils/time-formats';
import type { TransactionSubject } from '../types';

interface DetailRow {
  iconLeftNameAndroid?: MaterialIconName;
  label: string;
  value: string;
}

export interface TransactionDetails {
  /**
   * Set for a deleted room or desk booking; tickets and products don't have one.
   */
  footer?: string;
  header: string;
  rows: DetailRow[];
}

const texts = defineMessages({
  booking: { id: 'suite-modal-organization-transaction-booking-details-title', defaultMessage: 'Booking Details' },
  bookingEnds: { id: 'suite-modal-organization-transaction-booking-details-end-date', defaultMessage: 'Ends' },
  bookingStarts: { id: 'suite-modal-organization-transaction-booking-details-start-date', defaultMessage: 'Starts' },
  date: { defaultMessage: 'Date' },
  desk: { id: 'suite-modal-organization-transaction-desk-title', defaultMessage: 'Desk' },
  event: { defaultMessage: 'Event' },
  eventEnd: { defaultMessage: 'End' },
  eventStart: { defaultMessage: 'Start' },
  option: { id: 'suite-modal-organization-transaction-service-option-title', defaultMessage: 'Option' },
  product: { defaultMessage: 'Product Details' },
  productTitle: { defaultMessage: 'Title' },
  quantity: { defaultMessage: 'Quantity' },
  room: { id: 'suite-modal-organization-transaction-booking-details-property-name', defaultMessage: 'Room' },
  ticket: { defaultMessage: 'Ticket Details' },
});

const atPlace = 'location-on';
const atTime = 'access-time';

/** Says who deleted a booking, and when; nothing while the booking stands. */
function getDeletedText(
  intl: IntlShape,
  date: string | null | undefined,
  [name, surname]: (string | null | undefined)[],
  timezoneId: string,
): string | undefined {
  // The date decides, not the name: without it the booking stands and there is no footer.
  if (!date) return undefined;
  // When no name comes out of the two parts, the sentence without a person is used.
  const userName = formatName(name, surname);
  const values = { date: intl.formatDate(date, getDateTimeConfig(timezoneId)) };
  return userName
    ? intl.formatMessage(
        {
          id: 'utils-transactions-booking-deleted-with-user-desc',
          defaultMessage: 'This booking was deleted by {userName} on {date}.',
        },
        { ...values, userName },
      )
    : intl.formatMessage(
        {
          id: 'utils-transactions-booking-deleted-without-user-desc',
          defaultMessage: 'This booking was deleted on {date}.',
        },
        values,
      );
}

/** What was paid for: a room, a ticket, a desk or a product; nothing for what credits or bills are about themselves. */
export function getTransactionDetails(
  intl: IntlShape,
  transaction: TransactionSubject,
  timezoneId: string,
): TransactionDetails | undefined {
  const { deskBookingDate, deskTitle, eventTitle, roomTitle, serviceTitle } = transaction;
  // An empty list stands for a missing value. Any falsy value counts as missing, so a quantity of
  // 0 gives no row, while 2 becomes the text "2".
  const getRow = (
    text: keyof typeof texts,
    value: number | string | null | undefined,
    iconLeftNameAndroid?: MaterialIconName,
  ): DetailRow[] =>
    value ? [{ iconLeftNameAndroid, label: intl.formatMessage(texts[text]), value: String(value) }] : [];
  // Both ends are needed: a start without an end gives no rows at all, rather than half of a time.
  // The zone falls back to the one passed to getTransactionDetails.
  const getTimeRows = (
    [startText, endText]: [keyof typeof texts, keyof typeof texts],
    start: string | null | undefined,
    end: string | null | undefined,
    zone = timezoneId,
  ) => {
    const format = (date: string) => intl.formatDate(date, getDateTimeConfig(zone));
    return start && end ? [...getRow(startText, format(start), atTime), ...getRow(endText, format(end), atTime)] : [];
  };

  const room = [
    ...getRow('room', roomTitle, atPlace),
    ...getTimeRows(['bookingStarts', 'bookingEnds'], transaction.roomBookingStartDate, transaction.roomBookingEndDate),
  ];
  // A title or a complete pair of times is enough to make it a room booking. Testing the rows
  // rather than the title keeps a booking whose room has no title.
  if (room.length) {
    const { roomBookingDeleteDate, roomBookingUserNameDeletedBy, roomBookingUserSurnameDeletedBy } = transaction;
    const names = [roomBookingUserNameDeletedBy, roomBookingUserSurnameDeletedBy];
    return {
      footer: getDeletedText(intl, roomBookingDeleteDate, names, timezoneId),
      header: intl.formatMessage(texts.booking),
      rows: room,
    };
  }

  // An event may take place in another zone than the organization's. The ?? undefined matters: a
  // default parameter steps in for undefined but not for null, so a null zone would otherwise
  // reach the formatter.
  const ticket = [
    ...getRow('event', eventTitle, atPlace),
    ...getTimeRows(
      ['eventStart', 'eventEnd'],
      transaction.eventStartDate,
      transaction.eventEndDate,
      transaction.eventTimezoneId ?? undefined,
    ),
  ];
  if (ticket.length) return { header: intl.formatMessage(texts.ticket), rows: ticket };

  // A day has no time zone: in one it would be the day before for half of the world.
  const day = deskBookingDate && intl.formatDate(deskBookingDate.slice(0, 10), getDateConfig('UTC'));
  // The day was cut to its first ten characters and read as UTC: 2026-10-13T00:00:00.000Z becomes
  // 2026-10-13 and shows as Oct 13, where Los Angeles time would say Oct 12. Without a date it
  // stays falsy and getRow leaves the row out.
  const desk = [...getRow('desk', deskTitle, atPlace), ...getRow('date', day, atTime)];
  if (desk.length) {
    const { deskBookingDeleteDate, deskBookingUserNameDeletedBy, deskBookingUserSurnameDeletedBy } = transaction;
    const names = [deskBookingUserNameDeletedBy, deskBookingUserSurnameDeletedBy];
    // The day of the desk has no zone, but its deletion is a moment, so that is told in the zone
    // passed in.
    return {
      footer: getDeletedText(intl, deskBookingDeleteDate, names, timezoneId),
      header: intl.formatMessage(texts.booking),
      rows: desk,
    };
  }

  // A product needs its title: an option or a quantity alone doesn't make a section.
  if (!serviceTitle) return undefined;
  return {
    header: intl.formatMessage(texts.product),
    rows: [
      ...getRow('productTitle', serviceTitle),
      ...getRow('option', transaction.serviceOptionTitle),
      ...getRow('quantity', transaction.serviceApplicationQuantity),
    ],
  };
}
