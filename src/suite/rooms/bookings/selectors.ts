/*
 * Reads room bookings out of the store: a single one by its id, the room it belongs to, or an
 * organization's bookings within a time span, grouped by room. The grouping takes the two ends of
 * the span as separate inputs, so it depends on the instants and not on the identity of the span
 * object.
 */
import { createAppSelector, type RootState } from '@/store/store';
import { createSelectorByOrganizationId } from '@/suite/organizations/selectors';
import type { TimeSpan } from '../calendars/free-time';
import { getRoomById } from '../selectors';
import { getSortedBookingsAsc } from './order';
import { getIsInRange } from './range';
import type { RoomBooking } from './types';

export const getRoomBookingById = (state: RootState, bookingId: string): RoomBooking | undefined =>
  state.roomBookingsReducers.roomBookings.find(({ id }) => id === bookingId);

/**
 * Gives undefined for an unknown booking, without looking for a room.
 */
export const getRoomByBookingId = (state: RootState, bookingId: string) => {
  const booking = getRoomBookingById(state, bookingId);
  return booking && getRoomById(state, booking.roomRef);
};

const getRoomBookingsByOrganizationId = createSelectorByOrganizationId(
  ({ roomBookingsReducers }) => roomBookingsReducers.roomBookings,
);

/** What is booked at a location between two instants, by room and from the earliest. */
export const getBookingsOfRooms = createAppSelector(
  [
    getRoomBookingsByOrganizationId,
    (_state, _organizationId: string, { from }: TimeSpan) => from,
    (_state, _organizationId: string, { until }: TimeSpan) => until,
  ],
  (bookings, startDate, endDate): ReadonlyMap<string, readonly RoomBooking[]> => {
    const ofRooms = new Map<string, RoomBooking[]>();
    // `filter` makes a new array, so sorting can't reorder the one in the store. Sorting comes
    // before grouping, which lets every room's list take over the order.
    for (const booking of getSortedBookingsAsc(bookings.filter(getIsInRange({ endDate, startDate })))) {
      const ofRoom = ofRooms.get(booking.roomRef);
      if (ofRoom) ofRoom.push(booking);
      else ofRooms.set(booking.roomRef, [booking]);
    }
    // A room without bookings in the span has no entry at all, so `get` gives undefined for it and
    // not an empty list.
    return ofRooms;
  },
);
