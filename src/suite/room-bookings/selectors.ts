/*
 * Finds room bookings in the store by their own id or by organization, and the room that a booking
 * belongs to.
 */
import { createAppSelector, type RootState } from '../../store/store';
import { getRoomById } from '../rooms/selectors';
import { getSortedBookingsAsc } from './order';
import type { RoomBooking } from './types';

/**
 * Gives undefined when the store holds no booking with this id, so callers must allow for one that
 * isn't loaded.
 */
export const getRoomBookingById = (state: RootState, bookingId: string): RoomBooking | undefined =>
  state.roomBookingsReducers.roomBookings.find(({ id }) => id === bookingId);

/**
 * An unknown booking ends the lookup early with undefined. Otherwise the booking's roomRef leads
 * to the room.
 */
export const getRoomByBookingId = (state: RootState, bookingId: string) => {
  const booking = getRoomBookingById(state, bookingId);
  return booking && getRoomById(state, booking.roomRef);
};

/** From the earliest. */
export const getRoomBookingsByOrganizationId = createAppSelector(
  [({ roomBookingsReducers }) => roomBookingsReducers.roomBookings, (_state, organizationId: string) => organizationId],
  (bookings, organizationId) =>
    getSortedBookingsAsc(bookings.filter(({ organizationRef }) => organizationRef === organizationId)),
);
