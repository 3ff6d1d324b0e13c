/*
 * Keeps one flat list of bookings that calendars of all rooms, days and people share. Answers
 * about a single booking add or replace it by id. A list's first page also drops what it should
 * have contained but didn't, as worked out from the scope in the action's meta. Other actions
 * clear bookings along with their room or by their owner.
 */
import { addOrReplace, mergeById, patchInPlace, removeById, removeWhere, scopedMerge } from '@/store/merge';
import { FORGET_ENDED, KEEP_OWN } from '@/store/session';
import { entitySlice } from '@/store/slices/entity-slice';
import { getDateComparison } from '@/utils/dates';
import { isOfUser } from './own';
import { getIsInRange } from './range';
import type { RoomBooking, RoomBookingsScope } from './types';

const setBooking = (bookings: RoomBooking[], { payload }: { payload: { roomBooking: RoomBooking } }) =>
  addOrReplace(bookings, payload.roomBooking);

/**
 * Whether a first page would hold the booking if it still existed. The calendars of other days, weeks and rooms keep
 * theirs.
 */
function getIsCovered(scope: RoomBookingsScope) {
  const { endDate, organizationRef, roomId, startDate, userRef } = scope;
  const isInRange = getIsInRange(scope);
  // With a single end the range is ignored for a room: from 08:00 on, even its booking from 07:00
  // to 08:00 is covered.
  if (roomId) {
    const hasBothEnds = startDate !== undefined && endDate !== undefined;
    return (booking: RoomBooking) => booking.roomRef === roomId && (!hasBothEnds || isInRange(booking));
  }
  // A location's list without a start or an end covers nothing, so its answer drops no booking.
  const hasRange = startDate !== undefined || endDate !== undefined;
  return (booking: RoomBooking) =>
    hasRange &&
    booking.organizationRef === organizationRef &&
    (!userRef || booking.userOwner?.id === userRef) &&
    isInRange(booking);
}

export const roomBookingsReducers = entitySlice<{ roomBookings: RoomBooking[] }>('roomBookings', {
  // A later page lacks the bookings of the earlier ones, so replacing the scope with it would drop
  // them; it is only merged.
  FETCH_ROOM_BOOKINGS_GET_SUCCESS: (bookings, { meta, payload }) =>
    meta.searchQueryNext
      ? mergeById(bookings, payload.roomBookings)
      : scopedMerge(bookings, payload.roomBookings, getIsCovered(meta)),
  FETCH_ROOM_BOOKING_CREATE_SUCCESS: setBooking,
  FETCH_ROOM_BOOKING_GET_SUCCESS: setBooking,
  FETCH_ROOM_BOOKING_UPDATE_SUCCESS: setBooking,
  ROOM_BOOKING_GET: (bookings, { roomBooking }) => addOrReplace(bookings, roomBooking),
  FETCH_ROOM_BOOKING_DELETE_SUCCESS: (bookings, { meta }) => removeById(bookings, meta.bookingId),
  ROOM_BOOKING_DELETE: (bookings, { roomBookingId }) => removeById(bookings, roomBookingId),
  // A booking may be held without attendees, and then stays without them.
  FETCH_ROOM_BOOKING_ATTENDEE_REMOVE_SUCCESS: (bookings, { meta }) =>
    patchInPlace(bookings, meta.roomBookingId, ({ attendees }) => ({
      attendees: attendees && removeById(attendees, meta.attendeeId),
    })),
  FETCH_ROOM_DELETE_SUCCESS: (bookings, { meta }) => removeWhere(bookings, { roomRef: meta.roomId }),
  [FORGET_ENDED]: (bookings, { now, userRef }) => {
    const compareWithNow = getDateComparison(now);
    // A booking that ends exactly now stays, and so do the user's own, however old.
    return removeWhere(bookings, (booking) => compareWithNow(booking.dateEnd) < 0 && !isOfUser(booking, userRef));
  },
  // Unlike above, other people's bookings go even if they are still to come.
  [KEEP_OWN]: (bookings, { userRef }) => removeWhere(bookings, (booking) => !isOfUser(booking, userRef)),
  FETCH_WIDGET_ITEMS_GET_SUCCESS: (bookings, { payload }) => mergeById(bookings, payload.roomBookings),
});
