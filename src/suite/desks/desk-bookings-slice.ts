/*
 * Keeps the bookings in the store in step with fetched lists, single changes, deletions and the
 * session. The first page of a list replaces what its scope covers, so bookings that no longer
 * exist disappear, while later pages only add. getIsCovered draws that line from the request's
 * meta and the answer's payload.
 */
import { addOrReplace, mergeById, removeById, removeWhere, scopedMerge } from '@/store/merge';
import { FORGET_ENDED, KEEP_OWN } from '@/store/session';
import { entitySlice } from '@/store/slices/entity-slice';
import { getDateQuerystringFromDate } from '@/utils/dates';
import { convertFromDaysToMsec } from '@/utils/units';
import type { DeskBooking, DeskBookingsScope } from './types';

interface Page {
  deskBookings: DeskBooking[];
  /**
   * Set when another page follows. The field of the same name in meta is the one the request
   * itself was sent with.
   */
  searchQueryNext?: string;
}

const setBooking = (bookings: DeskBooking[], { payload }: { payload: { deskBooking: DeskBooking } }) =>
  addOrReplace(bookings, payload.deskBooking);

/** Days are texts such as 2024-05-10, whose alphabetical order is that of the calendar. */
function isDayCovered(day: string, date: DeskBookingsScope['date']): boolean {
  if (!date) return true;
  if (typeof date === 'string') return day === date;
  const { gte, lte } = date;
  // A range without either end covers no day, whereas a missing date covers every day.
  return Boolean(gte || lte) && (!gte || day >= gte) && (!lte || day <= lte);
}

/** Whether a first page would hold the booking if it still existed. Its last day may go on on the page after it. */
function getIsCovered(
  { date, order, organizationRef, userRef }: DeskBookingsScope,
  { deskBookings, searchQueryNext }: Page,
) {
  const lastDay = searchQueryNext ? deskBookings.at(-1)?.date : undefined;
  // The last day itself is left out, as its other bookings may be on the next page. Ending on
  // 2024-05-02, an ascending page covers 2024-05-01 but not 2024-05-02; a descending one covers
  // 2024-05-03. Without an order, ascending is assumed.
  const isPassed = (day: string) => !lastDay || (order === 'desc' ? day > lastDay : day < lastDay);
  return (booking: DeskBooking) =>
    (!organizationRef || booking.organizationRef === organizationRef) &&
    (!userRef || booking.userRefOwner === userRef) &&
    isDayCovered(booking.date, date) &&
    isPassed(booking.date);
}

export const deskBookingsReducers = entitySlice<{ deskBookings: DeskBooking[] }>('deskBookings', {
  FETCH_DESK_BOOKINGS_GET_SUCCESS: (bookings, { meta, payload }) =>
    meta.searchQueryNext
      ? mergeById(bookings, payload.deskBookings)
      : scopedMerge(bookings, payload.deskBookings, getIsCovered(meta, payload)),
  FETCH_DESK_BOOKING_CREATE_SUCCESS: setBooking,
  FETCH_DESK_BOOKING_GET_SUCCESS: setBooking,
  FETCH_DESK_BOOKING_UPDATE_SUCCESS: setBooking,
  DESK_BOOKING_GET: (bookings, { deskBooking }) => addOrReplace(bookings, deskBooking),
  FETCH_DESK_BOOKING_DELETE_SUCCESS: (bookings, { meta }) => removeById(bookings, meta.deskBookingId),
  DESK_BOOKING_DELETE: (bookings, { deskBookingId }) => removeById(bookings, deskBookingId),
  // The desk slice handles the same action, so a desk and its bookings leave the store together.
  FETCH_DESK_DELETE_SUCCESS: (bookings, { meta }) => removeWhere(bookings, { deskRef: meta.deskId }),
  [FORGET_ENDED]: (bookings, { now, userRef }) => {
    // West of the device it may still be yesterday.
    const yesterday = getDateQuerystringFromDate(now - convertFromDaysToMsec(1), 'UTC');
    // At 2024-05-10 06:00 UTC yesterday is 2024-05-09: other people's bookings of 2024-05-08 go,
    // those of 2024-05-09 stay. The person's own stay whatever their age.
    return removeWhere(bookings, ({ date, userRefOwner }) => date < yesterday && userRefOwner !== userRef);
  },
  [KEEP_OWN]: (bookings, { userRef }) => removeWhere(bookings, ({ userRefOwner }) => userRefOwner !== userRef),
  FETCH_WIDGET_ITEMS_GET_SUCCESS: (bookings, { payload }) => mergeById(bookings, payload.deskBookings),
});
